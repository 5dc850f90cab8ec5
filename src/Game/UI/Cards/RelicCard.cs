/*
 * Builds the scene object of a relic's card and wires a UIRelicItemSlot to its images, labels and
 * toggle. Make leaves the card without a relic, so Setup has to follow, as Shown does.
 */
namespace Game;

/// <summary>The template of a relic's card.</summary>
public static class RelicCard
{
    public static SceneObject Make()
    {
        // The frame starts fully transparent; the slot fades it to 1 when the card is chosen.
        var (relic, frame) = (new Image { KeepsShape = true }, new Image("hud-card-chosen") { Color = Color.White.WithAlpha(0) });
        var (name, text, handler) = (new Label { Style = TextStyles.CardName }, new Label { Style = TextStyles.OnPaper }, new DescriptionHandler());
        // The same seal goes to the toggle as its mark and into the children below.
        var seal = CardSheet.Seal();
        var card = new UIRelicItemSlot
        {
            iconImge = relic, nameText = name, descText = text, selectedOutlineImage = frame,
            Toggle = new() { OnMark = seal }, descHandler = handler,
        };
        return new("Relic card")
        {
            Rect = new() { SizeBeyondAnchors = CardSheet.Page },
            Components = [card, card.Toggle, handler],
            Children =
            [
                CardSheet.Paper(), CardSheet.Frame(frame), CardSheet.Light(),
                new("Relic") { Rect = CardSheet.At(160, 98, 156), Components = [relic] },
                CardSheet.Name(name), CardSheet.Text(text), seal,
            ],
        };
    }

    /// <summary>A card that is there to be seen, and does nothing else.</summary>
    public static SceneObject Shown(RelicSO relic)
    {
        var card = Make();
        var slot = card.Get<UIRelicItemSlot>()!;
        slot.Setup(relic);
        // The card then neither grows under the pointer nor can be chosen, while its explanation
        // stays in place.
        slot.Toggle.IsInteractable = false;
        return card;
    }
}
