using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Game;

/// <summary>
/// What content can say about a class: its public fields, and the properties that anybody may set or initialise. Whatever else
/// an object holds belongs to the running game; content never names it, and copies begin without it.
/// </summary>
internal sealed class ContentShape
{
    private static readonly ConcurrentDictionary<Type, ContentShape> known = new();

    private readonly Dictionary<string, ContentMember> members = [];
    private readonly ConstructorInfo? constructor;
    private readonly object?[] arguments = [];

    private ContentShape(Type type)
    {
        Type = type;
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (!field.IsInitOnly) Add(new ContentMember(field, field.FieldType, field));
        foreach (var property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public))
            if (property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0)
                Add(new ContentMember(property, property.PropertyType, BackingField(property)));
        Required = [.. members.Values.Where(static m => m.IsRequired)];

        // Some records ask for their values at once; content sets them afterwards.
        if (type.GetConstructor([]) is not null) return;
        constructor = type.GetConstructors().FirstOrDefault();
        if (constructor is not null) arguments = [.. constructor.GetParameters().Select(static p => p.HasDefaultValue ? p.DefaultValue : null)];
    }

    public Type Type { get; }
    public IEnumerable<ContentMember> Members => members.Values;
    public ContentMember[] Required { get; }

    public static ContentShape Of(Type type) => known.GetOrAdd(type, static t => new ContentShape(t));

    /// <summary>The type of the elements, for any kind of list.</summary>
    public static Type? ElementOf(Type type)
    {
        if (type.IsArray) return type.GetElementType();
        return type.IsGenericType && type.GenericTypeArguments is [var element] && type.IsAssignableFrom(typeof(List<>).MakeGenericType(element)) ? element : null;
    }

    public ContentMember? Find(string name) => members.GetValueOrDefault(name);

    public object Create() => constructor is null ? Activator.CreateInstance(Type)! : constructor.Invoke(arguments);

    private void Add(ContentMember member) => members[member.Name] = member;

    /// <summary>The field of a property whose setter does nothing but fill it. One that somebody wrote has to run.</summary>
    private static FieldInfo? BackingField(PropertyInfo property) => !property.SetMethod!.IsDefined(typeof(CompilerGeneratedAttribute)) ? null
        : property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic);
}

/// <summary>Something that content can set on an object.</summary>
internal sealed class ContentMember(MemberInfo member, Type type, FieldInfo? field)
{
    /// <summary>The name in the files.</summary>
    public string Name { get; } = JsonNamingPolicy.CamelCase.ConvertName(member.Name);
    public Type Type { get; } = type;
    public bool IsRequired { get; } = member.IsDefined(typeof(RequiredMemberAttribute));

    // Straight to the field: making hundreds of accessors callable would take longer than reading all content.

    public object? Get(object owner) => field is not null ? field.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (field is not null) field.SetValue(owner, value);
        else ((PropertyInfo)member).SetValue(owner, value);
    }
}
