/*
 * Builds the trees of the banners and returns the panel component of each, through whose Object
 * the caller reaches the tree. The parts that a panel works on are created first and then given to
 * both the panel and the tree, so the two must name the same instances. Each tree starts inactive
 * and without a parent: the caller has to add it to the screen, as BattleHud.Make does for the
 * lord's banner and the clean sweep.
 */
namespace Game;

/// <summary>The banners of a battle. Each is hidden until it is opened.</summary>
public static class Banners
{
    /// <summary>
    /// The lord's name is derived from this style with a size of its own, so a new colour here
    /// changes both banners, but a new size only the turn banner.
    /// </summary>
    private static readonly TextStyle turnLetters = TextStyles.Heading with { Size = 92, Color = TextStyles.BrightPaper };

    /// <summary>Whose turn it is; rooms write their own text on it.</summary>
    public static UIBattleTurnPanel Turn()
    {
        // The text stays on one line because the panel places the signs by its measured width:
        // half of it plus 110 to either side. A text 600 wide puts them at -410 and 410.
        var (dark, box, text) = (new Image { Color = TextStyles.Night }, new Image("hud-banner"), new Label { Style = turnLetters, Wraps = false });
        // The order matters: the panel puts even indexes before the text and odd ones behind it,
        // so the first is the left sign. It overwrites the X of 0 that the tree gives them and
        // keeps their height.
        Image[] signs = [Sign(), Sign()];
        var panel = new UIBattleTurnPanel { battleTurnBgImg = dark, battleTurnBox = box, BattleTurnTxt = text, battleTurnIconImg = signs };
        _ = new SceneObject("Turn banner")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [panel],
            Children =
            [
                new("Dark") { Rect = UIRect.Fill(), Components = [dark] },
                new("Strip") { Rect = new() { AnchorMin = Anchors.Left, AnchorMax = Anchors.Right, SizeBeyondAnchors = new(80, 220) }, Components = [box] },
                new("Text") { Rect = UIRect.Box(310, 476, 1300, 120), Components = [text] },
                new("Left sign") { Rect = UIRect.Box(0, 490, 96, 96), Components = [signs[0]] },
                new("Right sign") { Rect = UIRect.Box(0, 490, 96, 96), Components = [signs[1]] },
            ],
        };
        return panel;

        // Each call makes a new image, since the signs are moved and turned one by one. The panel
        // reads the colour of the first sign as the usual one for both, so they should start
        // alike.
        static Image Sign() => new("hud-banner-sign") { Color = TextStyles.PaleGold };
    }

    /// <summary>Introduces a lord.</summary>
    public static UIBossTurnPanel Boss()
    {
        // The group sits on the brush stroke and so takes in the writing beneath it as well, while
        // the dark and the lord stay outside and can be changed apart from it.
        var (dark, group) = (new Image { Color = TextStyles.Night }, new CanvasGroup());
        var name = new Label { Style = turnLetters with { Size = 124 }, Wraps = false };
        var line = new Label { Style = TextStyles.OnLacquer with { Size = 34 } };
        var (lord, movement) = (new FigureSprite("boss-ford-giant"), new Animator());
        // Made ahead of the tree because the panel needs the writing as a whole, apart from the
        // stroke that carries it.
        var writing = new SceneObject("Writing")
        {
            Rect = new(),
            Children =
            [
                new("Name") { Rect = UIRect.At(0, 32, 1080, 150), Components = [name] },
                new("Line") { Rect = UIRect.At(0, -90, 1200, 90), Components = [line] },
                new("Seal") { Rect = UIRect.At(630, 88, 92, 92), LocalRotation = -5, Components = [new Image("map-cleared")] },
            ],
        };
        var panel = new UIBossTurnPanel { btpBgImg = dark, btpBox = group, Writing = writing, btpNameTxt = name, btpDescTxt = line, Lord = lord, LordMovement = movement, btpSnd = new("lord") };
        // The figure and its animator share one object. The dark comes first among the children,
        // so that lord and stroke lie over it.
        _ = new SceneObject("Lord's banner")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [panel],
            Children =
            [
                new("Dark") { Rect = UIRect.Fill(), Components = [dark] },
                new("Lord") { Rect = new(), Components = [lord, movement] },
                new("Stroke")
                {
                    Rect = UIRect.Box(190, 240, 1540, 341),
                    Components = [group, new Image("hud-brush")],
                    Children = [writing],
                },
            ],
        };
        return panel;
    }

    /// <summary>The coins for a shot that left the field bare.</summary>
    public static UICleanSweepPanel CleanSweep()
    {
        // The coins have no text yet; the panel holds this label to write the sum. Left alignment
        // lets a longer number grow away from the coin picture before it.
        var (dark, coins) = (new Image { Color = TextStyles.Night }, new Label { Style = TextStyles.Figure with { Size = 66 }, Align = TextAlign.Left, Wraps = false });
        // The heading finds its text by its term, so the panel is not given it.
        var heading = new Label { Term = "Battle/CleanSweep_Title", Style = TextStyles.Heading with { Size = 56, Color = TextStyles.BrightPaper } };
        // The box goes to the panel as a whole object, so light, stroke, heading and coins move
        // together while the dark stays where it is.
        var box = new SceneObject("Box")
        {
            Rect = UIRect.Box(400, 330, 1120, 248),
            Children =
            [
                new("Light")
                {
                    // Larger than the box, 1300 by 900 against 1120 by 248, so the glow reaches
                    // out past the stroke.
                    Rect = new() { SizeBeyondAnchors = new(1300, 900) },
                    Components = [new Image("fx-light") { Color = Color.Hex("#ffd88c").WithAlpha(0.45f), Glows = true }],
                },
                new("Stroke") { Rect = UIRect.Fill(), Components = [new Image("hud-brush")] },
                new("Heading") { Rect = UIRect.At(0, 54, 1000, 80), Components = [heading] },
                new("Coin") { Rect = UIRect.At(-84, -42, 92, 92), Components = [new Image("hud-coin")] },
                new("Coins") { Rect = UIRect.At(74, -39, 200, 80), Components = [coins] },
            ],
        };
        var panel = new UICleanSweepPanel { cspBgImg = dark, cspBox = box, cspGoldTxt = coins, cspOpenSnd = new("getGold") };
        _ = new SceneObject("Clean sweep")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [panel],
            Children = [new("Dark") { Rect = UIRect.Fill(), Components = [dark] }, box],
        };
        return panel;
    }

}
