namespace Game;

/// <summary>The icons of one combatant that belong together. They stand closer before a second row begins, which the tray may cover.</summary>
public sealed class IconRow(Template icon, GridLayout? layout = null) : Component
{
    private const int Few = 3, Many = 5;
    private const float Width = 124;

    public UIEntityBuffItem Add() => Pools.Take(icon, Object).Get<UIEntityBuffItem>()!;

    protected override void OnLateUpdate()
    {
        if (!layout.Exists) return;
        layout.Columns = Object.Children.Length is var count && count <= Many ? Math.Max(Few, count) : (count + 1) / 2;
        layout.Spacing = layout.Spacing with { X = Math.Min(0, Width / (layout.Columns - 1) - layout.Cell.X) };
    }
}
