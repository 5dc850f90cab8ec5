namespace Game;

/// <summary>A definition with a number, which saves remember, and a face for the player.</summary>
public abstract class IdentifiedObject : Definition, ICloneable
{
    public Picture? Icon { get; init; }

    /// <summary>-1 while it has none.</summary>
    public int ID { get; init; } = -1;

    /// <summary>The English name, for logs and reports. Players read the term of their language.</summary>
    public string DisplayName { get => field.Length > 0 ? field : CodeName; init; } = "";

    public virtual string Description { get; init; } = "";

    /// <summary>A copy that may change without touching this one. Other definitions, pictures and templates are shared.</summary>
    public virtual IdentifiedObject Clone() => (IdentifiedObject)ContentCopy.Of(this);

    object ICloneable.Clone() => Clone();
}
