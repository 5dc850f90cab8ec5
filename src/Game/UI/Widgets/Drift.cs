namespace Game;

/// <summary>Lets something hang in the air: it rises, sinks and sways a little.</summary>
public sealed class Drift : Component
{
    private Vector2 rest;
    private float angle;

    /// <summary>The time of one swing.</summary>
    public float Seconds { get; init; } = 4;
    public float Height { get; init; } = 12;
    public float Sway { get; init; } = 4;

    protected override void OnCreate() => (rest, angle) = (Object.Rect!.AnchoredPosition, Object.LocalRotation);

    protected override void OnUpdate()
    {
        var swing = Time.RealNow * MathF.Tau / Seconds;
        Object.Rect!.AnchoredPosition = rest + new Vector2(0, Height * MathF.Sin(swing));
        Object.LocalRotation = angle + Sway * MathF.Sin(0.7f * swing);
    }
}
