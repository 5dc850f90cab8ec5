using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Game;

/// <summary>
/// Makes the objects that <c>content/data</c> describes. Whatever it does not know is a <see cref="ContentError"/>.
/// </summary>
/// <remarks>
/// An object is written as its members, with its class as <c>"type"</c> where several would do; one without members as the name of
/// its class alone. Definitions are referred to by code name, templates by class and method (<c>"Shots.Arrow"</c>), pictures and
/// sounds by name.
/// </remarks>
internal sealed class ContentReader
{
    private readonly Dictionary<string, List<Definition>> definitions = [];

    /// <summary>Reads a whole folder: for each member of the catalogue the file of its name, or all files in the folder of its name.</summary>
    public static Catalogue ReadAll(string folder)
    {
        var reader = new ContentReader();
        var catalogue = new Catalogue();
        var unread = Directory.EnumerateFileSystemEntries(folder).ToHashSet();
        List<(Definition Entry, ContentNode Node)> entries = [];
        List<(ContentMember Member, ContentNode Node)> others = [];
        foreach (var member in ContentShape.Of(typeof(Catalogue)).Members)
        {
            var path = Path.Combine(folder, member.Name);
            List<string> files = unread.Remove(path) ? [.. Directory.EnumerateFiles(path, "*.json").Order(StringComparer.Ordinal)] : [];
            if (unread.Remove(path + ".json")) files.Add(path + ".json");
            var nodes = files.ConvertAll(ContentNode.Parse);
            if (ContentShape.ElementOf(member.Type) is { } kind)
            {
                var list = (IList)member.Get(catalogue)!;
                foreach (var node in nodes.SelectMany(static n => n.Kind == JsonTokenType.StartArray ? n.Values : [n]))
                {
                    entries.Add((reader.Announce(node, kind), node));
                    list.Add(entries[^1].Entry);
                }
            }
            else
            {
                others.AddRange(nodes.Select(node => (member, node)));
            }
        }
        if (unread.Count > 0) throw new ContentError(unread.First(), 1, "Nothing reads this.");
        foreach (var (entry, node) in entries) reader.Fill(entry, node);
        foreach (var (member, node) in others) member.Set(catalogue, reader.Read(node, member.Type));
        return catalogue;
    }

    /// <summary>Makes a definition, still empty, so that any entry can refer to any other.</summary>
    public Definition Announce(ContentNode node, Type kind)
    {
        var codeName = node.Member("codeName")?.Text ?? throw node.Fault("The entry has no \"codeName\".");
        var entry = (Definition)Make(node, kind);
        if (!definitions.TryGetValue(codeName, out var namesakes)) definitions[codeName] = namesakes = [];
        if (namesakes.Exists(kind.IsInstanceOfType)) throw node.Fault($"There is another entry named \"{codeName}\".");
        namesakes.Add(entry);
        return entry;
    }

    public void Fill(object made, ContentNode node)
    {
        var shape = ContentShape.Of(made.GetType());
        var missing = shape.Required.ToHashSet();
        for (var i = 0; i < node.Values.Count; i++)
        {
            if (node.Names[i] == "type") continue;
            var member = shape.Find(node.Names[i]) ?? throw node.Values[i].Fault($"{shape.Type.Name} has no \"{node.Names[i]}\".");
            try
            {
                member.Set(made, Read(node.Values[i], member.Type));
            }
            catch (Exception fault) when (fault is not ContentError)
            {
                throw node.Values[i].Fault(fault.Message);
            }
            missing.Remove(member);
        }
        if (missing.Count > 0) throw node.Fault($"{shape.Type.Name} needs \"{missing.First().Name}\".");
        if (made is IHasTerms { Terms: var terms } && terms.FirstOrDefault(static term => !Texts.Has(term)) is { } unwritten)
            throw node.Fault($"Nobody has written \"{unwritten}\".");
    }

    public object Read(ContentNode node, Type type)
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
                var made = Make(node, type);
                Fill(made, node);
                return made;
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
        if (definitions.TryGetValue(text, out var namesakes) && namesakes.Find(type.IsInstanceOfType) is { } definition) return definition;
        if (type.IsAbstract && FindClass(text, type) is { } named) return ContentShape.Of(named).Create();
        throw node.Fault($"There is no {type.Name} named \"{text}\".");
    }

    private object ReadList(ContentNode node, Type type, Type element)
    {
        if (type.IsArray)
        {
            var array = Array.CreateInstance(element, node.Values.Count);
            for (var i = 0; i < array.Length; i++) array.SetValue(Read(node.Values[i], element), i);
            return array;
        }
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
        foreach (var value in node.Values) list.Add(Read(value, element));
        return list;
    }

    private object ReadDictionary(ContentNode node, Type type)
    {
        var dictionary = (IDictionary)Activator.CreateInstance(type)!;
        var (key, value) = (type.GenericTypeArguments[0], type.GenericTypeArguments[1]);
        for (var i = 0; i < node.Values.Count; i++)
            dictionary.Add(FromText(node.Values[i], node.Names[i], key), Read(node.Values[i], value));
        return dictionary;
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
}
