namespace Game;

/// <summary>Signs for what wards do out of sight. What is good for the player rises, what is bad sinks.</summary>
public static class WardSigns
{
    private const float OwnTime = 0.7f, OwnHeight = 1.7f;
    private const int OwnNotes = 5;

    public static SceneObject Sooner() => Of("sym-cooldown", isGood: true);
    public static SceneObject Later() => Of("sym-cooldown", isGood: false);
    public static SceneObject MoreBounces() => Of("status-reflect", isGood: true);
    public static SceneObject FewerBounces() => Of("status-reflect", isGood: false);

    /// <summary>The shot has bounced often enough.</summary>
    public static SceneObject Confirmed() => Of("hud-check", isGood: true);

    public static SceneObject Coins() => Spray.Stream("hud-coin", rate: 30, seconds: 0.3f, new()
    {
        Area = new(0.4f, 0.2f), Direction = (65, 115), Speed = (4, 6.5f), Pull = new(0, -12), Life = (0.7f, 0.9f), Size = (0.3f, 0.42f), Spin = (-300, 300),
    });

    /// <summary>What a rare ward has of its own: its sign, with a golden edge, over the head of whoever reads it, and a deep note.</summary>
    public static void ShowOwn(ScrollSO ward, Vector2 place)
    {
        var sign = Pools.Take(Own, place + new Vector2(0, OwnHeight));
        sign.Get<Sprite>()!.Picture = ward.SpawnSprite;
        Pools.Return(sign, OwnTime);
        AudioController.PlaySound(new($"rareWard-{1 + ward.ID % OwnNotes}"));
    }

    /// <summary>A ward has burnt away for nothing.</summary>
    public static SceneObject Nothing() => new("Nothing")
    {
        Children =
        [
            Spray.Dust(6, new() { Color = Color.Hex("#e9e4ee"), Area = new(0.6f, 0.4f), Speed = (0.8f, 2.2f), Drag = 2, Pull = new(0, 1.5f), Life = (0.5f, 0.9f), Size = (0.5f, 0.75f) }),
            Spray.Scatter("fx-scrap", Color.Hex("#4a4356"), 9, 0.19f, 0.27f),
        ],
    };

    private static SceneObject Own()
    {
        var sign = Flare.Of("fx-star", Color.White, 1, 1.7f, OwnTime, mostTurn: 0);
        sign.Get<Sprite>()!.Look = new() { Outline = Color.Hex("#ffd26e") };
        return sign;
    }

    private static SceneObject Of(string picture, bool isGood) => StatusSign.Make(Assets.Picture(picture), isGood);
}
