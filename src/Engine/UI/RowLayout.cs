namespace Engine;

/// <summary>Places children side by side, first to last from the left.</summary>
public sealed class RowLayout(float spacing = 0) : LayoutGroup
{
    public float Spacing { get; set; } = spacing;
}
