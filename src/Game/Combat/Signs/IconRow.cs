namespace Game;

/// <summary>The icons of one combatant that belong together. In a grid they become smaller when there are many, and never overlap or reach down to the tray.</summary>
public sealed class IconRow(Template icon, GridLayout? layout = null) : Component
{
    public UIEntityBuffItem Add() => Pools.Take(icon, Object).Get<UIEntityBuffItem>()!;

    protected override void OnLateUpdate()
    {
        if (!layout.Exists) return;
        var (columns, scale) = Object.Children.Length switch
        {
            <= 3 => (3, 1),
            <= 8 => (4, 0.75f),
            _ => (6, 0.5f),
        };
        layout.Columns = columns;
        Object.LocalScale = new(scale);
    }
}
