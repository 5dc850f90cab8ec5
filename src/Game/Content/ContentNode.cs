using System.Text;
using System.Text.Json;

namespace Game;

/// <summary>A value in a data file, with its place, so that a fault can be found.</summary>
internal sealed record ContentNode(string File, int Line, JsonTokenType Kind, string Text)
{
    /// <summary>The values of a list, or of an object's members.</summary>
    public List<ContentNode> Values { get; } = [];

    /// <summary>The names of an object's members, in the order of their values.</summary>
    public List<string> Names { get; } = [];

    public static ContentNode Parse(string file)
    {
        var text = System.IO.File.ReadAllBytes(file);
        var json = new Utf8JsonReader(text);
        var (line, counted) = (1, 0);
        try
        {
            json.Read();
            return Value(ref json);
        }
        catch (JsonException fault)
        {
            throw new ContentError(file, (int)fault.LineNumber.GetValueOrDefault() + 1, fault.Message);
        }

        ContentNode Value(ref Utf8JsonReader json)
        {
            var content = json.TokenType switch
            {
                JsonTokenType.String => json.GetString()!,
                JsonTokenType.Number => Encoding.UTF8.GetString(json.ValueSpan),
                _ => "",
            };
            var node = new ContentNode(file, LineOf(json), json.TokenType, content);
            if (node.Kind is not (JsonTokenType.StartArray or JsonTokenType.StartObject)) return node;
            while (json.Read() && json.TokenType is not (JsonTokenType.EndArray or JsonTokenType.EndObject))
            {
                if (json.TokenType == JsonTokenType.PropertyName)
                {
                    var name = json.GetString()!;
                    if (node.Names.Contains(name)) throw new ContentError(file, LineOf(json), $"\"{name}\" stands here twice.");
                    node.Names.Add(name);
                    json.Read();
                }
                node.Values.Add(Value(ref json));
            }
            return node;
        }

        int LineOf(in Utf8JsonReader json)
        {
            var at = (int)json.TokenStartIndex;
            line += text.AsSpan(counted, at - counted).Count((byte)'\n');
            counted = at;
            return line;
        }
    }

    public ContentNode? Member(string name) => Names.IndexOf(name) is >= 0 and var i ? Values[i] : null;

    public ContentError Fault(string message) => new(File, Line, message);
}
