/*
 * Sets up separate small components in one scene, so that each can be seen at work. Four walls
 * place themselves around a shared zone, and a coin starts moving among them; sparks and the scale
 * player stand apart. The HUD holds the swaying button, which adds to the purse of the run begun
 * here, the coin panel, and the question mark with its help.
 */
namespace Playtest;

/// <summary>
/// Small parts that no scene of the game uses today, each at its work: a coin flies between walls that find the edges of the view, the coins
/// pop up, the button sways, the question mark explains itself, and the digit keys play a scale.
/// </summary>
internal static class SparesScene
{
    /// <summary>
    /// Width and height of the zone. Its sides lie at X -7 and 7, so without padding the side walls
    /// are centred on -7.5 and 7.5.
    /// </summary>
    private static readonly Vector2 area = new(14, 7);

    public static IEnumerable<SceneObject> Build()
    {
        var purse = FirstRun.Begin().Purse;
        // As a trigger the zone only gives the walls their measure and does not block the coin
        // inside it. The label is made ahead because the gold panel needs it as well as the object
        // that carries it.
        var (zone, coins) = (new BoxCollider(area) { IsTrigger = true }, new Label { Style = TextStyles.Figure });
        // Needed twice: the question mark scales it, and the safe area holds it as a child, listed
        // last so that it lies over the others.
        var help = new SceneObject("Help")
        {
            Rect = UIRect.Box(1180, 200, 420, 150),
            Components = [new Image("hud-panel-lacquer"), new Label("?!") { Style = TextStyles.OnLacquer }],
        };
        var sway = WordButton.Quiet("Setting/Btn_Apply", UIRect.Box(160, 130, 320, 104));
        sway.Clicked = () => purse.Add(1);
        // Added after the button has its rect, because the animation reads its resting place from
        // there when it is created.
        sway.Object.Add(new ButtonHoverAnimation());
        return
        [
            TestScene.Camera(),
            new("Zone") { Components = [zone] },
            .. Enum.GetValues<BoxCollider2DPositionOnScreenEdge.WallSide>().Select(side => Wall(side, zone)),
            new("Coin")
            {
                Layer = Layers.Projectile,
                LocalScale = new(0.5f),
                Components = [new Sprite("hud-coin"), new CircleCollider(0.4f), new Body { Velocity = new(5, 3) }, new SpriteScaler()],
            },
            new("Sparks")
            {
                Components = [new Particles { Pictures = [Assets.Picture("fx-scrap")], Loops = true, Rate = 12, Speed = (1, 2) }, new ParticleTextureChanger { newTexture = Assets.Picture("fx-spark") }],
            },
            new("Scale") { Components = [new AudioPitchPlayer { Clip = AudioController.Sounds.deckUpgrade! }] },
            new("HUD")
            {
                Rect = new(),
                Components = [new Canvas(CanvasKind.Camera)],
                Children =
                [
                    new("Safe area")
                    {
                        // Only a beginning: SafeArea sets the anchors on creation and again when
                        // the screen's size changes, and the children are laid out within the
                        // result.
                        Rect = UIRect.Fill(),
                        Components = [new SafeArea()],
                        Children =
                        [
                            sway.Object,
                            new("Coins") { Rect = UIRect.Box(500, 130, 200, 104), Components = [coins, new UIGoldPanel { goldTxt = coins }, new Scale_Tween { scale_speed = 0.6f }] },
                            new("Question") { Rect = UIRect.Box(1080, 130, 96, 96), Components = [new Image("hud-coin"), new QuestionMarkBtn { helpPopup = help }] },
                            help,
                        ],
                    },
                ],
            },
        ];
    }

    /// <summary>
    /// The collider's size of one by one does not last, since the wall component sets size and
    /// offset at its start. The collider must be there by then, or the component logs an error and
    /// disables itself.
    /// </summary>
    private static SceneObject Wall(BoxCollider2DPositionOnScreenEdge.WallSide side, BoxCollider zone) => new($"{side}")
    {
        Layer = Layers.ReflectiveWall,
        Components = [new BoxCollider(Vector2.One), new BoxCollider2DPositionOnScreenEdge { zone = zone, wallSide = side }],
    };
}
