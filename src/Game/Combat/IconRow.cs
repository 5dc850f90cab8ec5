namespace Game;

/// <summary>The icons of one combatant that belong together. Many of them stand closer, so that they stay below their bearer.</summary>
public sealed class IconRow(Template icon, GridLayout? layout = null) : Component
{
    private const int Few = 3, Most = 5;
    private const float Width = 124;

    public UIEntityBuffItem Add() => Pools.Take(icon, Object).Get<UIEntityBuffItem>()!;

    protected override void OnLateUpdate()
    {
        if (!layout.Exists) return;
        layout.Columns = Math.Clamp(Object.Children.Length, Few, Most);
        layout.Spacing = layout.Spacing with { X = Math.Min(0, Width / (layout.Columns - 1) - layout.Cell.X) };
    }
}
