namespace Game;

/// <summary>The icons of one combatant that belong together. From the fourth on they stand in two rows, which end above the tray.</summary>
public sealed class IconRow(Template icon, GridLayout? layout = null) : Component
{
    private const int Few = 3;
    private const float Width = 124;

    public UIEntityBuffItem Add() => Pools.Take(icon, Object).Get<UIEntityBuffItem>()!;

    protected override void OnLateUpdate()
    {
        if (!layout.Exists) return;
        layout.Columns = Math.Max(Few, (Object.Children.Length + 1) / 2);
        layout.Spacing = layout.Spacing with { X = Math.Min(0, Width / (layout.Columns - 1) - layout.Cell.X) };
    }
}
