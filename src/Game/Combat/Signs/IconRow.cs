namespace Game;

/// <summary>The icons of one combatant that belong together. When there are many, they become smaller, and never overlap others or reach down to the tray.</summary>
/// <param name="room">How many icons of full size stand side by side in a grid.</param>
public sealed class IconRow(Template icon, GridLayout? layout = null, int room = 3) : Component
{
    /// <summary>The width for all icons of a row that is no grid.</summary>
    public float Width { get; init; } = float.PositiveInfinity;

    public UIEntityBuffItem Add() => Pools.Take(icon, Object).Get<UIEntityBuffItem>()!;

    protected override void OnLateUpdate()
    {
        if (!layout.Exists)
        {
            Object.LocalScale = new(Math.Min(1, Width / Object.Rect!.Size.X));
            return;
        }
        var (count, smaller) = (Object.Children.Length, room * 4 / 3);
        var (columns, scale) = count <= room ? (room, 1) : count <= 2 * smaller ? (smaller, 0.75f) : (2 * room, 0.5f);
        layout.Columns = columns;
        Object.LocalScale = new(scale);
    }
}
