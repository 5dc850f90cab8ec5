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
            line += text.AsSpan(counted, (int)json.TokenStartIndex - counted).Count((byte)'\n');
            counted = (int)json.TokenStartIndex;
            var isPlain = json.TokenType is not (JsonTokenType.StartArray or JsonTokenType.StartObject);
            var node = new ContentNode(file, line, json.TokenType, json.TokenType == JsonTokenType.String ? json.GetString()! : isPlain ? System.Text.Encoding.UTF8.GetString(json.ValueSpan) : "");
            while (!isPlain && json.Read() && json.TokenType is not (JsonTokenType.EndArray or JsonTokenType.EndObject))
            {
                if (json.TokenType == JsonTokenType.PropertyName)
                {
                    node.Names.Add(json.GetString()!);
                    json.Read();
                }
                node.Values.Add(Value(ref json));
            }
            return node;
        }
    }

    public ContentNode? Member(string name) => Names.IndexOf(name) is >= 0 and var i ? Values[i] : null;

    public ContentError Fault(string message) => new(File, Line, message);
}
