/*
 * Fills a card with one relic's picture, name and text, and writes both texts anew at each
 * language change while enabled.
 */
namespace Game;

/// <summary>The card of a relic.</summary>
public sealed class UIRelicItemSlot : UIBaseItemSlot
{
    /// <summary>
    /// Null until Setup, so Setup has to run before Write can be called.
    /// </summary>
    private RelicSO relic = null!;

    public void Setup(RelicSO relic)
    {
        this.relic = relic;
        iconImge.Picture = relic.SpawnSprite;
        Write();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Texts.LanguageChanged += Write;
        // The text is read when the popup opens, so it is in the present language.
        descHandler.SetDescAction(() => GameDataManager.instance.DescManager.OpenAdditionalDescriptionPopup(
            descHandler, Object, descText.Text, showUpgradePreview: false, isRevertMode: false));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Texts.LanguageChanged -= Write;
    }

    private void Write()
    {
        nameText.Term = relic.NameTerm;
        descText.Text = CardText.Of(relic.GetFormattedDescription());
    }
}
