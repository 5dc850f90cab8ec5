namespace Playtest;

/// <summary>What a player wants in the satchel who builds one hand.</summary>
internal sealed class Taste(Hand hand, Skill skill, Random chance)
{
    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>What a usual ward of the satchel is worth.</summary>
    private float Usual => Game.Satchel.Wards.DeckList.Average(Of);

    /// <summary>The best of them.</summary>
    public DeckData? Choose(IReadOnlyList<DeckData> offers) => offers.MaxBy(Of);

    /// <summary>The rarest relic; among equals chance decides.</summary>
    public RelicSO? Choose(IReadOnlyList<RelicSO> offers) => offers.MaxBy(relic => (relic.Rarity, chance.Next()));

    public float Of(DeckData ward) => Of((ScrollSO)ward.SO, ward.UpgradeLevel);

    /// <summary>Who doesn't know the game takes the rarest.</summary>
    public float Of(ScrollSO ward, int level = 0) => skill.KnowsGame ? Experience.Of(hand, ward, level) : (int)ward.Rarity + chance.NextSingle();

    /// <summary>What an upgrade would add.</summary>
    public float GainOf(DeckData ward) => Of((ScrollSO)ward.SO, ward.UpgradeLevel + 1) - Of(ward);

    /// <summary>Buys what is worth most for its price, as long as there is anything.</summary>
    public void Buy(ShopWares wares)
    {
        while (wares.Wards.Concat(wares.Relics).Append(wares.Removal).Where(offer => !offer.IsSold && offer.Price <= Game.Purse.Coins && GainOf(offer) > 0).MaxBy(offer => GainOf(offer) / offer.Price) is { } best)
        {
            if (best.Kind != ShopOfferKind.Removal)
            {
                wares.Buy(best);
                continue;
            }
            var worst = Game.Satchel.Wards.GetRemovableScrollDecks().MinBy(Of)!;
            Game.Satchel.Remove(worst);
            wares.PayRemoval(worst);
        }
    }

    private float GainOf(ShopOffer offer) => offer.Item switch
    {
        ScrollSO ward => Of(ward) - Usual,
        RelicSO relic => 4 + 3 * (relic.Rarity - eObjectRarity.Common),
        _ => Game.Satchel.Wards.GetRemovableScrollDecks() is { Count: > 0 } wards ? Usual - wards.Min(Of) : 0,
    };
}
