namespace Game;

/// <summary>What the Lantern Bride's deeds look like: red light, petals and ghost fire.</summary>
public static class WeddingLights
{
    private static readonly Color red = Color.Hex("#ff6a5a"), fire = Color.Hex("#58c9b6"), gold = Color.Hex("#ffc26a");

    /// <summary>Something begins to shine for her.</summary>
    public static SceneObject Glow() => new("Glow")
    {
        Children =
        [
            Flare.Light(red, 0.5f, 2.2f, 0.6f),
            Spray.Scatter("fx-petal", Color.White, 9, 0.18f, 0.32f),
        ],
    };

    /// <summary>Left becomes right: the lights go round somebody's head.</summary>
    public static SceneObject Dizziness() => new("Dizziness")
    {
        Children =
        [
            Flare.Light(fire, 1, 3, 0.8f),
            new("Round")
            {
                Components = [new Spin { TurnsPerSecond = 1.5f }],
                Children = [.. Enumerable.Range(0, 5).Select(static i => At(Angle.Direction(72 * i), Flare.Light(i % 2 == 0 ? fire : red, 0.9f, 0.1f, 1.6f)))],
            },
        ],
    };

    /// <summary>Nine lanterns at the ends of nine tails.</summary>
    public static SceneObject AllNine() => new("All nine")
    {
        Children =
        [
            Flare.Light(Color.Hex("#5a3a18"), 4, 7, 2),
            .. Enumerable.Range(0, 9).Select(static i => At(1.5f * Angle.Direction(-20 + 27.5f * i), Flare.Light(gold, 1.6f, 0.4f, 1.8f))),
        ],
    };

    /// <summary>A puff of smoke: it was somebody else.</summary>
    public static SceneObject Smoke() => Spray.Dust(22, new()
    {
        Color = Color.Hex("#f3dfe6"), Area = new(1.4f, 2.2f), Speed = (0.8f, 2.6f), Drag = 3, Life = (0.5f, 0.9f), Size = (0.7f, 1.4f),
    });

    /// <summary>A ward leaves the field for somebody's mouth.</summary>
    public static void FlyTo(SpawnableItem ward, Enemy eater)
    {
        const float Time = 0.45f;
        var paper = new SceneObject("Bite")
        {
            LocalPosition = ward.Object.Position,
            LocalRotation = ward.Object.Rotation,
            Components = ward is Scroll { BgSpriteRenderer: var ground } ? [Copy(ground), Copy(ward.spawnSpriteRenderer)] : [Copy(ward.spawnSpriteRenderer)],
            Children = [Flare.Light(red, 1.4f, 0.5f, Time)],
        };
        eater.BaseStageManager!.Object.Add(paper);
        paper.RotateTo(360, Time, wholeAngle: true);
        paper.ScaleTo(0.4f, Time).Ease(Ease.InQuad);
        paper.MoveTo(eater.Middle, Time).Ease(Ease.InQuad).OnComplete(() => paper.Destroy());
    }

    private static SceneObject At(Vector2 place, SceneObject light) => new("Light") { LocalPosition = place, Children = [light] };

    private static Sprite Copy(Sprite sprite) => new() { Picture = sprite.Picture, Color = sprite.Color, SortingLayer = SortingLayers.DeckProjectile };
}
