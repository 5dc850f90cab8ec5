/*
 * Make builds cylinder, sticks and the hidden chosen stick. Enabling the game draws the relics and
 * lets the bundle sink; only then do clicks count. Each click starts one shake, and the end of the
 * shake either opens the way for the next click or, after the last, calls SelectRelic. The result
 * opens through Room, which has to be set before that.
 */
namespace Playtest;

/// <summary>The earlier fortune sticks: they sink into the cylinder, each click shakes it, and after the fifth one of them comes out.</summary>
internal sealed class FortuneTelling : EarlierTreasureGame
{
    private const int Sticks = 6;

    private List<RelicSO> relics = [];
    /// <summary>
    /// Shakes still to come, counted down at the click and tested when the shake ends.
    /// </summary>
    private int shakeCount = 5;
    /// <summary>
    /// True only while a click may start a shake: not while the sticks sink, not during a shake,
    /// and not after the last one.
    /// </summary>
    private bool isShake;

    /// <summary>The container that is shaken.</summary>
    public required SceneObject Cylinder { get; init; }

    /// <summary>Holds all sticks.</summary>
    public required SceneObject Bundle { get; init; }
    public required MiddleSelectItem[] Items { get; init; }

    /// <summary>Shows what comes out.</summary>
    public required MiddleSelectItem Chosen { get; init; }

    public static EarlierTreasureGame Make()
    {
        var (cylinder, chosen) = (FortuneCylinder.Make(new(0, -360)), MiddleSelectItem.Make(210));
        // Places are centred on zero: six sticks stand at -2.5, -1.5 and so on to 2.5.
        MiddleSelectItem[] items = [.. Enumerable.Range(0, Sticks).Select(static i => Stick(i - (Sticks - 1) / 2f))];
        var bundle = new SceneObject("Sticks") { Rect = UIRect.At(0, 900, 0, 0), Children = [.. items.Select(static item => item.Object)] };
        chosen.Object.Rect!.AnchoredPosition = new(0, -680);
        cylinder.Inside.Add(new SceneObject("Chosen") { Rect = UIRect.At(0, 800, 0, 0), Children = [chosen.Object] });
        cylinder.Inside.Add(bundle);
        var game = new FortuneTelling { Cylinder = cylinder.Object, Bundle = bundle, Items = items, Chosen = chosen };
        _ = new SceneObject("Fortune telling") { Rect = UIRect.Fill(), Components = [game], Children = [cylinder.Object, Hint("hud-mouse")] };
        return game;
    }

    protected override void OnEnable()
    {
        // With fewer relics than sticks, Fill hides the sticks left over.
        relics = Fill(Items);
        Bundle.MoveLocalYTo(0, 2).OnComplete(() => isShake = true);
    }

    protected override void OnUpdate()
    {
        if (Time.IsPaused || !isShake || !Input.PointerDown) return;
        // Closed before the move begins. A second click during a shake would take a shifted place
        // as its start, and the cylinder would not come back to where it stood.
        isShake = false;
        shakeCount--;
        // Two loops there and back make one shake that ends where it began.
        Cylinder.MoveLocalTo(Cylinder.LocalPosition + new Vector2(40, 80), 0.15f).Loop(2, backAndForth: true).OnComplete(() =>
        {
            if (shakeCount == 0) SelectRelic();
            else isShake = true;
        });
    }

    private void SelectRelic()
    {
        // Picks among the relics already drawn, so what comes out is one that the sticks have
        // shown.
        var relic = Rng.Pick(relics);
        Chosen.SetItem(relic);
        // Rises from -680 to -150 inside the cylinder; the result waits until it is out.
        Chosen.Object.MoveLocalYTo(-150, 0.5f).OnComplete(() => OpenResult(relic));
    }

    /// <param name="place">From the middle: the outer ones lean outwards.</param>
    private static MiddleSelectItem Stick(float place)
    {
        const float Length = 350, Head = 40;
        // The place -2.5 gives a lean of 22.5 degrees to the left, 2.5 the same to the right.
        var (item, lean) = (MiddleSelectItem.Make(110), -9 * place);
        // The item is the head, and its place is found from the foot: 350 + 40 = 390 along the
        // lean. The feet stand only 9 apart, so the sticks spread like a fan.
        item.Object.Rect!.AnchoredPosition = new Vector2(9 * place, 50) + Angle.Direction(90 + lean) * (Length + Head);
        item.Object.LocalRotation = lean;
        // The wide dark rod goes in first and the narrow one over it, which leaves an edge of 5 on
        // either side.
        item.Object.Add(Rod(24, TextStyles.Ink));
        item.Object.Add(Rod(14, Color.Hex("#c98a58")));
        return item;

        // Its middle lies 40 + 175 = 215 below the head's, so the rod reaches from 40 to 390 below
        // and ends at the foot.
        static SceneObject Rod(float width, Color colour) => new("Rod") { Rect = UIRect.At(0, -Head - Length / 2, width, Length), Components = [new Image { Color = colour }] };
    }
}
