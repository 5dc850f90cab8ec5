namespace Game;

/// <summary>A ward that has been won over bends the flight of shots towards itself.</summary>
public sealed class SeductionDeckDebuff : DeckDebuff
{
    /// <summary>How far ahead or behind a shot the ward may be, along its flight.</summary>
    private const float Sight = 1;

    /// <summary>The circle in which it works, across.</summary>
    public const float Range = 5;

    /// <summary>Degrees in each step of the physics.</summary>
    private const float Strength = 3;

    protected override void OnTriggerStay(Collider other)
    {
        if (other.Object.Get<DragProjectile>() is not { IsFalling: false } shot) return;
        var (way, heading) = (Object.Position - shot.Object.Position, shot.Object.Right);
        if (MathF.Abs(Vector2.Dot(way, heading)) > Sight) return;
        shot.Object.Rotation += Strength * MathF.Sign(heading.X * way.Y - heading.Y * way.X);
        shot.Turn();
    }

    protected override void OnLay() => Object.Get<CircleCollider>()!.Enabled = true;
    protected override void OnLeave() => Object.Get<CircleCollider>()!.Enabled = false;
}
