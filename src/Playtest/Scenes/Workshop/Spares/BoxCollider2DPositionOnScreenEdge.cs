/*
 * Turns the BoxCollider on its own object into a wall one unit thick. Left, right and top stand
 * just outside the zone, while the bottom follows the height of the view. This happens once, at
 * the start, so a later change of the window does not move the wall.
 */
namespace Playtest;

/// <summary>A wall that places itself on an edge of the view.</summary>
public sealed class BoxCollider2DPositionOnScreenEdge : Component
{
    public enum WallSide { Left, Right, Top, Bottom }

    /// <summary>The area of play.</summary>
    public required BoxCollider zone { get; init; }
    public WallSide wallSide { get; init; }
    public float padding { get; init; }

    protected override void OnStart()
    {
        if (Object.Get<BoxCollider>() is not { } wall)
        {
            Log.Error("BoxCollider2D이 없습니다.");
            Enabled = false;
            return;
        }
        var view = Screen.Visible.Size;
        // Makes walls longer so that they meet at the corners: a padding of 0 adds 2, one unit at
        // either end.
        var beyond = (padding + 1) * 2;
        (wall.Size, wall.Offset) = wallSide switch
        {
            WallSide.Left => (new Vector2(1, view.Y + beyond), new Vector2(-zone.Size.X / 2 - 0.5f - padding, 0)),
            WallSide.Right => (new(1, view.Y + beyond), new(zone.Size.X / 2 + 0.5f + padding, 0)),
            WallSide.Top => (new(zone.Size.X + beyond, 1), zone.Offset + new Vector2(0, zone.Size.Y / 2 + 0.5f + padding)),
            _ => (new(view.X + beyond, 1), new(0, -view.Y * 0.55f - padding)),
        };
    }
}
