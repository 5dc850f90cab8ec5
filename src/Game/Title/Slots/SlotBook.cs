/*
 * Builds the whole scene tree of one save slot and hands its changing parts to a SlotItemBtn,
 * which fills them later. A used and an empty look lie side by side in the tree, as do a run and
 * its absence; SlotItemBtn.Refresh turns on the ones that fit. Make returns the button on the
 * book, not the holder around it. Placement goes through Box and At, in the measures of the
 * drawing.
 */
namespace Game;

/// <summary>The template of a slot. Its measures are those of the drawing of the book.</summary>
public static class SlotBook
{
    /// <summary>
    /// Length of the bar before it is turned. The spine is laid out as a level bar 520 wide and
    /// rotated by 90 degrees, so fill and star can be moved along x and still run along the spine.
    /// </summary>
    private const float SpineLength = 520;

    /// <summary>
    /// Size of the drawing, larger than the book's 428 by 602. The negative insets around the
    /// drawing make up the difference: 428 + 60 + 12 = 500 and 602 + 14 + 14 = 630.
    /// </summary>
    private static readonly Vector2 page = new(500, 630);

    /// <summary>The book stands in a holder, which drops in; the book itself lifts when it is looked at.</summary>
    public static SlotItemBtn Make(int slot)
    {
        var fill = new Image("hud-slider-fill");
        // Anchored at the left end of the fill, so its position is simply the distance filled;
        // SlotItemBtn.Fill moves it.
        var star = new SceneObject("Star") { Rect = new() { Anchor = Anchors.Left, SizeBeyondAnchors = new(56) }, Components = [new Image("hud-star")] };
        // The figure named here is only what the sprite starts with; SlotItemBtn.ShowRun sets the
        // drawing of the run's pupil before it is shown. Figure and animator sit on the same
        // object.
        var (pupil, animator) = (new FigureSprite("pupil-wren"), new Animator());
        var (mark, weapon) = (new Image(), new Image { KeepsShape = true });
        var (name, info) = (Text(TextStyles.CardName with { Size = 36 }), Text(TextStyles.OnPaper with { Size = 22, IsBold = true }));
        var total = Text(TextStyles.CardName with { Size = 20, Color = TextStyles.Ink });
        var wards = Text(TextStyles.CardName with { Size = 20, Color = TextStyles.Ink });
        var relics = Text(TextStyles.CardName with { Size = 20, Color = TextStyles.Ink });
        // Stands at the middle of the pupil's window and takes the pupil's place when the run
        // names one that the catalogue does not have.
        var unknown = new SceneObject("Lock") { Rect = At(292, 236, 110), Components = [new Image("hud-lock")] };
        // Its top at 656 lies below the page's height of 630, so the button hangs under the book.
        var delete = WordButton.Quiet("Title/Slot_Btn_Delete", UIRect.Box(page, 180, 656, 230, 72), letters: 22);
        var run = new SceneObject("Run")
        {
            Rect = UIRect.Fill(),
            Children =
            [
                new("Name") { Rect = Box(170, 412, 200, 52), Components = [name] },
                new("Weapon") { Rect = At(392, 440, 100, 52), Components = [weapon] },
                new("Place") { Rect = Box(170, 466, 270, 32), Components = [info] },
            ],
        };
        // Covers the same area as the name and place of a run, so only one of the two may be
        // active.
        var noRun = new SceneObject("No run")
        {
            Rect = Box(164, 414, 272, 88),
            Components = [new Label { Term = "Title/Slot_NoRun", Style = TextStyles.OnPaper with { IsBold = true } }],
        };
        // Everything that a used book shows, switched on and off as one. The three shares at the
        // bottom stand 92 apart and show the total, the wards and the relics.
        var used = new SceneObject("In use")
        {
            Rect = UIRect.Fill(),
            Children =
            [
                new("Moon") { Rect = UIRect.Fill(), Components = [new Image("hud-slot/moon")] },
                unknown,
                new("Window")
                {
                    Rect = Box(150, 90, 284, 288),
                    Components = [new Mask()],
                    Children = [new("Pupil") { Rect = new(), LocalScale = new(2.156f), Components = [pupil, animator] }],
                },
                new("Cover") { Rect = UIRect.Fill(), Components = [new Image("hud-slot/cover")] },
                new("Spine")
                {
                    Rect = At(90, 310, SpineLength, 44),
                    LocalRotation = 90,
                    Components = [new Image("hud-slider")],
                    Children = [new("Found") { Rect = UIRect.Fill(), Components = [fill], Children = [star] }],
                },
                new("Mark") { Rect = At(424, 74, 70), Components = [mark] },
                run,
                noRun,
                Share("hud-codex", 170, total), Share("ward-common", 262, wards, sign: "sym-10000"), Share("map-treasure", 354, relics),
            ],
        };
        // The counterpart of the used look; its texts are fixed, so nothing in it is handed to the
        // button but the panel itself.
        var empty = new SceneObject("Empty")
        {
            Rect = UIRect.Fill(),
            Children =
            [
                new("Cover") { Rect = UIRect.Fill(), Components = [new Image("hud-slot-empty")] },
                new("Brush") { Rect = At(292, 250, 150), Components = [new Image("hud-cursor")] },
                new("Word")
                {
                    Rect = At(297, 480, 270, 90),
                    Components = [new Label { Term = "Title/Slot_Empty", Style = TextStyles.CardName with { Size = 44, Color = Color.Hex("#6f6656") } }],
                },
            ],
        };
        var book = new SlotItemBtn
        {
            itemType = slot, slotItemDataPanel = used, slotItemEmptyPanel = empty, slotItemProgressImg = mark, slotItemProgressTxt = total, slotItemDeckProgressTxt = wards,
            slotItemRelicProgressTxt = relics, slotItemFillBgImg = fill, slotItemFillMarker = star,
            slotItemCharacterProfileImg = pupil, slotItemProfileAnimator = animator, slotItemLockImg = unknown,
            slotItemCharacterPanel = run, slotItemCharacterNoData = noRun, slotItemCharacterNameTxt = name,
            slotItemCharacterWeaponImg = weapon, slotItemCharacterInfoTxt = info, slotItemDeleteBtn = delete,
        };
        // Added only now because the condition needs the finished book. Each book has a delete
        // button with the same key, and the condition ties it to the book that holds the focus.
        delete.Object.Add(ShortcutIcon.Make(eControllerKey.NorthButton, eKeyboardKey.Del, new(-112, 30), () => UIFocusManager.Instance?.CurrentFocus == book));
        // Slots stand 560 apart and drop in one after another: slot 1 lies at 770 and waits 0.06
        // seconds. The slide belongs to this holder, and SlotItemBtn.Entrance looks for it on the
        // book's parent, so the book must stay its direct child.
        _ = new SceneObject("Slot " + (slot + 1))
        {
            Rect = UIRect.Box(210 + 560 * slot, 164, 428, 602),
            Components = [new SlideInUI { direction = SlideDirection.TopToBottom, slideDistance = 60, turn = -2, duration = 0.35f, delay = 0.06f * slot, easeType = Ease.OutBack }],
            Children =
            [
                new("Book")
                {
                    // The book fills its holder and rests at position zero. Its lift moves this
                    // rect while the entrance moves the holder, so the two do not disturb each
                    // other.
                    Rect = UIRect.Fill(),
                    Components = [book],
                    Children =
                    [
                        new("Drawing")
                        {
                            Rect = UIRect.Fill(-60, -14, -12, -14), // what the book covers of its drawing
                            Children =
                            [
                                used, empty,
                                new("Number")
                                {
                                    Rect = Box(150, 40, 80, 52),
                                    Components = [new Label((slot + 1).ToString()) { Style = TextStyles.Figure with { Size = 40 }, Align = TextAlign.Left }],
                                },
                                delete.Object,
                            ],
                        },
                    ],
                },
            ],
        };
        return book;
    }

    private static Label Text(TextStyle style) => new() { Style = style, Align = TextAlign.Left, Wraps = false };

    /// <summary>How much of something has been found.</summary>
    private static SceneObject Share(string icon, float left, Label figure, string? sign = null)
    {
        // The sign is laid on this picture through On, so both use the same one and the same rect.
        // The icon covers the first 36 of the box's 94, and the figure begins at 40.
        var picture = Assets.Picture(icon);
        return new(icon)
        {
            Rect = Box(left, 512, 94, 36),
            Children =
            [
                new("Icon") { Rect = UIRect.At(-29, 0, 36, 40), Components = [new Image(picture) { KeepsShape = true }] },
                new("Sign")
                {
                    Active = sign is not null,
                    Rect = UIRect.At(-29, 0, 36, 40),
                    Components = [new Image(sign is null ? null : Assets.Picture(sign).On(picture)) { KeepsShape = true }],
                },
                new("Share") { Rect = UIRect.Fill(40, 0, 0, 0), Components = [figure] },
            ],
        };
    }

    private static UIRect Box(float left, float top, float width, float height) => UIRect.Box(page, left, top, width, height);
    /// <summary>
    /// Takes the centre; without a height the shape is a square. At(292, 236, 110) becomes a box at
    /// 237, 181 with sides of 110.
    /// </summary>
    private static UIRect At(float x, float y, float width, float? height = null) => Box(x - width / 2, y - (height ?? width) / 2, width, height ?? width);
}
