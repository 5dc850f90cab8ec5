/*
 * Plays whole visits to the shop through PlayedShop, with clicks, keys and pad on a running game,
 * and then looks at the panel, the live run and the saved run. Tests that need particular wares
 * put slots into the run before the scene loads; the others take what the seed brings. The wares
 * hang only after UntilOpen, and Slots is gathered anew at each access, with the wards first, then
 * the relics, and the removal last. Disposing a shop asserts that the game met no faults.
 */
namespace Game.Tests;

public sealed class ShopTests
{
    /// <summary>
    /// Follows the game that is open now, so after a return to the shop it gives the new game and
    /// not the closed one.
    /// </summary>
    private static GameDataManager Manager => GameDataManager.instance;

    /// <summary>The mark lay on a card that was taken down.</summary>
    [Fact]
    public void NewGoodsKeepTheMark()
    {
        using var shop = PlayedShop.Enter().UntilOpen();
        shop.Game.Tap(Key.Right);
        var focus = UIFocusManager.Instance!;
        Assert.IsType<UIShopItemSlot>(focus.CurrentFocus);
        focus.RequestFocus(focus.CurrentFocus); // asks about the card once more
        // Exchanges the wares while the focus is on one of them, so the marked object itself may
        // go.
        shop.Game.Tap(Key.R);
        shop.Game.Run(2);
        Assert.True(Pointer.Selected is { ActiveInTree: true });
    }

    /// <summary>The signs of its keys are there from the beginning.</summary>
    [Fact]
    public void TheStripCanBeReadBeforeTheWaresHang()
    {
        // UntilOpen is left out on purpose: the keys have to work after the two frames that
        // PlayedShop runs.
        using var shop = PlayedShop.Enter();
        shop.Game.Tap(Key.E);
        shop.Game.Tap(Key.Right);
        var marked = UIFocusManager.Instance!.CurrentFocus;
        Assert.NotNull(marked);
        shop.UntilOpen();
        // The opening of the shop sets a focus of its own only if the player has none yet, so the
        // mark must still be on the same object.
        Assert.Same(marked, UIFocusManager.Instance.CurrentFocus);
    }

    [Fact]
    public void AShopHasWardsSomethingRareAndRelics()
    {
        // The wares are drawn at random, so the layout is checked for several seeds.
        for (var seed = 1; seed <= 5; seed++)
        {
            using var shop = PlayedShop.Enter(seed: seed);
            shop.UntilOpen();
            var (wards, relics) = (shop.Panel.WardSlots.Select(static slot => slot.Offer).ToList(), shop.Panel.RelicSlots.Select(static slot => slot.Offer).ToList());
            var own = Manager.Finds.OwnWards.Select(static ward => ward.ID).ToHashSet();
            // The first two wards come from outside the pupil's own, the third is one of them.
            Assert.Equal([false, false, true], wards.Take(3).Select(offer => own.Contains(offer.Item!.Id)));
            Assert.Equal((true, eObjectRarity.Rare), (wards[3].IsRare, wards[3].Item!.Rarity));
            // Exactly one of the three common places is at half price, and the rare one never
            // takes part.
            Assert.Single(wards.Take(3), static offer => offer.IsHalfPrice);
            Assert.False(wards[3].IsHalfPrice);
            Assert.All(relics, static offer => Assert.Equal(ShopOfferKind.Relic, offer.Kind));
            // No ware hangs twice. A slot without an item gives null, which counts as one value as
            // well.
            Assert.Equal(8, shop.Slots.Select(static slot => slot.Offer.Item?.Id).Distinct().Count());
        }
    }

    /// <summary>Halves are rounded to the even neighbour, and the watch comes last. Crossed out is what the same purse would pay without the slip.</summary>
    [Theory]
    [InlineData("HagglersCoin", 0, "36 33", 18, 16, 50)]
    [InlineData("HagglersCoin", 8, "43 40", 22, 19, 50)]
    [InlineData("", 0, "45 41", 22, 20, 50)]
    [InlineData("", 8, "54 49", 26, 24, 50)]
    [InlineData("UsurersHand", 0, "90 82", 45, 41, 100)]
    public void PricesFollowRelicsAndWatch(string relics, int watch, string crossedOut, params int[] prices)
    {
        // Slots that are already in the run hang as they are, and nothing is drawn beside them,
        // which leaves two wards and the removal.
        using var shop = PlayedShop.Enter(relics: relics, watch: watch, arrange: static game =>
            game.Saves.Run.shopScrollSlots = [.. new[] { 45, 41 }.Select((price, i) => new SaveShopSlotData(game.Finds.NeutralWards[i].ID, 0, price, false, isDiscounted: true, false, 0))]);
        shop.UntilOpen();
        // Without relics 45 / 2 is 22.5 and becomes 22; on watch 8 that is raised by a fifth to
        // 26.4, so 26. Raising first would give 54 / 2, which is 27. The last price is the
        // removal: 50 in each row but the one with UsurersHand, which doubles it, while neither
        // the watch nor HagglersCoin changes it.
        Assert.Equal(prices, shop.Slots.Select(static slot => slot.Offer.Price));
        // The crossed out price has the relic and the watch in it but not the half: 41 * 0.8 is
        // 32.8, shown as 33, and on watch 8 that makes 39.6, shown as 40.
        Assert.Equal(crossedOut, string.Join(' ', shop.Slots.Take(2).Select(static slot => slot.Price.Before.Text)));
    }

    [Fact]
    public void ADiscountIsGoodAtOnce()
    {
        using var shop = PlayedShop.Enter(arrange: static game =>
        {
            game.Saves.Run.shopScrollSlots = [new(game.Finds.NeutralWards[0].ID, 0, 45, false, false, false, 0)];
            game.Saves.Run.shopRelicSlots = [new(21052, 0, 155, false, false, false, 1)];
            // Two earlier removals raise the price of the next from 50 to 110.
            game.Saves.Run.removeUseCount = 2;
        });
        shop.UntilOpen();
        shop.Buy(shop.Slots[1]);
        // The relic just bought takes a fifth off the ward that already hangs: 45 * 0.8 is 36.
        Assert.Equal("36", shop.Slots[0].Price.Figure.Text);
        Assert.Equal("110", shop.Panel.RemovalSlot.Price.Figure.Text); // no ware: it grows with each removal alone
    }

    [Fact]
    public void NewGoodsCostMoreEachTimeInTheWholeRun()
    {
        // The folder outlives both games, so the second one finds what the first one saved.
        using var folder = new StoreFolder();
        using (var shop = PlayedShop.Enter(coins: 300, store: folder.Path))
        {
            shop.UntilOpen();
            // The prices are 50, 75 and 100, which takes 300 coins to 250, 175 and 75; the next
            // shop therefore asks 125.
            foreach (var left in new[] { 250, 175, 75 })
            {
                var (before, offered) = (shop.Wares, Manager.Satchel.OfferedRelics.Count);
                shop.Press(shop.Panel.RerollBtn);
                shop.Press(shop.Panel.RerollBtn); // one press, one price
                shop.Game.Run(2);
                // An exchange notes at least three more relics as offered, so those are used up
                // for the run even if nobody buys them.
                Assert.Equal((left, true), (Manager.Purse.Coins, Manager.Satchel.OfferedRelics.Count >= offered + 3));
                Assert.NotEqual(before, shop.Wares);
            }
            shop.Leave();
        }
        // The first game is closed by now, so the price can only come from the saved run.
        using var next = PlayedShop.Return(folder.Path);
        next.UntilOpen();
        Assert.Equal("125", next.Panel.RerollPrice.Figure.Text);
    }

    [Fact]
    public void NewGoodsCanBeBought()
    {
        using var shop = PlayedShop.Enter(coins: 5000);
        shop.UntilOpen();
        shop.Press(shop.Panel.RerollBtn);
        shop.Game.Run(2);
        // SkipLast leaves out the removal, which would open the choice of a ward instead of being
        // sold at a press.
        foreach (var slot in shop.Slots.SkipLast(1)) shop.Buy(slot);
        Assert.All(shop.Slots.SkipLast(1), static slot => Assert.True(slot.Offer.IsSold));
    }

    /// <summary>What has been taken down stays away for once.</summary>
    [Fact]
    public void NewGoodsAreNew()
    {
        for (var seed = 1; seed <= 3; seed++)
        {
            using var shop = PlayedShop.Enter(coins: 5000, seed: seed);
            shop.UntilOpen();
            // Eight exchanges cost 50 + 75 + ... + 225, that is 1100 coins, more than the 1000 a
            // shop is entered with by default.
            for (var exchange = 0; exchange < 8; exchange++)
            {
                var before = Hanging();
                shop.Press(shop.Panel.RerollBtn);
                shop.Game.Run(1);
                // Compares with the last wares only, so a ward may come back after one exchange
                // without it.
                Assert.Empty(Hanging().Intersect(before));
            }

            int[] Hanging() => [.. shop.Panel.WardSlots.Select(static slot => slot.Offer.Item!.Id)];
        }
    }

    /// <summary>What is sold stays so, and there are only so many relics.</summary>
    [Theory]
    [InlineData(false, true, true)]
    [InlineData(true, false, false)]
    [InlineData(true, true, true)]
    public void NobodyPaysForNewGoodsThatDoNotCome(bool isWardSold, bool hasRelics, bool isOpen)
    {
        using var shop = PlayedShop.Enter(arrange: game =>
        {
            // A sold ward is never replaced, so with isWardSold only the relic could still change,
            // and that needs something in the queue of relics.
            game.Saves.Run.shopScrollSlots = [new(game.Finds.NeutralWards[0].ID, 0, 45, isWardSold, false, false, 0)];
            game.Saves.Run.shopRelicSlots = [new(21052, 0, 155, false, false, false, 1)];
            game.Saves.Run.shopRelicQueue = hasRelics ? [21001] : [];
        });
        shop.UntilOpen();
        // Both are noted before the key is pressed: the sign of being sold out has to be there in
        // advance, not only after a vain attempt.
        var (wares, isClosed) = (shop.Wares, shop.Panel.RerollSold.Active);
        shop.Game.Tap(Key.R);
        shop.Game.Run(2);
        // The offer to exchange, the payment and the change of wares go together or not at all.
        // The last entry of Wares is the price of the exchange itself and is left out, for it is
        // no ware.
        Assert.Equal((isOpen, isOpen, isOpen), (!isClosed, Manager.Purse.Coins < 1000, !wares.SkipLast(1).SequenceEqual(shop.Wares.SkipLast(1))));
    }

    /// <summary>A sign beside a button promises that its key does something.</summary>
    [Fact]
    public void TheNextNewGoodsCanBeAskedForWhenTheLastOnesHang()
    {
        using var shop = PlayedShop.Enter(coins: 5000);
        shop.UntilOpen();
        var sign = shop.Panel.RerollBtn.Object.GetInChildren<ShortcutIcon>()!.iconImage.Object;
        shop.Game.Tap(Key.Down); // brings back the focus, and the signs
        Assert.True(sign.Active);
        shop.Game.Tap(Key.R);
        // The sign goes in the same moment as the key is taken, since another press would do
        // nothing until the new wares hang.
        Assert.False(sign.Active);
        shop.Game.Run(2);
        Assert.True(sign.Active);
    }

    /// <summary>What is sold stays, and so does its price.</summary>
    [Fact]
    public void WhoComesBackFindsTheSameWares()
    {
        using var folder = new StoreFolder();
        string[] wares;
        // The relic heals 15 on entering, from 20 to 35. A second greeting after the return would
        // show as 50.
        using (var shop = PlayedShop.Enter(relics: "InnkeepersToken", store: folder.Path, arrange: static game => game.Saves.Run.saveStats!.SetCurrentHp(20)))
        {
            shop.UntilOpen();
            shop.Press(shop.Panel.RerollBtn);
            shop.Game.Run(2);
            shop.Buy(shop.Slots[0]);
            shop.Remove();
            // Gives the removal time to finish, so that the list noted next holds its final state,
            // the sold ward and the price of the next exchange included.
            shop.Game.Run(4);
            wares = shop.Wares;
            // The game ends without leaving the shop, so the return depends on what was saved at
            // each deal.
            shop.Game.Kill();
        }
        using var again = PlayedShop.Return(folder.Path);
        again.UntilOpen();
        Assert.Equal(wares, again.Wares);
        Assert.Equal(35, Manager.Saves.Run.saveStats!.CurrentHp); // relics greet a shop once
    }

    /// <summary>Killed in any frame, the game has both the coins and the goods as they were, or as they are.</summary>
    [Theory]
    [InlineData("ward")]
    [InlineData("relic")]
    [InlineData("relic that gives wards")]
    [InlineData("removal")]
    [InlineData("new goods")]
    public void NothingIsPaidWithoutBeingHad(string deal)
    {
        using var shop = PlayedShop.Enter(arrange: game =>
        {
            if (deal == "relic that gives wards") game.Saves.Run.shopRelicSlots = [new(21073, 0, 190, false, false, false, (int)ShopOfferKind.Relic)];
        });
        shop.UntilOpen();
        // Holds each distinct state that a new start could find, beginning with the one before the
        // deal.
        HashSet<string> states = [State()];
        // For new goods the slot is only a filler, since the price is set to 50 below.
        var slot = deal switch { "ward" => shop.Slots[0], "removal" or "new goods" => shop.Panel.RemovalSlot, _ => shop.Panel.RelicSlots[0] };
        var price = deal == "new goods" ? 50 : slot.Offer.Price;
        if (deal == "new goods") shop.Press(shop.Panel.RerollBtn);
        else if (deal == "removal") shop.Remove();
        else shop.Press(slot.Price);
        // Four states would be four different saves seen by frame; exactly two are allowed, before
        // and after. Coins saved in one frame and goods in a later one would add a third.
        for (var frame = 0; frame < 240; frame++)
        {
            states.Add(State());
            shop.Game.RunFrames(1);
        }
        Assert.Equal(2, states.Count);
        Assert.Equal(1000 - price, shop.SavedRun.gold);

        string State()
        {
            var run = shop.SavedRun;
            // Joins all that a deal may touch: coins, wards, number of relics and the slots with
            // their sold marks.
            return $"{run.gold} {string.Join(' ', run.playerDecks)} {run.ownedRelicIDs.Count} {string.Join(' ', run.shopScrollSlots.Concat(run.shopRelicSlots))}";
        }
    }

    /// <summary>While a ward burns, nobody leaves, and nothing else is sold.</summary>
    [Fact]
    public void ARemovalIsPaidBeforeTheWardBurns()
    {
        using var shop = PlayedShop.Enter(coins: 130);
        shop.UntilOpen();
        var wards = Manager.Satchel.Wards.DeckList.Count;
        shop.Press(shop.Panel.RemovalSlot.Price);
        shop.Game.Run(1);
        shop.Press(shop.Panel.RemovalList.cancelBtn);
        shop.Game.Run(1);
        // Opening the list and cancelling it costs nothing and takes no ward.
        Assert.Equal((130, wards), (Manager.Purse.Coins, Manager.Satchel.Wards.DeckList.Count));

        shop.Remove();
        // Remove returns as the payment is made, so these keys fall into the time when the ward
        // burns. An exchange would cost 50 and the 80 coins left could pay it, so unchanged coins
        // show that the key was ignored.
        foreach (var key in new[] { Key.Backspace, Key.Backspace, Key.R, Key.R }) shop.Game.Tap(key);
        Assert.Equal((80, wards - 1, 1), (Manager.Purse.Coins, Manager.Satchel.Wards.DeckList.Count, Manager.Saves.Run.removeUseCount));
        shop.Game.Run(4);
        Assert.False(shop.IsLeft);
        shop.Buy(shop.Panel.RemovalSlot);
        Assert.False(shop.Panel.RemovalList.IsOpen); // one in each shop
        // The lock ends with the removal: leaving has to work again.
        shop.Leave();
    }

    /// <summary>A press lowers what hangs on a button, and the shake of a refusal began there: the price slipped a little farther down each time.</summary>
    [Fact]
    public void ThePriceOfNewGoodsKeepsItsPlace()
    {
        // 60 coins pay one exchange for 50; the next costs 75, so with 10 left each further press
        // is refused.
        using var shop = PlayedShop.Enter(coins: 60).UntilOpen();
        var (plate, sum) = (shop.Panel.RerollPrice.Object, shop.Panel.RerollPrice.Figure.Object.Parent!);
        // The places are noted before the first press, because a button that is pressed moves what
        // hangs on it.
        var places = (plate.LocalPosition, sum.LocalPosition);
        shop.Press(shop.Panel.RerollPrice);
        shop.Game.Run(2);
        // A slip adds up, so several refusals in a row make it plain.
        for (var time = 0; time < 3; time++)
        {
            shop.Press(shop.Panel.RerollBtn.Object.GetInChildren<Label>()!);
            shop.Game.Run(1);
            Assert.True(shop.Panel.Refusal.panel.Active);
            shop.Press(shop.Panel.Refusal.cancelBtn);
            shop.Game.Run(1);
        }
        Assert.Equal((10, places), (Manager.Purse.Coins, (plate.LocalPosition, sum.LocalPosition)));
    }

    [Fact]
    public void TheLastWardStays()
    {
        using var shop = PlayedShop.Enter(coins: 130, arrange: static game =>
        {
            // ToArray takes a copy first, since Remove changes the list that is being gone
            // through.
            foreach (var ward in game.Satchel.Wards.DeckList.Skip(1).ToArray()) game.Satchel.Remove(ward);
        });
        shop.UntilOpen().Buy(shop.Panel.RemovalSlot);
        // The 130 coins would pay for the removal, so the refusal can only be due to the single
        // ward.
        Assert.Equal((false, true, 130), (shop.Panel.RemovalList.IsOpen, shop.Panel.Refusal.panel.Active, Manager.Purse.Coins));
    }

    /// <summary>Otherwise keys and pad would lose what lies below.</summary>
    [Fact]
    public void NothingOpensOverTheChoiceOfAWard()
    {
        using var shop = PlayedShop.Enter();
        shop.UntilOpen();
        var strip = Scenes.FindFirst<BIP_RightManager>()!;
        // These buttons of the strip open screens of their own, which must stay shut while a ward
        // is being chosen.
        Button[] screens = [strip.Satchel.deckBtn, strip.Relics.relicBtn, strip.bip_MapBtn];
        shop.Press(shop.Panel.RemovalSlot.Price);
        shop.Game.Run(1);
        foreach (var button in screens) shop.Press(button);
        shop.Game.Run(1);
        Assert.True(shop.Panel.RemovalList.IsOpen);
        Assert.True(shop.Panel.RemovalList.IsOpen);
        shop.Game.Tap(Key.Right);
        // That Backspace closes the list shows that the keys still reach it and not a screen lying
        // above.
        shop.Game.Tap(Key.Backspace);
        Assert.False(shop.Panel.RemovalList.IsOpen);
        shop.Game.Run(1);
        // The buttons of the strip are locked only as long as the choice is open.
        Assert.All(screens, static button => Assert.True(button.CanInteract));
    }

    /// <summary>The last deal is a feat, and whoever is in a hurry leaves no faster.</summary>
    [Fact]
    public void WhoBuysEverythingLeavesOnce()
    {
        using var shop = PlayedShop.Enter(coins: 5000);
        var feats = new Feats();
        // Has to be in place before the first deal, or a feat could go elsewhere unnoticed.
        AchievementManager.Install(feats);
        shop.UntilOpen();
        // Goes from the relics back to the wards and skips the removal, which is done last.
        foreach (var slot in shop.Slots.Reverse().Skip(1))
        {
            shop.Buy(slot);
            // The result covers the shop, so it must be closed before the next slot can be
            // pressed.
            if (shop.Panel.ResultPanel.panelRoot.Active) // a relic has changed the satchel
            {
                shop.Game.Run(5);
                shop.Press(shop.Panel.ResultPanel.leaveBtn);
                shop.Game.Run(1);
            }
        }
        shop.Remove();
        shop.Game.Run(4);
        Assert.All(shop.Slots, static slot => Assert.True(slot.Sold.Active));

        var loads = 0;
        // Counts only from here on, so the loading of the shop itself is not included.
        Scenes.Loaded += _ => loads++;
        shop.Press(shop.Panel.LeaveBtn);
        // The keys come while the shop is already being left, and must not load the map a second
        // time.
        foreach (var key in new[] { Key.Backspace, Key.Backspace }) shop.Game.Tap(key);
        shop.Game.Run(3);
        // Leaving empties the saved slots, so the next shop draws wares of its own.
        Assert.Equal((1, true, 0), (loads, shop.IsLeft, shop.SavedRun.shopScrollSlots.Count));
        Assert.True(RecordText.Read<Map>(shop.Game.Session.Store.Text("Map_0")).preClearCheck);
        Assert.Equal([eAchievement.Stage_Cafeteria_5], feats.Unlocked);
        var events = XeltAnalyticsManager.instance.Events;
        // OrderBy keeps the order of equals, so this holds only if the events are already grouped:
        // wards, relics, removal. The relics were bought first, so the events do not follow the
        // order of the deals.
        Assert.Equal(events.OrderBy(static e => e.Name == "vq_RelicEvent" ? 1 : e.Parameters.Contains(("vq_itemEvent", "Remove")) ? 2 : 0), events);
        Assert.Equal(8, events.Count);
    }

    /// <summary>Whoever holds the key may touch the mouse.</summary>
    [Fact]
    public void AnUpgradeIsSeenNoLongerThanItsKeyIsHeld()
    {
        using var shop = PlayedShop.Enter(coins: 175);
        shop.UntilOpen();
        var card = shop.Slots[1].Object.GetInChildren<UIDeckItemSlot>()!;
        // The first key after the mouse only brings the focus back, so the loop below goes on
        // until it is on the second slot.
        shop.Game.Tap(Key.Right);
        while (UIFocusManager.Instance!.CurrentFocus != shop.Slots[1]) shop.Game.Tap(Key.Right);
        shop.Game.Input.Press(Key.Tab);
        shop.Game.RunFrames(2);
        Assert.True(card.IsPreviewingUpgrade);
        // Moving the pointer changes the device while Tab is still down; the release must end the
        // preview all the same, or the card would stay upgraded.
        shop.Game.Input.MovePointer(new(900, 500));
        shop.Game.RunFrames(2);
        shop.Game.Input.Release(Key.Tab);
        shop.Game.RunFrames(2);
        Assert.False(card.IsPreviewingUpgrade);
    }

    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void KeysAndPadBuyLookAndLeave(InputDevice device)
    {
        using var shop = PlayedShop.Enter(coins: 175);
        shop.UntilOpen();
        var card = shop.Slots[1].Object.GetInChildren<UIDeckItemSlot>()!;
        Tap(Key.Right, PadButton.Right); // the first one after the mouse only brings back the focus
        while (UIFocusManager.Instance!.CurrentFocus != shop.Slots[1]) Tap(Key.Right, PadButton.Right);
        // The check runs between press and release, for the preview lasts only while the key is
        // down.
        Tap(Key.Tab, PadButton.West, whileHeld: () => Assert.True(card.IsPreviewingUpgrade));
        Assert.False(card.IsPreviewingUpgrade);
        Tap(Key.Return, PadButton.South);
        shop.Game.Run(1);
        Assert.Equal((true, 175 - shop.Slots[1].Offer.Price), (shop.Slots[1].Offer.IsSold, Manager.Purse.Coins));
        Tap(Key.Tab, PadButton.West, whileHeld: () => Assert.False(card.IsPreviewingUpgrade)); // nobody asks about what is sold

        // What is too dear says so, and the press that ends this does nothing else.
        Manager.Saves.Run.gold = 49;
        // The first exchange costs 50, so 49 coins are one too few.
        Tap(Key.R, PadButton.North);
        shop.Game.Run(0.5f);
        Assert.True(shop.Panel.Refusal.panel.Active);
        Tap(Key.Backspace, PadButton.East);
        shop.Game.Run(1);
        // The same key that closes the refusal also leaves the shop, so one press must not do
        // both.
        Assert.Equal((false, false, 49), (shop.Panel.Refusal.panel.Active, shop.IsLeft, Manager.Purse.Coins));

        // From the strip the way back leads to the wares.
        Tap(Key.E, PadButton.RightShoulder);
        Tap(Key.Backspace, PadButton.East);
        shop.Game.Run(2);
        // The first Backspace only moves the focus from the strip to the wares; the next one,
        // pressed there, leaves.
        Assert.Equal((false, eUIFocusType.Main), (shop.IsLeft, UIFocusManager.Instance!.CurrentFocusType));
        Tap(Key.Backspace, PadButton.East);
        shop.Game.Run(2);
        Assert.True(shop.IsLeft);

        void Tap(Key key, PadButton button, Action? whileHeld = null)
        {
            if (device == InputDevice.Keyboard) shop.Game.Input.Press(key);
            else shop.Game.Input.Press(button);
            // Press and release each get frames of their own, so that the game sees the key go
            // down before it comes up.
            shop.Game.RunFrames(2);
            whileHeld?.Invoke();
            if (device == InputDevice.Keyboard) shop.Game.Input.Release(key);
            else shop.Game.Input.Release(button);
            shop.Game.RunFrames(2);
        }
    }
}
