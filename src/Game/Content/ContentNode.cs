using System.Text;
using System.Text.Json;

namespace Game;

/// <summary>A value in a data file, with its place, so that a fault can be found.</summary>
internal sealed record ContentNode(string File, int Line, int Column, JsonTokenType Kind, string Text)
{
    /// <summary>The values of a list, or of an object's members.</summary>
    public List<ContentNode> Values { get; } = [];

    /// <summary>The names of an object's members, in the order of their values.</summary>
    public List<string> Names { get; } = [];

    /// <exception cref="ContentFault">The text is no JSON.</exception>
    public static ContentNode Parse(string file, byte[] text)
    {
        var json = new Utf8JsonReader(text);
        var (line, lineStart, counted) = (1, 0, 0);
        try
        {
            json.Read();
            var node = Value(ref json);
            json.Read(); // nothing may follow
            return node;
        }
        catch (JsonException fault)
        {
            throw ContentFault.In(file, text, fault);
        }

        ContentNode Value(ref Utf8JsonReader json)
        {
            var content = json.TokenType switch
            {
                JsonTokenType.String => json.GetString()!,
                JsonTokenType.Number => Encoding.UTF8.GetString(json.ValueSpan),
                _ => "",
            };
            var (line, column) = PlaceOf(json);
            var node = new ContentNode(file, line, column, json.TokenType, content);
            if (node.Kind is not (JsonTokenType.StartArray or JsonTokenType.StartObject)) return node;
            while (json.Read() && json.TokenType is not (JsonTokenType.EndArray or JsonTokenType.EndObject))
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

        (int Line, int Column) PlaceOf(in Utf8JsonReader json)
        {
            for (var at = (int)json.TokenStartIndex; counted < at; counted++)
                if (text[counted] == '\n') (line, lineStart) = (line + 1, counted + 1);
            return (line, counted - lineStart + 1);
        }
    }

    public ContentNode? Member(string name) => Names.IndexOf(name) is >= 0 and var i ? Values[i] : null;

    public ContentFault Fault(string message) => new(File, Line, Column, message);
}
