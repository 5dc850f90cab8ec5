namespace Engine;

/// <summary>Places children below each other, first to last from the top.</summary>
public sealed class ColumnLayout(float spacing = 0) : LayoutGroup
{
    public float Spacing { get; set; } = spacing;
}
