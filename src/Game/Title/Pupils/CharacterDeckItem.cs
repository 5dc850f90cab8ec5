/*
 * Shows one kind of ward as a card with its ground, its sign and its count. Make builds an empty
 * card whose component holds the same images, label and handler that hang in the scene, so Setup
 * can fill them later and may be called again for another ward.
 */
namespace Game;

/// <summary>A ward of the satchel with which a pupil sets out, and how often it is in there.</summary>
public sealed class CharacterDeckItem : Component
{
    public required Image deckBgImage { get; init; }
    public required Image deckIconImage { get; init; }
    public required Label deckCountTxt { get; init; }
    public required DescriptionHandler descHandler { get; init; }

    public static SceneObject Make()
    {
        var (ground, sign, count, handler) = (new Image(), new Image(), new Label { Style = TextStyles.Figure with { Size = 30 }, Wraps = false }, new DescriptionHandler());
        return new("Ward")
        {
            Rect = new() { SizeBeyondAnchors = new(124, 161) },
            Components =
            [
                new CharacterDeckItem { deckBgImage = ground, deckIconImage = sign, deckCountTxt = count, descHandler = handler },
                ground, handler, new FocusableDescription { descHandler = handler }, new UIButtonAnimation(),
            ],
            Children =
            [
                new("Sign") { Rect = UIRect.Fill(), Components = [sign] },
                new("Count") { Rect = UIRect.At(44, -58, 60, 40), Components = [count] },
            ],
        };
    }

    public void Setup(SpawnableSO ward, int count)
    {
        // Only a scroll with a ground picture can be shown. Anything else leaves the card as it
        // was, with whatever an earlier Setup put there.
        if (ward is not ScrollSO { VisualSO.BgSprite: { } ground }) return;
        deckBgImage.Picture = ground;
        deckIconImage.Picture = ward.SpawnSprite!.On(ground);
        deckCountTxt.Text = "×" + count;
        // Handed over as a function, so name and description are looked up when it is called, not
        // when the card is filled.
        descHandler.Explain(() => [new(Texts[$"DeckName/Name_{ward.ID}"], ward.Description)]);
    }
}
