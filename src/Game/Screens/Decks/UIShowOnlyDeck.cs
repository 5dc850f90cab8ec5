/*
 * Keeps the ward count in the strip up to date and opens a view-only list of wards when its button
 * is clicked.
 */
namespace Game;

/// <summary>The satchel in the strip: tells how many wards the player owns, and shows them at a click.</summary>
public sealed class UIShowOnlyDeck : Component
{
    private UIDeckListPanel? uiDeckListPanel;
    private Tween? punch;

    public required Button deckBtn { get; init; }
    public required Label deckCountTxt { get; init; }

    public void ToggleDeckPanel()
    {
        if (!BIP_RightManager.MakeRoomFor(uiDeckListPanel)) return;
        // Made at the first click and used again after that; if it is no longer alive, a new one
        // is laid.
        uiDeckListPanel = uiDeckListPanel.Alive() ?? CardListPanel.Lay(WardList.Make());
        uiDeckListPanel.OpenPanelSingle(GameDataManager.instance.Satchel.Wards.GetScrollDecks(), DeckListMode.ViewOnly, "CommonUI/DeckListPanel_Btn_Close", onConfirm: null);
        AudioController.PlayUISound(AudioController.Sounds.deckBag);
    }

    protected override void OnCreate() => deckBtn.Clicked += ToggleDeckPanel;

    protected override void OnEnable()
    {
        InfoUIEventDispatcher.OnWardsChanged += CountAgain;
        // Changes are not heard while this is disabled, so the number is read afresh, without a
        // punch.
        Count();
    }

    protected override void OnDisable() => InfoUIEventDispatcher.OnWardsChanged -= CountAgain;

    private void CountAgain()
    {
        Count();
        punch?.Kill();
        // A change during the last punch would otherwise start the new one from a label still out
        // of size.
        deckCountTxt.Object.LocalScale = Vector2.One;
        punch = deckCountTxt.Object.PunchScale(new(0.5f), 0.4f);
    }

    private void Count() => deckCountTxt.Text = GameDataManager.instance.Satchel.Wards.DeckList.Count.ToString();
}
