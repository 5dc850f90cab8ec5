namespace Game;

/// <summary>The dotted way from one place to the next.</summary>
public sealed class LineConnection : Component
{
    /// <summary>The length of a dab with the gap behind it.</summary>
    private const float WalkedPitch = 30, LockedPitch = 24;
    private const float DrawTime = 0.4f;

    private static readonly Color walked = Color.Hex("#b5332a"), locked = Color.Hex("#b08a6c");

    public required MapNode from { get; init; }
    public required MapNode to { get; init; }
    public required Line lr { get; init; }

    public static LineConnection Make(MapNode from, MapNode to)
    {
        var (start, end) = (from.Place, to.Place);
        var way = Vector2.Normalize(end - start);
        var line = new Line { Picture = Assets.Picture("map-dot") };
        line.Points.AddRange([start + from.Reach * way, end - to.Reach * way]);
        var drawn = new LineConnection { from = from, to = to, lr = line };
        _ = new SceneObject("Way") { Rect = new() { SizeBeyondAnchors = Vector2.Zero }, Components = [line, drawn] };
        return drawn;
    }

    /// <summary>Whether the pupil has gone this way, or can go it next.</summary>
    public void SetColor(bool isWalked)
    {
        lr.Color = isWalked ? walked : locked;
        lr.StartWidth = lr.EndWidth = isWalked ? WalkedPitch : LockedPitch;
    }

    /// <summary>Lets the way appear dab by dab, after the stamp on the place behind it.</summary>
    public void Draw()
    {
        var (start, end) = (lr.Points[0], lr.Points[^1]);
        lr.Points[^1] = start;
        TweenKinds.Number(this, DrawTime, static () => 0, share => lr.Points[^1] = Vector2.Lerp(start, end, share), 1).Ease(Ease.Linear).Delay(0.45f).OnRealTime();
    }
}
