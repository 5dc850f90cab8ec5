namespace Playtest;

/// <summary>Every look that a surface can have on one ward, growing and fading; below them a line, a trail and particles.</summary>
internal static class LookScene
{
    private static readonly Func<float, Look>[] looks =
    [
        _ => Look.Plain,
        t => new() { Flash = Color.White.WithAlpha(t) },
        t => new() { Outline = Color.Hex("#ffe29a").WithAlpha(t) },
        t => new() { Dissolve = t },
        t => new() { Fog = t },
        t => new() { Blur = t },
        _ => new() { IsPrint = true },
    ];

    public static IEnumerable<SceneObject> Build() =>
    [
        TestScene.Camera(),
        .. looks.Select((look, i) => new SceneObject($"Look {i}")
        {
            LocalPosition = new(2.4f * (i - 3), 2.5f),
            LocalScale = new(1.8f),
            Components = [new Sprite("ward-rare"), new Changing(look)],
        }),
        new("Line")
        {
            LocalPosition = new(-6, -2),
            Components =
            [
                new Line
                {
                    Points = { new(-2, -1), new(-1, 1), new(0, -1), new(1, 1), new(2, -1) }, StartWidth = 0.3f, EndWidth = 0.05f,
                    Gradient = new(Color.Hex("#ffe29a"), Color.Hex("#d4432f")),
                },
            ],
        },
        new("Trail") { LocalPosition = new(0, -2), Components = [new Sprite("shot-arrow"), new Trail { Seconds = 0.6f }, new Circling()] },
        new("Sparks")
        {
            LocalPosition = new(6, -3),
            Components =
            [
                new Particles
                {
                    Pictures = [Assets.Picture("fx-spark")], Loops = true, PointsAhead = true, Rate = 30, Speed = (2, 4),
                    Direction = (60, 120), Pull = new(0, -4), Life = (0.6f, 1.4f), Size = (0.1f, 0.3f),
                },
            ],
        },
    ];

    /// <summary>Leads a look from nothing to its full strength and back.</summary>
    private sealed class Changing(Func<float, Look> look) : Component
    {
        protected override void OnUpdate() => Object.Get<Sprite>()!.Look = look(0.5f - 0.5f * MathF.Cos(Time.RealNow * 2));
    }

    private sealed class Circling : Component
    {
        protected override void OnUpdate()
        {
            var angle = Time.RealNow * 200;
            (Object.LocalPosition, Object.LocalRotation) = (new Vector2(0, -2) + Angle.Direction(angle) * 1.5f, angle + 90);
        }
    }
}
