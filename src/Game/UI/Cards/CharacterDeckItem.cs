namespace Game;

/// <summary>A ward of a satchel, and how often it is in there.</summary>
public sealed class CharacterDeckItem : Component
{
    public required Image deckBgImage { get; init; }
    public required Image deckIconImage { get; init; }
    public required Label deckCountTxt { get; init; }
    public required DescriptionHandler descHandler { get; init; }

    /// <param name="isInScene">Keys and pad find it among the first things of the scene.</param>
    public static CharacterDeckItem Make(UIRect place, bool isInScene = true)
    {
        var (ground, sign, count, handler) = (new Image(), new Image(), new Label { Style = TextStyles.Figure with { Size = 40 }, Wraps = false }, new DescriptionHandler());
        var item = new CharacterDeckItem { deckBgImage = ground, deckIconImage = sign, deckCountTxt = count, descHandler = handler };
        _ = new SceneObject("Ward")
        {
            Rect = place,
            Components = [item, ground, handler, new FocusableDescription { isInScene = isInScene }, new UIButtonAnimation()],
            Children =
            [
                new("Sign") { Rect = UIRect.Fill(), Components = [sign] },
                new("Count") { Rect = UIRect.At(0, -69, 80, 40), Components = [count] },
            ],
        };
        return item;
    }

    /// <param name="ward">None for a place that stays free.</param>
    public void Setup(SpawnableSO? ward, int count, int upgradeLevel = 0)
    {
        Object.Active = ward is not null;
        if (ward is not ScrollSO { VisualSO: { } look } scroll) return;
        look.Show(scroll, upgradeLevel > 0, deckBgImage, deckIconImage);
        deckCountTxt.Text = "×" + count;
        descHandler.Explain(() => [new(ward.NameAt(upgradeLevel), ward.GetStaticEffectDesc(upgradeLevel))]);
    }
}
