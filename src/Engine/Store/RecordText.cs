using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Engine;

/// <summary>Saved records as JSON: public fields in their order, then public properties. Names of classes are neither written nor read.</summary>
public static class RecordText
{
    private static readonly JsonSerializerOptions Form = new()
    {
        WriteIndented = true,
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { PutFieldsFirst, PassOverNulls } },
    };

    public static string Write(object record) => JsonSerializer.Serialize(record, record.GetType(), Form);

    /// <summary>The record in a text. Unknown members are passed over; missing ones, and those that are null, keep their defaults.</summary>
    /// <exception cref="JsonException">The text holds no such record; <see cref="JsonException.Path"/> says where it goes wrong.</exception>
    public static T Read<T>(string text) where T : class =>
        JsonSerializer.Deserialize<T>(text, Form) ?? throw new JsonException($"The text holds no {typeof(T).Name}.", "$", null, null);

    private static void PutFieldsFirst(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        var ordered = type.Properties.OrderBy(static p => p.AttributeProvider is System.Reflection.FieldInfo ? 0 : 1).ToArray();
        for (var i = 0; i < ordered.Length; i++) ordered[i].Order = i;
    }

    private static void PassOverNulls(JsonTypeInfo type)
    {
        foreach (var member in type.Properties)
        {
            if (member.Set is not { } set || member.PropertyType.IsValueType) continue;
            member.Set = (record, value) =>
            {
                if (value is not null) set(record, value);
            };
        }
    }
}
