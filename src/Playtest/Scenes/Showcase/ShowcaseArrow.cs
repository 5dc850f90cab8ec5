namespace Playtest;

/// <summary>Flies by its own speed, is thrown back by every wall, and ends at the fifth.</summary>
internal sealed class ShowcaseArrow : Component
{
    private const int LastBounce = 5;

    private int bounces;
    private Body body = null!;

    /// <summary>How many wards it has lit up.</summary>
    public int Touched { get; set; }

    public static SceneObject Make(float angle) => new("Arrow")
    {
        LocalRotation = angle,
        Layer = ShowcaseScene.Shot,
        Components =
        [
            new Body { Velocity = 16 * Angle.Direction(angle) },
            new CircleCollider(0.05f) { ExcludedLayers = 1 << ShowcaseScene.Edge },
            new Sprite("shot-arrow") { Order = 5 },
            new Trail { Order = 4, StartWidth = 0.12f, Gradient = new(Color.Hex("#fff2c4"), Color.Hex("#ffd26e00")) },
            new ShowcaseArrow(),
        ],
    };

    protected override void OnCreate()
    {
        body = Object.Get<Body>()!;
        Object.Destroy(after: 6);
    }

    protected override void OnUpdate()
    {
        Object.Rotation = Angle.Of(body.Velocity);
        if (Object.Position.Y > 0.3f) Object.Get<CircleCollider>()!.ExcludedLayers = 0;
    }

    protected override void OnSolidEnter(Contact contact)
    {
        ShowcaseScene.Play("reflection");
        var star = Scenes.Add(new SceneObject("Star") { LocalScale = new(0.5f), Components = [new Sprite("fx-bounce") { Order = 6 }] }, contact.Point);
        star.ScaleTo(1.6f, 0.3f);
        star.Get<Sprite>()!.FadeTo(0, 0.3f).OnComplete(() => star.Destroy());
        if (++bounces == LastBounce) Object.Destroy();
    }
}
