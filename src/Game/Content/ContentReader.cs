using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Game;

/// <summary>
/// Makes the objects that <c>content/data</c> describes. Whatever it does not know is a <see cref="ContentFault"/>; it reads on behind
/// each, so that one reading finds them all.
/// </summary>
/// <remarks>
/// An object is written as its members, with its class as <c>"type"</c> where several would do; one without members as the name of
/// its class alone. Definitions are referred to by code name, templates by class and method (<c>"Shots.Arrow"</c>), pictures and
/// sounds by name.
/// </remarks>
internal sealed class ContentReader
{
    private readonly Dictionary<string, List<Definition>> definitions = [];
    private readonly List<ContentFault> faults = [];

    /// <summary>The words of entries that could not be made. Whoever names one of them is not wrong as well.</summary>
    private readonly HashSet<string> lost = [];

    private readonly List<(object Made, ContentNode Node)> filled = [];

    /// <summary>Reads a whole folder: for each member of the catalogue the file of its name, or all files in the folder of its name.</summary>
    /// <exception cref="ContentFaults">Something in it makes no sense.</exception>
    public static Catalogue ReadAll(string folder)
    {
        var reader = new ContentReader();
        var catalogue = reader.ReadCatalogue(folder);
        return reader.faults.Count == 0 ? catalogue : throw new ContentFaults(reader.faults);
    }

    private Catalogue ReadCatalogue(string folder)
    {
        var shape = ContentShape.Of(typeof(Catalogue));
        var catalogue = (Catalogue)shape.Create();
        var unread = Directory.Exists(folder) ? Directory.EnumerateFileSystemEntries(folder).ToHashSet() : [];
        List<(object Made, ContentNode Node)> entries = [];
        List<(ContentMember Member, ContentNode Node)> others = [];
        foreach (var member in shape.Members)
        {
            var path = Path.Combine(folder, member.Name);
            List<string> files = unread.Remove(path) ? [.. Directory.EnumerateFiles(path, "*.json").Order(StringComparer.Ordinal)] : [];
            if (unread.Remove(path + ".json")) files.Add(path + ".json");
            if (files.Count == 0 && member.IsRequired) faults.Add(new ContentFault(path + ".json", 1, 1, "This file is missing."));
            foreach (var node in files.Select(Parse).OfType<ContentNode>())
            {
                if (ContentShape.ElementOf(member.Type) is not { } kind)
                {
                    others.Add((member, node));
                    continue;
                }
                var list = (IList)member.Get(catalogue)!;
                foreach (var entry in node.Kind == JsonTokenType.StartArray ? node.Values : [node])
                {
                    if (Announce(entry, kind) is not { } made) continue;
                    entries.Add((made, entry));
                    list.Add(made);
                }
            }
        }
        faults.AddRange(unread.Select(static path => new ContentFault(path, 1, 1, "Nothing reads this.")));
        foreach (var (entry, node) in entries) Fill(entry, node);
        foreach (var (member, node) in others) Try(node, () => member.Set(catalogue, Read(node, member.Type)));
        Check(catalogue);
        return catalogue;
    }

    private ContentNode? Parse(string file)
    {
        byte[] text = [];
        try
        {
            text = File.ReadAllBytes(file);
            return ContentNode.Parse(file, text);
        }
        catch (Exception fault)
        {
            faults.Add(fault as ContentFault ?? new ContentFault(file, 1, 1, fault.Message));
            lost.UnionWith(ContentFault.Words(text));
            return null;
        }
    }

    /// <summary>Makes a definition, still empty, so that any entry can refer to any other.</summary>
    private Definition? Announce(ContentNode node, Type kind)
    {
        Definition? made = null;
        Try(node, () =>
        {
            var codeName = node.Member("codeName")?.Text ?? throw node.Fault("The entry has no \"codeName\".");
            if (!definitions.TryGetValue(codeName, out var namesakes)) definitions[codeName] = namesakes = [];
            if (namesakes.Exists(kind.IsInstanceOfType)) throw node.Fault($"There is another entry named \"{codeName}\".");
            made = (Definition)Make(node, kind);
            namesakes.Add(made);
        });
        if (made is null) lost.UnionWith(node.Values.Select(static value => value.Text));
        return made;
    }

    /// <summary>Gives an object what the entry says.</summary>
    private object Fill(object made, ContentNode node)
    {
        var shape = ContentShape.Of(made.GetType());
        HashSet<string> said = [];
        foreach (var (name, value) in node.Names.Zip(node.Values))
        {
            Try(value, () =>
            {
                if (!said.Add(name)) throw value.Fault($"\"{name}\" stands here twice.");
                if (name == "type") return;
                var member = shape.Find(name) ?? throw value.Fault($"{shape.Type.Name} has no \"{name}\".");
                member.Set(made, Read(value, member.Type));
            });
        }
        faults.AddRange(shape.Required.Where(member => !said.Contains(member.Name)).Select(member => node.Fault($"{shape.Type.Name} needs \"{member.Name}\".")));
        filled.Add((made, node));
        return made;
    }

    /// <summary>Asks everything whether it can do with what it was given.</summary>
    private void Check(Catalogue catalogue)
    {
        var isAllRead = faults.Count == 0;
        var textFault = Texts.FaultOf("en");
        if (textFault is not null) faults.Add(textFault);
        foreach (var (made, node) in filled)
        {
            Try(node, () =>
            {
                if (textFault is null && made is IHasTerms { Terms: var terms })
                    faults.AddRange(terms.Where(static term => !Texts.Has(term)).Select(term => node.Fault($"Nobody has written \"{term}\".")));
                if (made is not IChecked check) return;
                faults.AddRange(check.Faults.Select(node.Fault));
                if (isAllRead) faults.AddRange(check.FaultsAmong(catalogue).Select(node.Fault));
            });
        }
    }

    private object Read(ContentNode node, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        switch (node.Kind)
        {
            case JsonTokenType.String when type != typeof(int) && type != typeof(float):
                return FromText(node, node.Text, type);
            case JsonTokenType.Number when type == typeof(int) && int.TryParse(node.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole):
                return whole;
            case JsonTokenType.Number when type == typeof(float):
                return float.Parse(node.Text, CultureInfo.InvariantCulture);
            case JsonTokenType.True or JsonTokenType.False when type == typeof(bool):
                return node.Kind == JsonTokenType.True;
            case JsonTokenType.StartArray when type == typeof(Vector2) && node.Values.Count == 2:
                return new Vector2((float)Read(node.Values[0], typeof(float)), (float)Read(node.Values[1], typeof(float)));
            case JsonTokenType.StartArray when ContentShape.ElementOf(type) is { } element:
                return ReadList(node, type, element);
            case JsonTokenType.StartObject when type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>):
                return ReadDictionary(node, type);
            case JsonTokenType.StartObject when !type.IsPrimitive:
                return Fill(Make(node, type), node);
            default:
                throw node.Fault($"This is no {type.Name}.");
        }
    }

    private object FromText(ContentNode node, string text, Type type)
    {
        if (type == typeof(string)) return text;
        if (type == typeof(Color)) return Color.Hex(text);
        if (type == typeof(int) && int.TryParse(text, CultureInfo.InvariantCulture, out var number)) return number;
        if (type.IsEnum && Enum.IsDefined(type, text)) return Enum.Parse(type, text);
        if (type == typeof(Picture) && Assets.HasPicture(text)) return Assets.Picture(text);
        if (type == typeof(AudioClip) && new AudioClip(text) is var clip && Audio.Has(clip)) return clip;
        if (type == typeof(Template) && FindTemplate(text) is { } template) return template;
        if (type == typeof(Type) && typeof(Definition).Assembly.GetType($"{nameof(Game)}.{text}") is { } kind) return kind;
        if (definitions.TryGetValue(text, out var namesakes) && namesakes.Find(type.IsInstanceOfType) is { } definition) return definition;
        if (type.IsAbstract && FindClass(text, type) is { } named) return Fill(ContentShape.Of(named).Create(), node);
        throw lost.Contains(text) ? new LostEntryException() : node.Fault($"There is no {type.Name} named \"{text}\".");
    }

    private object ReadList(ContentNode node, Type type, Type element)
    {
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
        foreach (var value in node.Values) Try(value, () => list.Add(Read(value, element)));
        if (!type.IsArray) return list;
        var array = Array.CreateInstance(element, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    private object ReadDictionary(ContentNode node, Type type)
    {
        var dictionary = (IDictionary)Activator.CreateInstance(type)!;
        var (key, value) = (type.GenericTypeArguments[0], type.GenericTypeArguments[1]);
        foreach (var (name, entry) in node.Names.Zip(node.Values)) Try(entry, () => dictionary.Add(FromText(entry, name, key), Read(entry, value)));
        return dictionary;
    }

    /// <summary>Does one step of the reading. A fault in it is noted, and the next step follows.</summary>
    private void Try(ContentNode node, Action read)
    {
        try
        {
            read();
        }
        catch (LostEntryException)
        {
        }
        catch (Exception fault)
        {
            faults.Add(fault as ContentFault ?? node.Fault(fault.GetBaseException().Message));
        }
    }

    /// <summary>An empty object of the class that the entry names, or of the only one there can be.</summary>
    private static object Make(ContentNode node, Type type)
    {
        if (node.Member("type") is { } name) type = FindClass(name.Text, type) ?? throw name.Fault($"There is no {type.Name} named \"{name.Text}\".");
        return type.IsAbstract ? throw node.Fault($"Say with \"type\" which {type.Name} this is.") : ContentShape.Of(type).Create();
    }

    /// <summary>Only classes of the game that can stand in the place can be named.</summary>
    private static Type? FindClass(string name, Type place) =>
        typeof(Definition).Assembly.GetType($"{nameof(Game)}.{name}") is { IsAbstract: false } found && place.IsAssignableFrom(found) ? found : null;

    private static Template? FindTemplate(string name)
    {
        var parts = name.Split('.');
        return parts.Length == 2 && typeof(Definition).Assembly.GetType($"{nameof(Game)}.{parts[0]}")?.GetMethod(parts[1], []) is { IsStatic: true } method
            && method.ReturnType == typeof(SceneObject) ? method.CreateDelegate<Template>() : null;
    }

    /// <summary>Something names an entry whose own fault is known already.</summary>
    private sealed class LostEntryException : Exception;
}
