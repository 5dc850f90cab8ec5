namespace Game;

/// <summary>The icons of one combatant that belong together. In a grid they become smaller when there are many, and never overlap or reach down to the tray.</summary>
/// <param name="room">How many icons of full size stand side by side.</param>
public sealed class IconRow(Template icon, GridLayout? layout = null, int room = 3) : Component
{
    public UIEntityBuffItem Add() => Pools.Take(icon, Object).Get<UIEntityBuffItem>()!;

    protected override void OnLateUpdate()
    {
        if (!layout.Exists) return;
        var (count, smaller) = (Object.Children.Length, room * 4 / 3);
        var (columns, scale) = count <= room ? (room, 1) : count <= 2 * smaller ? (smaller, 0.75f) : (2 * room, 0.5f);
        layout.Columns = columns;
        Object.LocalScale = new(scale);
    }
}
