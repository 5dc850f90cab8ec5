namespace Game;

/// <summary>Something that the shop offers.</summary>
/// <param name="item">The ward or the relic; none for the removal of a ward.</param>
/// <param name="originalPrice">Before all discounts and surcharges.</param>
/// <param name="isRare">It hangs where something rare always hangs.</param>
public sealed class ShopOffer(IItemData? item, int originalPrice, bool isRare = false)
{
    public IItemData? Item { get; } = item;
    public int OriginalPrice { get; } = originalPrice;
    public bool IsRare { get; } = isRare;

    /// <summary>What the player pays.</summary>
    public int Price { get; set; } = originalPrice;
    public bool IsHalfPrice { get; set; }

    /// <summary>What the player would pay if it were not at half price.</summary>
    public int FullPrice { get; set; } = originalPrice;
    public bool IsSold { get; set; }

    public ShopOfferKind Kind => Item switch { ScrollSO => ShopOfferKind.Ward, RelicSO => ShopOfferKind.Relic, _ => ShopOfferKind.Removal };
}

/// <summary>Saves know the kinds by their numbers.</summary>
public enum ShopOfferKind { Ward, Relic, Removal }
