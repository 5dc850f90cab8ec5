namespace Game;

/// <summary>Lets somebody walk along for as long as he is seen, in steps that go up and down.</summary>
public sealed class Stroll : Component
{
    private Vector2 rest;
    private float begin;

    /// <summary>Where he comes from and how far he gets, sideways from his place in the picture.</summary>
    public required float From { get; init; }
    public float To { get; init; }

    /// <summary>The time of the whole way, and of one step.</summary>
    public required float Seconds { get; init; }
    public float StepTime { get; init; } = 0.5f;

    /// <summary>How high he hops. A shadow stays on the ground.</summary>
    public float Height { get; init; }

    protected override void OnCreate() => rest = Object.Rect!.AnchoredPosition;

    protected override void OnEnable()
    {
        begin = Time.RealNow;
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var time = Time.RealNow - begin;
        var hop = MathF.Sin(MathF.PI * time / StepTime);
        Object.Rect!.AnchoredPosition = rest + new Vector2(float.Lerp(From, To, Math.Min(1, time / Seconds)), Height * Math.Abs(hop));
        if (Height > 0) Object.LocalRotation = 2 * hop;
    }
}
