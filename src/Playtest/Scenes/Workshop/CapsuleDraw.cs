namespace Playtest;

/// <summary>The earlier capsule machine: as long as the mouse is held, the lever turns and the balls jump. After a whole turn one of them comes out.</summary>
internal sealed class CapsuleDraw : EarlierTreasureGame
{
    private const int Balls = 8;

    /// <summary>A physics layer of its own: balls meet balls and the walls around them.</summary>
    private const int BallLayer = 10;

    /// <summary>Degrees: what the lever turns in a frame, and how near it has to come to the end.</summary>
    private const float Step = 2, End = 5;

    private List<RelicSO> relics = [];

    public required SceneObject Lever { get; init; }
    public required MiddleSelectItem[] Items { get; init; }

    /// <summary>Shows what comes out.</summary>
    public required MiddleSelectItem Chosen { get; init; }

    private float Angle => (Lever.LocalRotation % 360 + 360) % 360;

    public static EarlierTreasureGame Make()
    {
        Physics.LetMeet(BallLayer, BallLayer);
        var machine = (CapsuleMachine)CapsuleMachine.Make();
        machine.Lever.LocalRotation = 359;
        var game = new CapsuleDraw { Lever = machine.Lever, Items = [.. Enumerable.Range(0, Balls).Select(Ball)], Chosen = MiddleSelectItem.Make(340) };
        game.Chosen.Object.LocalScale = Vector2.Zero;
        machine.Mouth.Add(Walls(new(430, 290)));
        foreach (var item in game.Items) machine.Mouth.Add(item.Object);
        machine.Object.Add(game.Chosen.Object);
        machine.Object.Add(Hint("hud-mouse-hold"));
        machine.Object.Add(game);
        return game;
    }

    protected override void OnEnable() => relics = Fill(Items);

    protected override void OnUpdate()
    {
        if (Time.IsPaused || !Input.PointerHeld || Angle < End) return;
        foreach (var item in Items)
            if (Rng.Looks.Range(0, 10) == 0) item.Rigid!.Push(Vector2.UnitY);
        Lever.LocalRotation -= Step;
        if (Angle < End) SelectRelic();
    }

    private void SelectRelic()
    {
        var relic = Rng.Pick(relics);
        Chosen.SetItem(relic);
        Chosen.Object.ScaleTo(1, 0.5f).OnComplete(() => OpenResult(relic));
    }

    private static MiddleSelectItem Ball(int place)
    {
        const float Size = 116, Pitch = 94;
        var item = MiddleSelectItem.Make(Size);
        item.Object.Layer = BallLayer;
        item.Object.Rect!.AnchoredPosition = new(Pitch * (place % 4 - 1.5f), Pitch * (place / 4));
        item.Object.Add(new Body { GravityScale = 0.4f, Bounciness = 0.5f, LinearDamping = 0.3f });
        item.Object.Add(new CircleCollider(Pitch / 2));
        return item;
    }

    private static SceneObject Walls(Vector2 room)
    {
        const float Thickness = 100;
        var (aside, above) = ((room.X + Thickness) / 2, (room.Y + Thickness) / 2);
        return new("Walls")
        {
            Rect = UIRect.At(0, 24, 0, 0),
            Layer = BallLayer,
            Components =
            [
                new BoxCollider(new(Thickness, 2 * room.Y)) { Offset = new(-aside, 0) }, new BoxCollider(new(Thickness, 2 * room.Y)) { Offset = new(aside, 0) },
                new BoxCollider(new(2 * room.X, Thickness)) { Offset = new(0, -above) }, new BoxCollider(new(2 * room.X, Thickness)) { Offset = new(0, above) },
            ],
        };
    }
}
