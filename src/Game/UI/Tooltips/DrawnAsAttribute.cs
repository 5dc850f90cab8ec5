using System.Reflection;

namespace Game;

/// <summary>Every member of the enumeration has a drawing. Its name begins like this and goes on with that of the member.</summary>
[AttributeUsage(AttributeTargets.Enum)]
public sealed class DrawnAsAttribute(string beginning) : Attribute
{
    /// <summary>What the drawings of a member's enumeration begin with; none when it has no drawings.</summary>
    public static string? BeginningOf(Enum? member) => member?.GetType().GetCustomAttribute<DrawnAsAttribute>()?.Beginning;

    private string Beginning => beginning;
}
