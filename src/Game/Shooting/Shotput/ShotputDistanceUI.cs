namespace Game;

/// <summary>Shows how far a ball has flown. Follows it on the side where the number is least in the way, tied to it by a thin line.</summary>
public sealed class ShotputDistanceUI : Component
{
    private const float defaultHorizontalOffset = 0.8f, defaultVerticalOffset = 0.2f, minDistanceFromTarget = 0.9f;

    /// <summary>Seconds in which the label catches up.</summary>
    private const float followSmoothTime = 0.08f;

    /// <summary>The share of the view that stays free at its edges.</summary>
    private const float viewportMargin = 0.04f;

    /// <summary>Another side must be better by this much.</summary>
    private const float sideSwitchThreshold = 0.015f;

    /// <summary>A target that moves less in a frame has no direction.</summary>
    private const float movementDirectionThreshold = 0.02f;

    /// <summary>What it costs not to be behind the target.</summary>
    private const float sidePreferencePenalty = 0.35f;

    /// <summary>In the order of <see cref="FollowSide"/>.</summary>
    private static readonly Vector2[] directions = [new(-1, 0), new(1, 0), new(0, 1), new(0, -1)];

    private SceneObject? target;
    private Collider targetCollider = null!;
    private Vector2 previousTargetPosition, followVelocity;

    public required Label distanceText { get; init; }
    public required Line connectorLine { get; init; }

    public FollowSide CurrentSide { get; private set; }

    /// <summary>How far the label keeps from its target on either axis.</summary>
    private Vector2 Clearance => (targetCollider.Bounds.Size + Object.Rect!.WorldBounds.Size) / 2 + new Vector2(minDistanceFromTarget);

    public void BindTarget(SceneObject followTarget, Collider collider)
    {
        (target, targetCollider) = (followTarget, collider);
        previousTargetPosition = followTarget.Position;
        Object.Position = PlaceAt(CurrentSide, out _);
    }

    public void UpdateDistance(float distance) => distanceText.Text = ShotputWeaponBehavior.Metres(distance);

    protected override void OnLateUpdate()
    {
        if (!target.Exists) return;
        ChooseSide(target.Position - previousTargetPosition);
        previousTargetPosition = target.Position;
        Follow(PlaceAt(CurrentSide, out _));

        var end = Object.Rect!.ClosestPoint(target.Position);
        connectorLine.Points.Clear();
        connectorLine.Points.Add(targetCollider.ClosestPoint(end));
        connectorLine.Points.Add(end);
    }

    private void ChooseSide(Vector2 movement)
    {
        var behind = SideBehind(movement);
        var (best, current) = (CurrentSide, Score(CurrentSide, behind));
        var lowest = current;
        for (var side = FollowSide.Left; side <= FollowSide.Down; side++)
        {
            var score = Score(side, behind);
            if (score < lowest) (best, lowest) = (side, score);
        }
        if (current - lowest > sideSwitchThreshold) CurrentSide = best;
    }

    private FollowSide? SideBehind(Vector2 movement)
    {
        if (movement.Length() < movementDirectionThreshold) return null;
        if (Math.Abs(movement.X) >= Math.Abs(movement.Y)) return movement.X >= 0 ? FollowSide.Left : FollowSide.Right;
        return movement.Y >= 0 ? FollowSide.Down : FollowSide.Up;
    }

    /// <summary>How bad a side is: outside the view, not behind the target, or over it.</summary>
    private float Score(FollowSide side, FollowSide? behind)
    {
        var place = PlaceAt(side, out var pushedIn);
        var axis = Vector2.Abs(directions[(int)side]);
        var overlap = Vector2.Dot(axis, Clearance - Vector2.Abs(place - target!.Position));
        return pushedIn + (behind is null || behind == side ? 0 : sidePreferencePenalty) + Math.Max(0, overlap);
    }

    /// <param name="pushedIn">The share of the view by which the place had to be moved into it.</param>
    private Vector2 PlaceAt(FollowSide side, out float pushedIn)
    {
        var distance = Vector2.Max(Clearance, new(defaultHorizontalOffset, defaultVerticalOffset));
        var wanted = target!.Position + directions[(int)side] * distance;
        var view = Screen.Visible;
        var place = Vector2.Clamp(wanted, view.Min + view.Size * viewportMargin, view.Max - view.Size * viewportMargin);
        pushedIn = Vector2.Dot(Vector2.Abs(wanted - place), Vector2.One / view.Size);
        return place;
    }

    /// <summary>Glides to a place without swinging over it.</summary>
    private void Follow(Vector2 place)
    {
        var pull = 2 / followSmoothTime;
        var left = Object.Position - place;
        var push = followVelocity + pull * left;
        var rest = MathF.Exp(-pull * Time.Delta);
        Object.Position = place + (left + push * Time.Delta) * rest;
        followVelocity = (followVelocity - pull * push * Time.Delta) * rest;
    }

    public enum FollowSide { Left, Right, Up, Down }
}
