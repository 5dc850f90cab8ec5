namespace Game;

/// <summary>One of the numbers that rise.</summary>
public sealed class TextEventItem : Component
{
    public required Label text { get; init; }

    public void SetItem(int value, Color color, bool isCritical) => throw new NotImplementedException();
}
