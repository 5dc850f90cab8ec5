/*
 * Builds the object of each weapon: its behaviour, and below it whatever the weapon displays. Bow
 * and Sword consist of the behaviour alone. Potions and Shotput first make their display parts and
 * then use the same instances twice, as children in the scene and as references in the behaviour,
 * which drives them from there. Both displays start inactive.
 */
namespace Game;

/// <summary>The weapons in the pupils' hands, with all that they show of themselves.</summary>
public static class Weapons
{
    public static SceneObject Bow() => new("Bow") { Components = [new BowWeaponBehavior()] };
    public static SceneObject Sword() => new("Sword") { Components = [new SwordWeaponBehavior()] };

    /// <summary>Three flasks hang above the pupil's head, to choose from.</summary>
    public static SceneObject Potions()
    {
        // Select passes each value's index to Choice, so the order of the enum is the order from
        // left to right. The array matters: a lazy query would build other icons each time it is
        // read, and the glitter, the canvas and the behaviour would not share the same ones.
        MainPotionChoiceIcon[] icons = [.. Enum.GetValues<ePotionType>().Select(Choice)];
        SceneObject[] glitter = [.. icons.Select(static icon => Spray.Scatter("fx-drop", Flasks.ColorOf(icon.potionType), 14, 0.08f, 0.2f, playsAtOnce: false))];
        // The glitter lies beside the icons under the canvas, not inside them, so it needs their
        // position but stays free of their tilt and their scale of 0.55. Entry i of both arrays
        // belongs to the same flask.
        for (var i = 0; i < icons.Length; i++) glitter[i].LocalPosition = icons[i].Object.LocalPosition;
        var canvas = new SceneObject("Choice")
        {
            Active = false,
            LocalPosition = new(0, 2.5f),
            Children = [.. icons.Select(static icon => icon.Object), .. glitter],
        };
        return new("Potions")
        {
            Components =
            [
                new PotionWeaponBehavior
                {
                    canvas = canvas,
                    potionIcons = icons,
                    potionSelectEff = [.. glitter.Select(static drops => drops.Get<Particles>()!)],
                    potionSelectSnd = [new("flaskPick-1"), new("flaskPick-2"), new("flaskPick-3")],
                },
            ],
            Children = [canvas],
        };
    }

    /// <summary>The way of the last ball stands on a board above the pupil's head.</summary>
    public static SceneObject Shotput()
    {
        var (board, text) = (new Image("hud-record"), new Label { Style = TextStyles.Distance, Wraps = false });
        var sparks = Spray.Scatter("fx-spark", TextStyles.PaleGold, 18, 0.15f, 0.35f, playsAtOnce: false);
        var tooltip = new DescriptionHandler();
        tooltip.Explain("WeaponSO/LastThrow_Name", "WeaponSO/LastThrow_Desc");
        var place = Wards.FieldTooltip(tooltip);
        // The same 140 by 60 as the board's Rect below; change the two together.
        tooltip.SetSize(new(140, 60));
        // Must start inactive: ResetWeapon returns early when the box is active, so only a hidden
        // box is switched on and grows into view. The behaviour sets this object's scale and
        // always tweens it back to 1, so a scale given here would be lost; size the board instead.
        var box = new SceneObject("Record")
        {
            Active = false,
            LocalPosition = new(0, 2.3f),
            Children =
            [
                sparks,
                new("Board")
                {
                    Rect = new() { SizeBeyondAnchors = new(140, 60) },
                    Components = [new Canvas(CanvasKind.World) { SortingLayer = SortingLayers.UI }, board],
                    Children = [new("Distance") { Rect = UIRect.Fill(0, 0, 0, 12), Components = [text] }],
                },
                place,
            ],
        };
        return new("Shotput")
        {
            Components =
            [
                new ShotputWeaponBehavior { recordBox = box, recordBoxImage = board, distanceText = text, recordUpdateParticle = sparks.Get<Particles>()!, recordUpdateSnd = new("record") },
            ],
            Children = [box],
        };
    }

    /// <summary>
    /// Places the flasks in a fan around number 1: numbers 0, 1 and 2 get x -0.66, 0 and 0.66 and
    /// rotations 14, 0 and -14. The centre is fixed for three, so a fourth type would stand at 1.32
    /// and leave the row lopsided.
    /// </summary>
    private static MainPotionChoiceIcon Choice(ePotionType type, int number)
    {
        var picture = new Sprite(Flasks.PictureOf(type)) { SortingLayer = SortingLayers.DeckProjectile };
        var tooltip = new DescriptionHandler();
        var description = new DescriptionObject();
        var icon = new MainPotionChoiceIcon { potionType = type, iconSpriteRenderer = picture, deckDescObj = description };
        var place = Wards.FieldTooltip(tooltip);
        place.Tag = ""; // an aim would hide the flask before it is explained
        tooltip.SetSize(new(80, 100));
        // The new object is not lost: it takes the icon as a component, and Potions reaches it
        // through icon.Object.
        _ = new SceneObject(type.ToString())
        {
            LocalPosition = new((number - 1) * 0.66f, 0),
            LocalRotation = (1 - number) * 14,
            LocalScale = new(0.55f),
            Components = [picture, description, icon],
            Children = [place],
        };
        return icon;
    }
}
