namespace Game;

/// <summary>The water on the field: it weakens the wards that lie in it. Scaled to 1, it fills the whole field.</summary>
public sealed class WaterZone : Component
{
    private const int weakensValue = 1;

    private readonly HashSet<Scroll> detectedScrolls = [];
    private BoxCollider box = null!;

    /// <summary>The crests. They rise with the water, but keep their shape.</summary>
    public required SceneObject surface { get; init; }

    /// <summary>The water over a field of this size, at its lower edge; as yet there is none.</summary>
    public static (SceneObject Band, SceneObject Surface) Make(Vector2 field)
    {
        var surface = new SceneObject("Crests")
        {
            Active = false,
            Components =
            [
                new Sprite("item-water") { SortingLayer = SortingLayers.Deck, Order = -1 },
                new Particles
                {
                    Pictures = [Assets.Picture("fx-light")],
                    PlaysAtOnce = false,
                    Color = Color.Hex("#cfe6ff"),
                    SortingLayer = SortingLayers.Deck,
                    Area = new(field.X, 0.2f),
                    Duration = 0.5f,
                    Rate = 120,
                    Life = (0.4f, 0.9f),
                    Size = (0.05f, 0.14f),
                    Direction = (60, 120),
                    Speed = (1, 3),
                    Pull = new(0, -6),
                },
            ],
        };
        var band = new SceneObject("Water")
        {
            Active = false,
            LocalScale = new(1, 0),
            Components = [new BoxCollider(field) { Offset = new(0, field.Y / 2), IsTrigger = true }, new WaterZone { surface = surface }],
            Children =
            [
                new("Body")
                {
                    Rect = new() { Size = field * 100, Pivot = new(0.5f, 0) },
                    Components = [new Canvas(CanvasKind.World) { SortingLayer = SortingLayers.Deck, Order = -2 }, new Image { Color = Color.Hex("#3f6bb0").WithAlpha(0.62f) }],
                },
            ],
        };
        return (band, surface);
    }

    protected override void OnCreate() => box = Object.Get<BoxCollider>()!;

    protected override void OnEnable()
    {
        surface.Active = true;
        OnUpdate();
    }

    protected override void OnUpdate() => surface.LocalPosition = new(0, Object.LocalScale.Y * box.Size.Y);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Get<Scroll>() is { } scroll && detectedScrolls.Add(scroll)) scroll.FallWater(weakensValue, weakensValue);
    }

    /// <summary>A ward that wanders out of the water stays wet; only one that is hidden dries.</summary>
    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Get<Scroll>() is { Object.ActiveInTree: false } scroll && detectedScrolls.Remove(scroll)) scroll.RiseWater(weakensValue, weakensValue);
    }
}
