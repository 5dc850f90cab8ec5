using System.Collections;

namespace Game;

/// <summary>
/// Copies an object of the content with everything it holds by value: lists, effects, numbers. Definitions, pictures, templates
/// and living things are shared, and what the running game has written into the object stays behind.
/// </summary>
internal static class ContentCopy
{
    public static object Of(object source)
    {
        var shape = ContentShape.Of(source.GetType());
        var copy = shape.Create();
        foreach (var member in shape.Members) member.Set(copy, Value(member.Get(source), member.Type));
        return copy;
    }

    private static object? Value(object? value, Type type)
    {
        switch (value)
        {
            case null or string or ValueType or Delegate or Definition or Picture or AudioClip or SceneObject or Component { Object.Exists: true }:
                return value;
            case Array array:
                var items = (Array)array.Clone();
                var kind = items.GetType().GetElementType()!;
                for (var i = 0; i < items.Length; i++) items.SetValue(Value(items.GetValue(i), kind), i);
                return items;
            case IList list when ContentShape.ElementOf(type) is { } element:
                var copies = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
                foreach (var item in list) copies.Add(Value(item, element));
                return copies;
            case IDictionary dictionary:
                var pairs = (IDictionary)Activator.CreateInstance(dictionary.GetType())!;
                foreach (DictionaryEntry pair in dictionary) pairs.Add(pair.Key, Value(pair.Value, type.GenericTypeArguments[1]));
                return pairs;
            default:
                return Of(value);
        }
    }
}
