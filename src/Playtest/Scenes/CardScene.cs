/*
 * Shows ward cards in a grid of four columns, each in a different state, with a button that opens
 * a confirmation over them. Every card is wrapped in an object whose Beginning sets up the slot
 * when the scene starts, so the flags passed to Card take effect only then. The question is listed
 * last among the children, after the cards and the button.
 */
namespace Playtest;

/// <summary>The card of a ward in all its states, and a question over them.</summary>
internal static class CardScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var question = UIConfirmPopup.Make();
        var ask = WordButton.Quiet("CommonUI/RemovePanel_Select_Btn_Remove", UIRect.Box(1600, 940, 280, 100));
        ask.Clicked = () => question.Open(Texts["CommonUI/RemovePanel_Content_Remove"], null);
        yield return new("Camera") { Components = [new Camera { Background = Color.Hex("#33506b") }] };
        yield return new("Cards")
        {
            Rect = new(),
            Components = [new Canvas(CanvasKind.Camera)],
            Children =
            [
                Card(0, "InkDart"),
                Card(1, "StackedLeaves"),
                Card(2, "StackedLeaves", level: 1),
                Card(3, "LowTide", level: 1, isChosen: true),
                Card(4, "BlottedPage"),
                Card(5, "PaperScreen", isShut: true),
                Card(6, "ForkedFeather", showsUpgrade: true),
                Card(7, "StackedLeaves", hasJustChanged: true),
                ask.Object,
                question.Object,
            ],
        };
    }

    private static SceneObject Card(int place, string ward, int level = 0, bool isChosen = false, bool isShut = false, bool showsUpgrade = false, bool hasJustChanged = false)
    {
        // First throws if the catalogue has no ward with this code name, so a renamed ward stops
        // the scene from being built.
        var data = new DeckData(GameDataManager.instance.Catalogue.Wards.First(w => w.CodeName == ward), level);
        var card = WardCard.Make();
        var slot = card.Get<UIDeckItemSlot>()!;
        // Place 6 is column 2 of row 1: x = -720 + 800 = 80 and y = 240 - 500 = -260.
        return new(ward)
        {
            Rect = new() { AnchoredPosition = new Vector2(-720 + 400 * (place % 4), 240 - 500 * (place / 4)) },
            Components = [new Beginning(() =>
            {
                // Setup comes first, as the steps below change the slot it has filled.
                slot.Setup(data, DeckListMode.Select);
                slot.Toggle.IsOn = isChosen;
                slot.SetInteractable(!isShut);
                if (showsUpgrade) slot.PreviewChange();
                if (!hasJustChanged) return;
                // The slot was set up with the old level, and the data goes up one level before
                // the result and the particles are shown.
                data.Upgrade();
                slot.ShowFinalUpgradeResultText();
                slot.PlayUpgradeParticle();
            })],
            Children = [card],
        };
    }
}
