/*
 * Make builds the row around the slot and returns the slot, through which a caller reaches the
 * row's object, its ward and its toggle. On creation the slot fills in name, pictures and text and
 * begins to listen to the toggle. From then on each change of the toggle swaps the text between
 * the ward's level and the next one. The ward's data is only read.
 */
namespace Playtest;

/// <summary>A ward in a row of its own. Chosen, it tells what an upgrade would make of it.</summary>
internal sealed class DeckSlot : Component
{
    public static readonly Vector2 Size = new(960, 190);

    private readonly Image deckBgImg = new(), deckLineImg = new(), deckIcon = new();
    private readonly Label deckName = new() { Style = TextStyles.CardName with { Size = 32 }, Align = TextAlign.Left };
    private readonly Label deckDesc = new() { Style = TextStyles.OnPaper, Align = TextAlign.Left };

    public required DeckData DeckData { get; init; }
    public Toggle Toggle { get; } = new();

    public static DeckSlot Make(DeckData ward)
    {
        var slot = new DeckSlot { DeckData = ward };
        // Hidden until the toggle uses it as its mark; the negative margin lets it stand out 12
        // around the row.
        var outline = new SceneObject("Outline") { Active = false, Rect = UIRect.Fill(-12), Components = [new Image("hud-card-chosen")] };
        slot.Toggle.OnMark = outline;
        // The object need not be kept here, since the slot is one of its components and leads back
        // to it.
        _ = new SceneObject("Ward")
        {
            Rect = new() { SizeBeyondAnchors = Size },
            Components = [new Image("hud-panel-paper"), slot.Toggle, slot],
            Children =
            [
                outline,
                Picture("Ward", slot.deckBgImg), Picture("Line", slot.deckLineImg), Picture("Sign", slot.deckIcon),
                new("Name") { Rect = UIRect.Fill(190, 24, 40, 120), Components = [slot.deckName] },
                new("Text") { Rect = UIRect.Fill(190, 70, 40, 24), Components = [slot.deckDesc] },
            ],
        };
        return slot;

        static SceneObject Picture(string name, Image image) =>
            new(name) { Rect = new() { Anchor = Anchors.Left, AnchoredPosition = new(105, 0), SizeBeyondAnchors = new(131, 170) }, Components = [image] };
    }

    /// <summary>Locks a row that is not chosen, or opens it again.</summary>
    public void ToggleInteractive(bool isFull)
    {
        // A chosen row is left alone even when the choice is full; otherwise the player could not
        // take it back to choose another.
        if (!Toggle.IsOn) Toggle.IsInteractable = !isFull;
    }

    protected override void OnCreate()
    {
        Toggle.Changed += OnClickToggleEvent;
        deckName.Term = DeckData.SO.NameTerm;
        // The row is for scrolls only: data of another kind makes this cast throw. A scroll
        // without a VisualSO keeps its images empty.
        var ward = (ScrollSO)DeckData.SO;
        ward.VisualSO?.Show(ward, DeckData.IsUpgraded, deckBgImg, deckIcon, deckLineImg);
        EffectDescByLevel(DeckData.UpgradeLevel);
    }

    private void EffectDescByLevel(int level) => deckDesc.Text = CardText.Of(DeckData.SO.GetStaticEffectDesc(level));

    private void OnClickToggleEvent(bool isOn)
    {
        // Only the text runs ahead: a ward at level 0 reads as level 1 while chosen, and as level
        // 0 again afterwards.
        EffectDescByLevel(DeckData.UpgradeLevel + (isOn ? 1 : 0));
        Object.ScaleTo(isOn ? 1.03f : 1, 0.2f).Ease(Ease.OutBack);
    }
}
