/*
 * Builds the shop's object tree and hands its pieces to UISchoolShopPanel, which gets the slots,
 * buttons, popups and keeper as ready objects. The parts that several others need, such as the
 * relic manager, the banner and the layer of wares, are made first and shared. Tag makes the two
 * edge buttons, which the panel and the input handler both receive.
 */
namespace Game;

/// <summary>The scene of every shop: a cart that stands by the road at night, whoever passes.</summary>
public static class SchoolShopScene
{
    public const string Name = "05_SchoolShop";

    public static IEnumerable<SceneObject> Build()
    {
        var (flashes, banner, wares) = (new UIRelicEffectVisualUtil(), Banners.Turn(), new SceneObject("Wares") { Rect = UIRect.Fill() });
        // The wares are also his Air: the coins he catches become children of that layer.
        var keeper = new ShopKeeper { Animator = new(), Air = wares };
        var relics = new RelicManager { visualUtil = flashes };
        banner.BattleTurnTxt.Term = "CommonUI/TurnPanel_Title_Shop";
        var info = UIBattleInfoPanel.Make(relics);
        var (reroll, leave) = (Tag("CommonUI/Shop_Btn_Reroll", 948, 310, isRight: true), Tag("CommonUI/Btn_Leave", 998, 250, isRight: false));
        leave.Object.Add(ShortcutIcon.Make(eControllerKey.EastButton, eKeyboardKey.Backspace, new(140, 44)));
        var (price, sold) = (PricePlate.Make(UIRect.At(-20, -62, 176, 76)), UIShopItemSlot.SoldSlip(UIRect.At(-20, -58, 208, 68), -5, 26));
        reroll.Object.Add(price.Object);
        reroll.Object.Add(sold);
        reroll.Object.Add(new HoverEffectButton { isHeard = true });

        // Column centres, 316 apart. The upper row uses all four, for three wards and the rare
        // thing; the lower row has relics in the first three and the removal of a ward in the
        // last.
        float[] places = [486, 802, 1118, 1434];
        var shop = new UISchoolShopPanel
        {
            Relics = relics,
            Banner = banner,
            InfoPanel = info,
            WardSlots = [.. places.Select(static x => UIShopItemSlot.Make(x, 150))],
            RelicSlots = [.. places[..3].Select(static x => UIShopItemSlot.Make(x, 592))],
            RemovalSlot = UIShopItemSlot.Make(places[3], 592),
            RerollBtn = reroll,
            RerollPrice = price,
            RerollSold = sold,
            LeaveBtn = leave,
            RemovalList = WardList.Make(),
            ResultPanel = SatchelResult.Make(),
            Refusal = UIConfirmPopup.MakeNotice("hud-coin"),
            Keeper = keeper,
            UpgradeHint = DescriptionManager.UpgradeHint(UIRect.At(0, -498, 440, 60)),
        };
        foreach (var slot in shop.Slots) wares.Add(slot.Object);
        // This waits until the panel exists, since the condition asks it whether an exchange is
        // running.
        reroll.Object.Add(ShortcutIcon.Make(eControllerKey.NorthButton, eKeyboardKey.R, new(-170, 44), () => UIFocusManager.IsHeard && !shop.IsExchanging));

        var place = Landscape.Make("bg-shop-far", "bg-shop-mid", "bg-shop-near");
        // ShopKeeper measures the window through his parent's parent, and takes the scale from his
        // parent. He therefore has to hang directly in a layer of the landscape.
        place.Children[0].Add(new SceneObject("Keeper")
        {
            Rect = UIRect.Box(1752, 974, 0, 0),
            LocalScale = new(1.32f),
            Components = [new FigureSprite("keeper-merchant"), keeper.Animator, keeper],
        });
        // Counted from zero, so two siblings stay behind him. Another number of things in this
        // layer may need another index.
        keeper.Object.SiblingIndex = 2; // behind his counter
        return
        [
            new("Camera") { Components = [new Camera()] },
            UIFocusManager.Make(eSceneType.SchoolShop, new SchoolShopUIFocusInputHandler { rerollBtn = reroll, leaveBtn = leave }),
            place,
            info.Object,
            new("Shop")
            {
                Rect = UIRect.Fill(),
                Components = [new Canvas(CanvasKind.Camera), flashes, relics, shop],
                Children = [reroll.Object, leave.Object, wares, shop.UpgradeHint, shop.RemovalList.Object, shop.ResultPanel.Object, shop.Refusal.Object, banner.Object],
            },
        ];
    }

    /// <summary>A way out or on, at the edge of the screen. It comes with the wares.</summary>
    private static Button Tag(string term, float middle, float width, bool isRight)
    {
        var tag = WordButton.Edge(term, middle, width, isRight);
        // Tag leaves the button hidden, so whoever holds it must switch it on.
        tag.Object.Active = false;
        tag.Object.Add(new FocusableButton());
        // Each tag comes in from its own edge, and is in place 0.65 seconds after the slide
        // begins: 0.15 of delay and 0.5 of movement.
        tag.Object.Add(new SlideInUI
        {
            direction = isRight ? SlideDirection.RightToLeft : SlideDirection.LeftToRight, slideDistance = 300,
            duration = 0.5f, delay = 0.15f, easeType = Ease.OutBack,
        });
        return tag;
    }
}
