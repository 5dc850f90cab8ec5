namespace Game;

/// <summary>One of the reticle's points: turns with the aim, and its picture moves outwards with the power.</summary>
public sealed class Point : Component
{
    private Vector2 startLocalPos;

    public SceneObject? sprite { get; init; }

    /// <summary>How far the picture moves for the drag of full power, beside its own place.</summary>
    public float amplitude { get; init; } = 1;
    public float maxStretch { get; init; } = 2;

    /// <summary>The angle that is shown now.</summary>
    public float lerpAngle { get; private set; }

    /// <summary>The point has taken its place since the power last became enough for a shot.</summary>
    public bool HasPlace { get; set; }

    public void Turn(float angle) => Object.Rotation = lerpAngle = angle;

    public void Stretch(float stretch) =>
        sprite?.LocalPosition = new(Math.Clamp(startLocalPos.X * amplitude * stretch, -maxStretch, maxStretch), 0);

    protected override void OnCreate() => startLocalPos = sprite?.LocalPosition ?? Vector2.Zero;
}
