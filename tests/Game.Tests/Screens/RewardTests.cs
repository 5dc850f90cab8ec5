/*
 * Plays the rewards of a won battle through their screen, from the opening with the gold through
 * the wards and relics to the map. Win returns a battle whose only foe has just fallen; a test
 * then presses through the opening, by itself or with LookAtOffers, and works on the Choice panel,
 * which shows one offer after another. Arrival in the map scene marks the end, and only then is
 * the progress expected in the store. Count watches a holder from within the battle while the
 * screen is being played.
 */
namespace Game.Tests;

public sealed class RewardTests
{
    private static GameDataManager Manager => GameDataManager.instance;

    /// <summary>Only what was taken is more than before; the run, the slot and the map are saved with it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void ATakenWardIsInTheSatchel(int card)
    {
        using var battle = Win(NodeType.Enemy);
        var (game, rewards) = (battle.Game, battle.Battle.RewardUI!);
        // Taken before anything is chosen, to tell the old wards from the new one in the saved
        // run.
        var satchel = Manager.Satchel.Wards.DeckList.Select(static ward => ward.InstanceId).ToList();
        Assert.True(game.RunUntil(() => rewards.Opening.Press.Button.Object.ActiveInTree));
        Assert.Equal(($"+{rewards.brpGoldVal}", false), (rewards.Opening.brpGoldTxt.Text, rewards.Opening.brpOpenRelicItem.Active));
        game.Click(new(0, -1));
        Assert.True(game.RunUntil(() => Array.Exists(game.Session.Audio.Sources.ToArray(), static source => source.Clip?.Name == "getGold"), limit: 1));
        // The cards come one by one, so the third has to accept input before any is clicked.
        Assert.True(game.RunUntil(() => Offers().Count == 3 && Offers()[2].Box.IsInteractable));
        Assert.False(rewards.Choice.GetBtn.CanInteract);
        // What the cards hold is copied into a list now, because the cards are not there any more
        // when the saved run is compared.
        var offered = Offers().ConvertAll(static offer => ((UIDeckItemSlot)offer.Slot).GetDeckData());
        Assert.Equal(3, offered.Select(static ward => ward.SO.ID).Distinct().Count());
        // A negative card stands for leaving all three.
        if (card >= 0)
        {
            // The first card is chosen before the wanted one, so the test also shows that a later
            // choice replaces an earlier one.
            game.Click(Offers()[0].Object.Position);
            game.Click(Offers()[card].Object.Position);
            game.Click(rewards.Choice.GetBtn.Object.Position);
            game.Click(rewards.Choice.GetBtn.Object.Position); // twice is once
        }
        else
        {
            game.Run(0.5f); // it comes last
            game.Click(rewards.Choice.SkipBtn.Object.Position);
        }
        Assert.True(game.RunUntil(() => Scenes.Active.Name == GameDataManager.MapScene, limit: 4));

        var run = RecordText.Read<StageProgressData>(game.Session.Store.Text("Progress_0"));
        Assert.Equal(satchel, run.playerDecks.Take(satchel.Count).Select(static ward => ward.instanceId));
        // Behind the old wards there must be exactly the chosen one, or nothing after a skip. A
        // ward taken twice by the double click would show up here.
        Assert.Equal(card < 0 ? [] : [offered[card].SO.ID], run.playerDecks.Skip(satchel.Count).Select(static ward => ward.id));
        // The run sets out with 100 gold.
        Assert.Equal(100 + rewards.brpGoldVal, run.gold);
        Assert.True(RecordText.Read<Map>(game.Session.Store.Text("Map_0")).preClearCheck);
        Assert.Empty(battle.Faults);

        List<RewardCard> Offers() => rewards.Choice.Row.Object.GetAllInChildren<RewardCard>();
    }

    /// <summary>Whoever has the pointer where SKIP will be presses it as soon as it is there, at each offer.</summary>
    [Fact]
    public void SkipIsHeardWhenItIsSeen()
    {
        using var battle = Win(NodeType.EliteEnemy);
        var (game, choice) = (battle.Game, battle.Battle.RewardUI!.Choice);
        // The place is measured before the button has come into view, and is where it will come to
        // rest. The pointer can thus wait there.
        var (skip, place) = (choice.SkipBtn.Object.Rect!, choice.SkipBtn.Object.Rect!.PixelBounds.Center);
        // A champion leaves two offers, the wards and then a relic, and the button has to be heard
        // at both.
        for (var offer = 0; offer < 2; offer++)
        {
            Assert.True(game.RunUntil(() =>
            {
                // The condition presses on through the opening each time it is checked, so that
                // the click below comes in the first moment the button is in its place.
                battle.Battle.RewardUI.Opening.Press.Button.Click();
                return choice.Object.Active && skip.PixelBounds.Contains(place);
            }));
            game.Click(Screen.ToWorld(place));
            // The button leaving its place is the sign that the click was heard.
            Assert.True(game.RunUntil(() => !skip.PixelBounds.Contains(place), limit: 1));
        }
        Assert.True(game.RunUntil(() => Scenes.Active.Name == GameDataManager.MapScene, limit: 4));
    }

    /// <summary>Who reads the strip and goes back wants to choose, not to leave the wards behind; so does who has chosen one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheKeyThatSkipsFirstLeadsBackToTheCards(bool hasPad)
    {
        using var battle = Win(NodeType.Enemy);
        var (game, choice) = (battle.Game, battle.Battle.RewardUI!.Choice);
        Assert.True(Scenes.FindFirst<UIBattleInfoPanel>()!.Object.IsInFrontOf(battle.Battle.RewardUI.Dark.Object)); // the signs of its keys hang below it
        // Short waits between the presses, until the cards are there; 60 presses are the limit.
        for (var press = 0; press < 60 && !choice.Object.Active; press++)
        {
            Tap(Key.Return, PadButton.South);
            game.Run(0.2f);
        }
        game.Run(2);
        // The first confirmation chooses the marked card, which makes the button for taking it
        // usable. Going back undoes the choice before it can mean leaving.
        Tap(Key.Return, PadButton.South);
        Assert.True(choice.GetBtn.CanInteract);
        Tap(Key.Backspace, PadButton.East);
        Assert.False(choice.GetBtn.CanInteract);
        Tap(Key.Backspace, PadButton.East); // the second of two
        AssertCardIsMarked();
        // Leads to the strip and back again. The return counts as a first press too, so the one
        // right after it must not skip the wards either.
        Tap(Key.Q, PadButton.LeftShoulder);
        Assert.Equal(eUIFocusType.Sub, UIFocusManager.Instance!.CurrentFocusType);
        Tap(Key.Backspace, PadButton.East);
        AssertCardIsMarked();
        Tap(Key.Backspace, PadButton.East); // the second of two
        // After a short rest a press is no longer taken for the second of two, and now it does
        // leave.
        game.Run(0.5f);
        Assert.True(choice.SkipBtn.CanInteract);
        Tap(Key.Backspace, PadButton.East);
        Assert.True(game.RunUntil(() => Scenes.Active.Name == GameDataManager.MapScene, limit: 4));

        void Tap(Key key, PadButton button)
        {
            if (hasPad) game.Tap(button);
            else game.Tap(key);
        }

        static void AssertCardIsMarked() => Assert.NotNull(UIFocusManager.Instance!.CurrentFocus!.GetRectTransform()!.Object.GetInParents<RewardCard>());
    }

    /// <summary>The relic of a champion comes after the wards. Who leaves these with two presses has not left it too.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(1)]
    public void NobodyLeavesBehindWhatTheyHaveNotSeen(float between)
    {
        using var battle = Win(NodeType.EliteEnemy);
        LookAtOffers(battle);
        // The heading of the wards is kept, as its change is what shows that the next offer has
        // come.
        var (game, choice, wards) = (battle.Game, battle.Battle.RewardUI!.Choice, battle.Battle.RewardUI!.Choice.Heading.Term);
        game.Tap(Key.Backspace);
        game.Run(between);
        game.Tap(Key.Backspace);
        game.Run(2);
        Assert.NotEqual(wards, choice.Heading.Term);
        // The relic is still there to be taken: the second press, soon or late, has not skipped
        // it.
        Assert.True(choice.GetBtn.CanInteract);
    }

    /// <summary>Another one shows the upgrade, and nothing but that, as long as it is held.</summary>
    [Fact]
    public void OneKeyChoosesAndTakes()
    {
        using var battle = Win(NodeType.Enemy);
        var (game, choice, wards) = (battle.Game, battle.Battle.RewardUI!.Choice, Manager.Satchel.Wards.DeckList.Count);
        for (var press = 0; press < 60 && !choice.Object.Active; press++)
        {
            game.Tap(Key.Return);
            game.Run(0.2f);
        }
        game.Run(2);
        // Moves the mark along the cards without choosing one, which the check after the preview
        // relies on.
        game.Tap(Key.Right);
        game.Input.Press(Key.Tab);
        game.RunFrames(2);
        Assert.True(Marked().Get<UIDeckItemSlot>()!.IsPreviewingUpgrade);
        game.Input.Release(Key.Tab);
        game.RunFrames(2);
        // Letting go ends the preview, and holding the key must not have chosen the card.
        Assert.False(Marked().Get<UIDeckItemSlot>()!.IsPreviewingUpgrade || choice.Row.Chosen.Exists);
        // Choosing moves the mark on to the button that takes the card, so the same key pressed
        // again would take it.
        game.Tap(Key.Return);
        Assert.Same(choice.GetBtn.Object, Marked());
        game.Tap(Key.Up); // there may be a better one beside it
        Assert.Same(choice.Row.Chosen!.Object, Marked());
        // The card is chosen already. A press on it leads back to the button and does not undo the
        // choice.
        game.Tap(Key.Return); // there is none
        Assert.Same(choice.GetBtn.Object, Marked());
        game.Tap(Key.Up);
        game.Tap(Key.Down);
        game.Tap(Key.Return);
        Assert.True(game.RunUntil(() => Scenes.Active.Name == GameDataManager.MapScene, limit: 4));
        // Choosing and confirming the same card several times must still add one ward only.
        Assert.Equal(wards + 1, Manager.Satchel.Wards.DeckList.Count);

        static SceneObject Marked() => UIFocusManager.Instance!.CurrentFocus!.GetRectTransform()!.Object;
    }

    /// <summary>Chosen with the mouse, or left for a look at the strip: the next keys mark the way to take it, and do not choose the first card in its place.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void KeysGoOnWithTheCardThatIsChosen(bool readsStrip)
    {
        using var battle = Win(NodeType.Enemy);
        var (game, choice) = (battle.Game, battle.Battle.RewardUI!.Choice);
        LookAtOffers(battle);
        // The second card, so that a key falling back to the first one would be noticed.
        game.Click(choice.Row.Object.GetAllInChildren<RewardCard>()[1].Object.Position);
        game.Run(0.5f);
        // The first key after the mouse only marks the button; it takes nothing yet.
        game.Tap(Key.Return);
        if (readsStrip)
        {
            // The same key opens the menu and closes it, and the mark has to return to the button
            // rather than to a card.
            game.Tap(Key.E);
            Assert.Equal(eUIFocusType.Menu, UIFocusManager.Instance!.CurrentFocusType);
            game.Tap(Key.E);
        }
        Assert.Same(choice.GetBtn.Object, UIFocusManager.Instance!.CurrentFocus!.GetRectTransform()!.Object);
        game.Tap(Key.Return);
        // Counted from zero, so this is the card that was clicked.
        Assert.Equal(1, choice.Taken);
    }

    /// <summary>A long word makes the way out longer, and a chosen card comes nearer.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void TheWayOutHidesNoCard(int extra)
    {
        using var battle = Win(NodeType.Enemy);
        // Has to be set before the opening is pressed through, since the cards are laid out from
        // it.
        battle.Battle.ExtraRewardCount = extra;
        var (game, choice) = (battle.Game, battle.Battle.RewardUI!.Choice);
        LookAtOffers(battle);
        var first = choice.Row.Object.GetAllInChildren<RewardCard>()[0];
        // Chosen without a click; the wait after it gives the card time to come nearer, where it
        // reaches furthest down.
        first.Slot.Toggle.IsOn = true;
        game.Run(0.5f);
        foreach (var (language, _) in Localisation.Languages)
        {
            Texts.Language = language;
            // The new words need frames to be laid out before the bounds are measured.
            game.RunFrames(2);
            var (card, way) = (first.Slot.Object.Rect!.PixelBounds, choice.SkipBtn.Object.Rect!.PixelBounds);
            // Y grows upwards, so the top edge of the button may at most touch the bottom edge of
            // the card: 180 under 200 passes, 210 does not.
            Assert.True(way.Max.Y <= card.Min.Y, $"{language}: {way} hides {card}");
        }
    }

    [Fact]
    public void WhatAWordMeansHidesNoWard()
    {
        using var battle = Win(NodeType.Enemy);
        LookAtOffers(battle);
        var (choice, tooltip) = (battle.Battle.RewardUI!.Choice, Manager.DescManager);
        var cards = choice.Row.Object.GetAllInChildren<UIDeckItemSlot>();
        // All cards get the same ward, so each place in the row is tried with the same explanation
        // beside it.
        foreach (var card in cards) card.Setup(new DeckData(Manager.Catalogue.Wards.Find(static ward => ward.CodeName == "OpenSeam")!, 0), DeckListMode.Select);
        foreach (var card in cards)
        {
            battle.Game.Click(card.Object.Position);
            battle.Game.Run(1);
            Assert.True(tooltip.Object.Active);
            var rows = tooltip._descriptionParent.PixelBounds;
            // The clicked card counts as well: the explanation may cover neither it, nor its
            // neighbours, nor the heading.
            foreach (var rect in cards.Select(static other => other.bgImg.Object.Rect!).Append(choice.Heading.Object.Rect!))
            {
                var free = rect.PixelBounds;
                // Two rectangles are apart if one lies wholly to the left, right, below or above
                // the other. One of the four is enough, and touching edges are allowed.
                Assert.True(rows.Max.X <= free.Min.X || rows.Min.X >= free.Max.X || rows.Max.Y <= free.Min.Y || rows.Min.Y >= free.Max.Y, $"{rows} hides {free}: {rect.Object.Path}");
            }
        }
    }

    /// <summary>Whoever closes the window in the middle of the rewards fights again, with nothing gained.</summary>
    [Fact]
    public void NothingIsSavedBeforeTheEnd()
    {
        using var battle = Win(NodeType.EliteEnemy);
        // The battle is won at this point but no reward has been seen, so this is the state a
        // player would come back to.
        var before = battle.Game.Session.Store.Text("Progress_0");
        LookAtOffers(battle);
        Assert.Equal(before, battle.Game.Session.Store.Text("Progress_0"));
        Assert.False(Manager.Saves.Map!.preClearCheck);
    }

    /// <summary>What follows the wards: a champion's relic, the choice of a lord's three, and one more for a challenge that was won.</summary>
    [Theory]
    [InlineData(NodeType.Enemy, false, 0, 3, "3")]
    [InlineData(NodeType.Enemy, false, 2, 4, "4")]
    [InlineData(NodeType.EliteEnemy, false, 0, 3, "3 1")]
    [InlineData(NodeType.Boss, false, 0, 3, "3 3")]
    [InlineData(NodeType.Event, true, 0, 3, "3 1 1")]
    public void EachBattleHasItsRewards(NodeType node, bool isChallenge, int extra, int card, string expected)
    {
        using var battle = Win(node, isChallenge);
        battle.Battle.ExtraRewardCount = extra;
        // The watch has to start before the rewards are played through, or the first offers would
        // be missed. The list is still empty here and fills while the game runs.
        var (offers, relics) = (Count(battle, battle.Battle.RewardUI!.Choice.Row.Object), Manager.Satchel.Relics.Count);
        Assert.True(battle.Game.LeaveRewards(card));
        Assert.Equal(expected, string.Join(' ', offers));
        // The first offer is the wards, and each later one brings a single relic, however many
        // were shown.
        Assert.Equal(relics + offers.Count - 1, Manager.Satchel.Relics.Count);
        // All relics shown are remembered as offered, not only the one taken: after a lord that is
        // one relic more and three offered.
        Assert.Equal(offers.Skip(1).Sum(), Manager.Satchel.OfferedRelics.Count);
        Assert.False(Manager.Run.IsEliteChallenge);
        Assert.Empty(battle.Faults);
    }

    /// <summary>The wards that a relic gives and sharpens are shown, and saved as they are shown.</summary>
    [Fact]
    public void ARelicMayFillTheSatchel()
    {
        using var battle = Win(NodeType.EliteEnemy, arrange: static game =>
        {
            // With a single relic in the catalogue, the champion can offer no other.
            game.Catalogue.Relics.Clear();
            game.Catalogue.Relics.Add(new() { ID = 21073, CodeName = "Folio", SpawnSprite = Assets.Picture("sym-attack"), Rarity = eObjectRarity.Common, Effect = new GainAndUpgradeScrollsEffect { scrollsToGain = 2, scrollsToUpgrade = 20 } });
        });
        var (wards, shown) = (Manager.Satchel.Wards.DeckList.Count, Count(battle, battle.Battle.RewardUI!.uiResultDeckPanel.container.Object));
        Assert.True(battle.Game.LeaveRewards(card: 0));
        var saved = RecordText.Read<StageProgressData>(battle.Game.Session.Store.Text("Progress_0")).playerDecks;
        // One ward chosen and two from the relic make three more, and the deck is shown only once,
        // with all of them.
        Assert.Equal([wards + 3], shown);
        Assert.Equal(wards + 3, saved.Count);
        // The relic may sharpen 20 wards, which covers the whole satchel, and none goes beyond
        // level 1.
        Assert.All(saved, static ward => Assert.Equal(1, ward.upgradeLevel));
    }

    /// <summary>How many things something has held, each time that it was not empty.</summary>
    private static List<int> Count(PlayedBattle battle, SceneObject holder)
    {
        List<int> counts = [];
        // Runs beside the battle as steps of its own, so the list goes on growing after this
        // method has returned.
        battle.Battle.Start(Watch());
        return counts;

        Steps Watch()
        {
            while (true)
            {
                yield return Wait.Until(() => holder is { ActiveInTree: true, Children.Length: > 0 });
                // Opens a new entry for each time the holder fills. Three cards, then an empty
                // holder, then one relic give 3 and 1.
                counts.Add(0);
                while (holder is { ActiveInTree: true, Children.Length: > 0 })
                {
                    // Things may be added or removed over several frames, so the largest number
                    // seen is kept.
                    counts[^1] = Math.Max(counts[^1], holder.Children.Length);
                    yield return Wait.Frame;
                }
            }
        }
    }

    private static void LookAtOffers(PlayedBattle won)
    {
        // The opening may need more than one press, so the condition presses at each check until
        // the choice is shown.
        Assert.True(won.Game.RunUntil(() =>
        {
            won.Battle.RewardUI!.Opening.Press.Button.Click();
            return won.Battle.RewardUI.Choice.Object.Active;
        }));
        // Gives the cards time to settle, so that they can be clicked and measured.
        won.Game.Run(2);
    }

    /// <summary>A battle whose last foe has just fallen.</summary>
    private static PlayedBattle Win(NodeType node, bool isChallenge = false, Action<GameDataManager>? arrange = null)
    {
        var battle = new PlayedBattle(new BattleSetup
        {
            Node = node,
            Enemies = "BroomImp",
            Arrange = game =>
            {
                // The flag is set before the caller's own arrangement runs, which could therefore
                // still change it.
                game.Run.IsEliteChallenge = isChallenge;
                arrange?.Invoke(game);
                // An empty map is enough, as the tests only ask whether it has been reached.
                Scenes.Define(GameDataManager.MapScene, () => []);
            },
        });
        Assert.True(battle.UntilAim());
        // Far more than the only foe can bear, so the battle is won. It returns at once, before
        // any reward is on the screen: the caller has to let the game run, and to dispose of the
        // battle.
        battle.Enemies[0].TakeDamage(999, battle.Player);
        return battle;
    }
}
