namespace Game;

/// <summary>A place in the shop where something hangs: its card, its price, and what the keeper has stuck on it.</summary>
public sealed class UIShopItemSlot : FocusableBase
{
    private const float HoverTime = 0.3f, HoverScale = 1.1f, CardScale = 0.8f, PriceEdge = 20;

    private SceneObject? card;
    private bool isHovered;
    private Tween? growth;

    /// <summary>Card, price and slip, which come nearer together.</summary>
    public required CanvasGroup Box { get; init; }
    public required PricePlate Price { get; init; }
    public required SceneObject HalfPrice { get; init; }
    public required SceneObject Sold { get; init; }

    /// <summary>The dark behind what is sold.</summary>
    public required SceneObject Shade { get; init; }

    /// <summary>Shines behind something rare.</summary>
    public required SceneObject Light { get; init; }

    public ShopOffer Offer { get; private set; } = null!;

    /// <summary>The player looks at a ward here, and may want to see its upgrade.</summary>
    public bool IsWardLookedAt => isHovered && !Offer.IsSold && card.Alive()?.Get<UIDeckItemSlot>() is { CanPreview: true };

    /// <summary>Another card is being hung up: nobody can mean this one.</summary>
    public bool IsChanging { get; private set; }

    protected override DescriptionHandler? Tooltip => Offer.IsSold ? null : card.Alive()?.Get<DescriptionHandler>();

    /// <param name="middle">Where it hangs on the page, from the left.</param>
    /// <param name="top">And from above.</param>
    public static UIShopItemSlot Make(float middle, float top)
    {
        var size = CardScale * CardSheet.Page;
        var box = new CanvasGroup();
        var slot = new UIShopItemSlot
        {
            Box = box,
            Price = PricePlate.Make(UIRect.At(0, -size.Y / 2 - 4, 176, 76)),
            HalfPrice = Slip("CommonUI/Shop_HalfPrice", UIRect.At(98, 100, 148, 54), -10, 22),
            Sold = SoldSlip(UIRect.At(0, 10, 230, 92), 12, 44),
            Shade = new("Shade") { Active = false, Rect = UIRect.Fill(4), Components = [new Image("hud-card") { Color = Color.Hex("#3a3358") }] },
            Light = new("Light") { Rect = UIRect.At(0, 100, 420, 420), Components = [new Image("fx-halo") { Glows = true }] },
        };
        _ = new SceneObject("Offer")
        {
            Active = false,
            Rect = UIRect.Box(middle - size.X / 2, top, size.X, size.Y),
            Components = [slot],
            Children = [slot.Shade, new("Box") { Rect = UIRect.Fill(), Components = [box], Children = [slot.Light, new("Card") { Rect = UIRect.Fill() }, slot.Price.Object, slot.HalfPrice] }, slot.Sold],
        };
        return slot;
    }

    /// <summary>Is stamped on whatever the shop has no more of.</summary>
    public static SceneObject SoldSlip(UIRect place, float angle, float letters)
    {
        var slip = Slip("CommonUI/Shop_SoldOut", place, angle, letters);
        slip.Add(new Stamp());
        return slip;
    }

    public void Show(ShopOffer offer)
    {
        Offer = offer;
        if (card.Exists)
        {
            card.Active = false;
            card.Destroy();
        }
        card = CardOf(offer);
        card.LocalScale = new(CardScale);
        Box.Object.Children[1].Add(card);
        Light.Active = offer.IsRare;
        ShowState();
    }

    /// <summary>What has changed since: the price, the coins of the player, or that it is sold.</summary>
    public void ShowState()
    {
        HalfPrice.Active = Offer is { IsHalfPrice: true, IsSold: false };
        Price.Show(Offer.Price, Offer.IsHalfPrice ? Offer.FullPrice : 0);
        if (Offer.IsSold == Sold.Active) return;
        Sold.Active = Shade.Active = Offer.IsSold;
        Price.Object.Active = Box.CatchesPointer = !Offer.IsSold;
        Box.Alpha = Offer.IsSold ? 0.45f : 1;
        card.Alive()?.Get<UIDeckItemSlot>()?.SetUpgradePreviewAllowed(!Offer.IsSold);
        if (Offer.IsSold) Grow(1);
    }

    /// <summary>Takes the card down and hangs another one up.</summary>
    public Tween ChangeTo(ShopOffer offer)
    {
        IsChanging = true;
        return new Sequence(this).Append(Object.ScaleTo(0, 0.15f).Ease(Ease.InBack)).AppendCall(() => Show(offer))
            .Append(Object.ScaleTo(1, 0.25f).Ease(Ease.OutBack)).OnComplete(() => IsChanging = false);
    }

    /// <summary>What was bought flies to where it will live.</summary>
    public void SendTo(Vector2 home)
    {
        Object.SiblingIndex = int.MaxValue;
        var bought = Object.Add(CardOf(Offer));
        bought.LocalScale = new(CardScale);
        CardSheet.Fly(bought, home).OnComplete(() => bought.Destroy());
    }

    public override void OnClick() => Price.Button.Click();

    public override void OnFocusEnter()
    {
        Pointer.Raise(PointerAction.Enter, card!);
        base.OnFocusEnter();
    }

    public override void OnFocusExit()
    {
        if (card.Exists) LetGo(card);
        base.OnFocusExit();
    }

    protected override void OnPointerEnter(PointerEvent e)
    {
        isHovered = true;
        if (!Offer.IsSold) Grow(HoverScale);
    }

    protected override void OnPointerExit(PointerEvent e)
    {
        isHovered = false;
        Grow(1);
    }

    /// <summary>All of the removal can be pressed, because it only opens a choice. What is sold at once is sold by its price alone.</summary>
    protected override void OnPointerClick(PointerEvent e)
    {
        if (Offer.Kind == ShopOfferKind.Removal) OnClick();
    }

    private void Grow(float scale)
    {
        growth?.Kill();
        growth = Box.Object.ScaleTo(scale, HoverTime).Ease(Ease.OutBack);
    }

    private static SceneObject CardOf(ShopOffer offer)
    {
        var card = offer.Kind switch { ShopOfferKind.Ward => WardCard.Make(), ShopOfferKind.Relic => RelicCard.Make(), _ => RemovalCard() };
        if (offer.Item is ScrollSO ward) card.Get<UIDeckItemSlot>()!.Setup(new DeckData(ward, 0), DeckListMode.ViewOnly);
        if (offer.Item is RelicSO relic) card.Get<UIRelicItemSlot>()!.Setup(relic);
        if (card.Get<UIBaseItemSlot>() is not { } slot) return card;
        slot.Toggle.IsInteractable = false;
        var text = slot.descText.Object.Rect!; // the price covers the lower edge of the paper
        (text.AnchoredPosition, text.Size) = (text.AnchoredPosition + new Vector2(0, PriceEdge / 2), text.Size - new Vector2(0, PriceEdge));
        return card;
    }

    /// <summary>A ward that burns.</summary>
    private static SceneObject RemovalCard() => new("Removal")
    {
        Rect = new() { SizeBeyondAnchors = CardSheet.Page },
        Children =
        [
            CardSheet.Paper(), CardSheet.Light(),
            DrawnWard.Make("ward-basic", "sym-10000", UIRect.Box(CardSheet.Page, 75, -30, 170, 221), angle: 9),
            new("Flame") { Rect = CardSheet.At(196, 132, 96), Components = [new Image("status-strength") { KeepsShape = true }] },
            CardSheet.Name(new Label { Term = "CommonUI/Shop_Remove_Title", Style = TextStyles.CardName }),
            CardSheet.Text(new Label { Term = "CommonUI/Shop_Remove_Desc", Style = TextStyles.OnPaper }),
        ],
    };

    private static SceneObject Slip(string term, UIRect place, float angle, float letters) => new(term)
    {
        Active = false,
        Rect = place,
        LocalRotation = angle,
        Components = [new Image("hud-slip")],
        Children = [new("Words") { Rect = UIRect.Fill(letters / 3, 4, letters / 3, 10), Components = [new Label { Term = term, Style = TextStyles.Button with { Size = letters } }] }],
    };
}
