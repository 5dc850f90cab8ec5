/*
 * Takes a snapshot of the pupil's HP, coins, relics and wards, and later compares it with the
 * present to draw what is different. Now must be called before the answer takes effect. HaveGrown
 * and Changes each take a fresh snapshot when asked, so they tell what is so at that moment. The
 * spreads make new lists, so what the satchel gains later does not slip into an older snapshot.
 */
namespace Game;

/// <summary>What the pupil had before an answer.</summary>
public sealed record Belongings(int Hp, int MaxHp, int Coins, IReadOnlyList<RelicSO> Relics, IReadOnlyList<DeckData> Wards)
{
    private const float Height = 96;

    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>Something has come since then.</summary>
    public bool HaveGrown => Now() is var now && (now.Hp > Hp || now.Coins > Coins || now.Relics.Count > Relics.Count);

    public static Belongings Now()
    {
        var hp = Game.Saves.Run.saveStats!;
        // The save keeps lent relics by id, so each is looked up in the catalogue, and OfType
        // drops an id that gives null.
        return new(
            hp.CurrentHp, hp.MaxHp, Game.Purse.Coins,
            [.. Game.Satchel.Relics, .. Game.Saves.Run.mysteryRelicList.Select(static lent => Game.Catalogue.FindLentRelic(lent.id)).OfType<RelicSO>()],
            [.. Game.Satchel.Wards.DeckList]);
    }

    /// <summary>What has come and gone since then, each thing with its picture. Relics and wards also tell what they do.</summary>
    public SceneObject[] Changes()
    {
        var now = Now();
        List<SceneObject> changes = [];
        // A changed max HP takes the place of the plain HP difference, and the colour follows the
        // max: from 50/80 to 60/70 reads "60/70" in red, though HP rose.
        if (now.MaxHp != MaxHp) changes.Add(Change("hud-heart", $"{now.Hp}/{now.MaxHp}", now.MaxHp > MaxHp));
        else if (now.Hp != Hp) changes.Add(Change("hud-heart", $"{now.Hp - Hp:+0;-0}", now.Hp > Hp));
        if (now.Coins != Coins) changes.Add(Change("hud-coin", $"{now.Coins - Coins:+0;-0}", now.Coins > Coins));
        // Except keeps what is there now and was not before, so only new relics and wards get a
        // picture.
        return [.. changes, .. now.Relics.Except(Relics).Select(static relic => DrawnRelic.Make(relic, Height)), .. now.Wards.Except(Wards).Select(Picture)];
    }

    private static SceneObject Change(string picture, string number, bool isMore) => new(number)
    {
        Rect = new() { SizeBeyondAnchors = new(230, Height) },
        Children =
        [
            new("Picture") { Rect = new() { Anchor = Anchors.Left, Pivot = Anchors.Left, SizeBeyondAnchors = new(74) }, Components = [new Image(picture) { KeepsShape = true }] },
            new("Number")
            {
                Rect = UIRect.Fill(86, 0, 0, 0),
                Components = [new Label(number) { Style = TextStyles.CardName with { Size = 48, Color = isMore ? TextStyles.Jade : TextStyles.Red }, Align = TextAlign.Left }],
            },
        ],
    };

    private static SceneObject Picture(DeckData ward)
    {
        var item = CharacterDeckItem.Make(new() { SizeBeyondAnchors = new(0.77f * Height, Height) }, isInScene: false);
        item.Setup(ward.SO, count: 1, ward.UpgradeLevel);
        item.deckCountTxt.Object.Active = false;
        return item.Object;
    }
}
