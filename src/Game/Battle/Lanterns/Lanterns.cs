/*
 * Builds the lantern's object tree and the flashes that go with it. Lantern creates the parts that
 * Wisp has to reach, then both hands them to Wisp and places them under the figure or the HUD.
 * Burst goes along as the effect of the embers, while Flame is shown by Wisp itself whenever the
 * lantern is given something.
 */
namespace Game;

/// <summary>The lanterns that hang beside the combatants and strike for them.</summary>
public static class Lanterns
{
    public static SceneObject Lantern()
    {
        var (animator, tooltip) = (new Animator(), new DescriptionHandler());
        var damage = new Label { Style = TextStyles.Badge with { Size = 26 }, Wraps = false };
        // The bar gets its length only in Wisp.Setup, when the number of turns is known.
        var turns = HealthBar.Make("Turns", UIRect.At(0, -44, 64, 22), letters: 20);
        // The row has no width of its own and is aligned to the middle, so the icons stay centred
        // under the bar however many there are.
        var gifts = new SceneObject("Gifts") { Rect = UIRect.At(0, -72, 0, 30), Components = [new RowLayout { Align = Anchors.Middle }] };
        // Has to be in the HUD's components as well as in the Wisp, which refills it with each new
        // bonus.
        var buffs = new WispBuffPanel { buffParent = gifts, buffItem = CombatantHud.StatusIcon };
        return new("Lantern")
        {
            Components =
            [
                new Wisp
                {
                    // No statPanel is set here, so Wisp's calls to it are passed over and the
                    // damage is shown by the label alone.
                    animator = animator,
                    damage_Txt = damage,
                    descHandler = tooltip,
                    turnHealthBar = turns,
                    wispBuffPanel = buffs,
                    hitEffect = Blows.Shot,
                    hitSound = new("lanternHit"),
                    embersEffect = Burst,
                    embersSound = new("flame"),
                },
            ],
            Children =
            [
                new("Figure") { Components = [new FigureSprite("fx-wisp") { SortingLayer = SortingLayers.Entity }, animator] },
                new("HUD")
                {
                    Rect = UIRect.At(0, 0, 80, 90),
                    Components = [new Canvas(CanvasKind.World) { SortingLayer = SortingLayers.UI }, tooltip, new FocusableDescription { isInScene = true }, buffs],
                    Children =
                    [
                        new("Damage") { Rect = UIRect.At(0, 0, 0, 0), Components = [damage] },
                        turns.Object, gifts,
                    ],
                },
            ],
        };
    }

    /// <summary>A lantern flares up.</summary>
    public static SceneObject Flame() => Flare.Light(Color.Hex("#ffb04a"), 0.5f, 1.6f, 0.4f);

    /// <summary>Burning oil over somebody.</summary>
    public static SceneObject Burst() => new("Burning oil")
    {
        Children =
        [
            Flare.Light(Color.Hex("#ff8a3a"), 0.8f, 2.4f, 0.4f),
            Spray.Scatter("fx-drop", Color.Hex("#ffb04a"), 18, 0.12f, 0.34f),
        ],
    };
}
