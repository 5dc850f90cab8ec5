namespace Game;

/// <summary>Gives wards and sharpens others, once, when the player gets it. Whoever hands it out also shows what has changed.</summary>
public sealed class GainAndUpgradeScrollsEffect : BaseRelicEffect
{
    public int scrollsToGain { get; init; } = 3;
    public int scrollsToUpgrade { get; init; } = 5;

    public override RelicEffectUsageScope UsageScope => RelicEffectUsageScope.AcquireOnly;

    /// <summary>The wards that are new, and then those that only have become better.</summary>
    public static List<DeckData> Unfold(RelicSO relic)
    {
        var (satchel, pool) = (GameDataManager.instance.Satchel, GameDataManager.instance.Finds.Wards);
        List<DeckData> changed = [];
        foreach (var gift in relic.Effect.Parts.OfType<GainAndUpgradeScrollsEffect>())
        {
            for (var i = 0; i < gift.scrollsToGain && pool.Count > 0; i++) changed.Add(satchel.Add(Rng.Pick(pool)));
            var upgraded = Rng.InRandomOrder(satchel.Wards.GetUpgradeableDecks()).Take(gift.scrollsToUpgrade).ToList();
            foreach (var ward in upgraded) ward.Upgrade();
            changed.AddRange([.. upgraded.Except(changed)]);
        }
        satchel.Note();
        return changed;
    }
}
