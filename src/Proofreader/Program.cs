using Engine;
using Game;

// Reads what was baked as the game will, and names every fault where people can mend it: in the folder that they write.
var (written, baked) = (Path.GetFullPath(args[0]), Path.GetFullPath(args[1]));
using var session = new Session(new Platform { ContentFolder = baked, Store = new KeyValueStore(args[2]) }, seed: 0);
var faults = Localisation.Languages.Select(language => session.Texts.FaultOf(language.Code)).OfType<ContentFault>().ToList();
try
{
    Catalogue.Read(Path.Combine(baked, "data"));
}
catch (ContentFaults found)
{
    faults.AddRange(found.All);
}
foreach (var fault in faults.Select(fault => fault.Message.Replace(baked, written)).Distinct()) Console.Error.WriteLine(fault);
return faults.Count == 0 ? 0 : 1;
