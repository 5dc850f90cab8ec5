/*
 * Checks how strange meetings are chosen, kept in the save and played, and what their effects do
 * to hp, coins and wards. Many tests first call Invite, which empties the catalogue and fills it
 * with plain events from id 101 up, so that only the effects under test can happen. Tests about
 * closing the game run two games one after the other on one StoreFolder; what the second finds
 * there is what was saved. Effects are either played through an answer or stepped by hand, since
 * Apply gives an enumerator that does its work only as it is moved on.
 */
namespace Game.Tests;

public sealed class MeetingTests
{
    /// <summary>From here on there are prints for strangers.</summary>
    private const int First = 101;

    /// <summary>
    /// Asked anew at each use, so that a test with two games reads the instance of the moment and
    /// not one it has kept.
    /// </summary>
    private static GameDataManager Manager => GameDataManager.instance;

    /// <summary>Killed before the answer, the game has kept the place and who stands there.</summary>
    [Fact]
    public void WhoComesBackMeetsTheSameStranger()
    {
        // Declared before both games, so it is disposed after them and the save outlives the
        // first.
        using var folder = new StoreFolder();
        int met;
        using (var game = new PlayedGame(new MapSetup { Steps = 3, IsCleared = false, Arrange = static _ => Invite(6) }.Open, storeFolder: folder.Path))
        {
            met = Meet(game);
            game.Kill();
        }
        // Another seed and six possible strangers: a game that drew again, instead of reading the
        // save, would be likely to meet somebody else.
        using var again = new PlayedGame(seed: 2, storeFolder: folder.Path);
        Assert.True(again.ReachesTitle());
        Assert.True(Manager.Run.Resume());
        // Strangers are put only into the catalogue of the running game, so the new one has to be
        // told of them before the saved id can lead to anybody.
        Invite(6);
        Manager.Saves.OpenMap();
        Assert.Equal(met, Meet(again));
        // Coming back to a stranger must not write him down a second time.
        Assert.Equal([met], Manager.Saves.Run.appearedMysteryEventIDs);

        static int Meet(PlayedGame game)
        {
            Scenes.Load(MysteryEventScene.Name);
            Assert.True(game.RunUntil(static () => Scenes.FindFirst<MysteryEventManager>() is { Answers.Count: > 0 }));
            return Scenes.FindFirst<MysteryEventManager>()!.Event!.ID;
        }
    }

    /// <summary>The ferryman has his coins, but the player has not chosen a ward yet.</summary>
    [Fact]
    public void WhoClosesTheGameInTheMiddleOfAnAnswerHasNotPaid()
    {
        using var folder = new StoreFolder();
        using (var meeting = new PlayedMeeting(new MeetingSetup(102), storeFolder: folder.Path))
        {
            Assert.True(meeting.Game.RunUntil(() => meeting.Manager.Answers is [{ Button.CanInteract: true }, ..]));
            meeting.Game.Tap(Key.A);
            // The price is taken from the purse first, and the ward is asked for afterwards. This
            // stops between the two, when memory and save differ.
            Assert.True(meeting.Game.RunUntil(static () => Manager.Purse.Coins < 100));
            // An orderly end, unlike Kill above: even here the half-done answer must not get into
            // the save.
            Session.Current.Quit();
            meeting.Game.RunFrames(2);
        }
        using var again = new PlayedGame(storeFolder: folder.Path);
        Assert.True(again.ReachesTitle());
        Assert.True(Manager.Run.Resume());
        // The full 100 coins are back and the place still holds meeting 102, so the answer can be
        // given again from the start.
        Assert.Equal((100, 102), (Manager.Purse.Coins, Manager.Saves.OpenMap()!.preMysteryEventID));
    }

    /// <summary>
    /// The opposite of an answer broken off: a fall is final as soon as HasFallen is set, so the
    /// next start finds no run to resume. The loss is a share of the maximum, which is more than
    /// the 7 hp there are.
    /// </summary>
    [Fact]
    public void WhoClosesTheGameAfterADeadlyAnswerHasGivenIt()
    {
        using var folder = new StoreFolder();
        using (var meeting = new PlayedMeeting(new MeetingSetup(First) { Hp = 7, Arrange = static _ => Invite(1, effects: [new EventEffect_LoseHpPercent { percent = 10, abyssPercent = 10 }]) }, storeFolder: folder.Path))
        {
            Assert.True(meeting.Game.RunUntil(() => meeting.Manager.Answers is [{ Button.CanInteract: true }, ..]));
            meeting.Game.Tap(Key.A);
            Assert.True(meeting.Game.RunUntil(() => meeting.Manager.HasFallen));
        }
        using var again = new PlayedGame(storeFolder: folder.Path);
        Assert.True(again.ReachesTitle());
        Assert.Empty(Manager.Saves.Runs);
    }

    /// <summary>
    /// With an empty catalogue there is nobody to choose. The scene then has to leave by itself and
    /// count the place as cleared, or the player would be stuck in it.
    /// </summary>
    [Fact]
    public void TheRoadGoesOnWhereNobodyCanBe()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(First) { Arrange = static game => game.Catalogue.Events.Clear() });
        Assert.True(meeting.Game.RunUntil(() => meeting.IsLeft, limit: 10));
        Assert.True(meeting.IsCleared);
    }

    /// <summary>
    /// Five strangers are invited, but 101 belongs to another act, which leaves 102 to 105. Twelve
    /// draws make three rounds of four; within a round the order is free, but each of the four has
    /// to come once.
    /// </summary>
    [Fact]
    public void NobodyComesTwiceBeforeAllHaveCome()
    {
        using var game = new PlayedGame(new MapSetup().Open);
        Invite(5, static id => id == First ? 1 : null); // who is at home in the second act does not come in the first
        List<int> met = [];
        for (var i = 0; i < 12; i++)
        {
            met.Add(MysteryEventSelector.GetRandomEvent(act: 0, new RelicManager())!.ID);
            // The map remembers who stands at a place, so it is emptied before the next draw.
            Manager.Saves.Map!.Clear();
        }
        Assert.All(met.Chunk(4), static round => Assert.Equal(Enumerable.Range(First + 1, 4), round.Order()));
    }

    /// <summary>
    /// These are the ids whose rows in AnswerTests upgrade a ward. A new meeting that does so
    /// belongs here too.
    /// </summary>
    [Theory]
    [InlineData(102)]
    [InlineData(106)]
    [InlineData(107)]
    [InlineData(108)]
    [InlineData(115)]
    [InlineData(117)]
    public void NobodySellsUpgradesToWhoNeedsNone(int id)
    {
        using var game = new PlayedGame(new MapSetup().Open);
        var meeting = Manager.Catalogue.Events.Find(meeting => meeting.ID == id)!;
        // A meeting bound to an act is asked in that act, otherwise it might refuse for the wrong
        // reason. That it can happen now shows that the missing upgrades alone make it refuse
        // below.
        Assert.True(meeting.CanHappen(meeting.Act ?? 0, new RelicManager()));
        foreach (var ward in Manager.Satchel.Wards.GetUpgradeableDecks()) ward.Upgrade();
        Assert.False(meeting.CanHappen(meeting.Act ?? 0, new RelicManager()));
    }

    /// <summary>An oath holds for three battles, and behind the last lord there are none.</summary>
    [Theory]
    [InlineData(1, 12, true)]
    [InlineData(2, 1, true)]
    [InlineData(2, 12, false)]
    public void NobodyAsksForOathsThatCannotBeKept(int act, int steps, bool isAsked)
    {
        // Acts count from 0, so 2 is the last. The first two rows show that neither a late step
        // nor the last act is enough to refuse; only both together are.
        using var game = new PlayedGame(new MapSetup { Act = act, Steps = steps }.Open);
        Assert.Equal(isAsked, Manager.Catalogue.Events.Find(static meeting => meeting.CodeName == "TwoOaths")!.CanHappen(act, new RelicManager()));
    }

    /// <summary>Won battles offer one ward more already.</summary>
    [Fact]
    public void NobodyIsLentWhatWouldDoNothing()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(110) { Relics = "FindersTongs" });
        // Lends eight times, running each enumerator to its end. The ids 22001 to 22008 must then
        // each be there once, so a relic lent twice, or one that only repeats what FindersTongs
        // does, would fail.
        for (var i = 0; i < 8; i++)
            for (var steps = new MysteryEvent_GiveBuff().Apply(meeting.Manager); steps.MoveNext();) { }
        Assert.Equal(Enumerable.Range(22001, 8), Manager.Saves.Run.mysteryRelicList.Select(static lent => lent.id).Order());
    }

    /// <summary>
    /// The three answers are alike and without effects, so only the index noted in the last
    /// analytics event tells which of them the key has chosen.
    /// </summary>
    [Theory]
    [InlineData(Key.A, 0)]
    [InlineData(Key.S, 1)]
    [InlineData(Key.D, 2)]
    public void EveryAnswerHasAKey(Key key, int answer)
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(First) { Arrange = static _ => Invite(1, answers: 3) });
        Assert.True(meeting.Game.RunUntil(() => meeting.Manager.Answers is [{ Button.CanInteract: true }, ..]));
        meeting.Game.Tap(key);
        Assert.True(meeting.Game.RunUntil(() => meeting.Manager.Onward.Exists));
        Assert.Contains(("vq_choiceIndex", answer), XeltAnalyticsManager.instance.Events[^1].Parameters);
    }

    /// <summary>Nothing that would have come after that comes. Keys lead to what the run had, and back, also when they were looking aside.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoFallsInAMeetingSeesTheEndOfTheRun(bool looksAside)
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(First)
        {
            Hp = 7, Arrange = static game => Invite(1, effects: [new EventEffect_LoseHpPercent { percent = 10, abyssPercent = 10 }, new EventEffect_ChangeGold { baseGoldAmount = 50 }]),
        });
        // Held from before the fall, because the save drops the run and its last numbers could not
        // be read from there.
        var run = Manager.Saves.Run;
        Assert.True(meeting.Game.RunUntil(() => meeting.Manager.Answers is [{ Button.CanInteract: true }, ..]));
        meeting.Game.Tap(Key.A);
        Assert.True(meeting.Game.RunUntil(() => meeting.Manager.HasFallen));
        if (looksAside) Scenes.FindFirst<UIShowOnlyDeck>()!.ToggleDeckPanel();
        // Long enough for a late effect to show itself. The second effect would bring 50 coins, so
        // the 100 below prove that it was not played.
        meeting.Game.Run(30);
        Assert.Equal((0, 100, false), (run.saveStats!.CurrentHp, run.gold, Manager.Saves.Runs.ContainsKey(0)));
        foreach (var (key, group) in new[] { (Key.Up, eUIFocusType.Main), (Key.I, eUIFocusType.Sub), (Key.I, eUIFocusType.Main), (Key.I, eUIFocusType.Sub), (Key.Backspace, eUIFocusType.Main) })
        {
            meeting.Game.Tap(key);
            Assert.Equal(group, UIFocusManager.Instance!.CurrentFocusType);
        }
        Assert.True(meeting.Game.LeaveResult(again: false));
    }

    /// <summary>Halves are rounded as players have seen it in the answer, and nobody loses more than there is.</summary>
    [Fact]
    public void HpAndCoinsChangeByTheirShare()
    {
        // Halves go to the even neighbour: half of 7 is 3.5 and costs 4, a quarter of 10 is 2.5
        // and leaves 2, a tenth of 45 is 4.5 and takes 4. Healing gives at least 1, and no more
        // than is missing: a quarter of 80 would be 20, but at 70 only 10 fit.
        using var meeting = new PlayedMeeting(new MeetingSetup(103) { Relics = "UsurersHand" });
        (int Hp, int MaxHp, BaseMysteryEventEffect Effect, string Change)[] cases =
        [
            (40, 80, new EventEffect_HealHP { normalPercent = 0, abyssPercent = 0 }, "hp 1"),
            (70, 80, new EventEffect_HealHP { normalPercent = 25, abyssPercent = 0 }, "hp 10"),
            (7, 80, new EventEffect_LoseHpPercent { percent = 50, abyssPercent = 0, isBasedOnCurrentHp = true }, "hp -4"),
            (9, 10, new EventEffect_SetHpPercent { percent = 25, abyssPercent = 0 }, "hp -7"),
            (2, 10, new EventEffect_SetHpPercent { percent = 25, abyssPercent = 0 }, ""),
            (45, 45, new EventEffect_DecreaseMaxHp { reducePercent = 10, abyssOverrideReducePercent = 0 }, "hp -4, max hp -4"),
            (40, 80, new EventEffect_ChangeGold { baseGoldAmount = 50 }, "coins 50"),
            (40, 80, new EventEffect_ChangeGold { baseGoldAmount = -60 }, "coins -120"), // everything is twice as dear with the relic
            (40, 80, new EventEffect_ChangeGold { baseGoldAmount = -60 }, "coins -30"),
            (40, 80, new EventEffect_LoseAllGold(), ""),
        ];
        // The order of the coin cases matters, since coins carry over: 100 and 50 make 150, the
        // doubled price of 120 leaves 30, the next takes just those 30, and the last finds an
        // empty purse.
        foreach (var (hp, maxHp, effect, change) in cases)
        {
            // Hp are set afresh for each case, the maximum first.
            Manager.Saves.Run.saveStats = new(maxHp, hp);
            Assert.Equal(change, PlayedMeeting.WhatChanges(() => { for (var steps = effect.Apply(meeting.Manager); steps.MoveNext();) { } }));
        }
        Assert.Equal(1, meeting.Manager.Ending); // there was nothing to take
    }

    /// <summary>
    /// Each row is a deck, the effects of one answer, and the change. Counts above what the deck or
    /// the pool holds are cut down: of two wards to change only one is there, and of 99 curses each
    /// in the pool comes once. A changed curse becomes a curse again.
    /// </summary>
    [Fact]
    public void WardsChangeByThemselves()
    {
        (string Deck, BaseMysteryEventEffect[] Effects, string Change)[] cases =
        [
            ("InkDart*3", [new EventEffect_UpgradeScrollRandom { upgradeCount = 2 }, new EventEffect_RemoveRandomScroll()], "upgraded 2, removed 1"), // none that has just been upgraded
            ("InkDart*2 InkDart+ BlottedPage", [new EventEffect_UpgradeAllScrolls()], "upgraded 2"),
            ("InkDart", [new EventEffect_ObtainCurseScroll { normalCount = 99, abyssCount = 0 }], "gained all, curses all"),
            ("InkDart*3", [new EventEffect_RerollScrollRandom { rerollCount = 2, shouldUpgrade = true }], "removed 2, gained 2, gained sharp 2"),
            ("BlottedPage", [new EventEffect_RerollScrollRandom { rerollCount = 2 }], "removed 1, gained 1, curses 1"),
        ];
        foreach (var (deck, effects, change) in cases)
        {
            using var meeting = new PlayedMeeting(new MeetingSetup(First) { Deck = deck, Arrange = _ => Invite(1, effects: effects) });
            // The number of curses is read from the catalogue, so a new one does not break the
            // row.
            Assert.Equal(change.Replace("all", $"{Manager.Catalogue.WardsOf(ScrollPool.Curse).Count}"), meeting.Answer(0));
        }
    }

    /// <summary>As long as the player likes, and again on the paper that stays.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void NewWardsCanBeRead(InputDevice device)
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(First) { Arrange = static _ => Invite(1, effects: new EventEffect_ObtainCurseScroll { normalCount = 1, abyssCount = 1 }) });
        var (game, press) = (meeting.Game, meeting.Manager.WardsPanel.Press.Object);
        Assert.True(game.RunUntil(() => meeting.Manager.Answers is [{ Button.CanInteract: true }, ..]));
        // Clicked directly, so that the device under test matters only for closing the panel and
        // reading the ward.
        meeting.Manager.Answers[0].Button.Click();
        Assert.True(game.RunUntil(() => press.ActiveInTree));
        // The panel must still be there after this wait, as only a press may close it.
        game.Run(10);
        Assert.True(press.ActiveInTree);
        game.Tap(device, press, Key.Return, PadButton.South);
        Assert.True(game.RunUntil(() => meeting.Manager.Onward.Exists, limit: 5));
        game.Run(1);

        var (ward, tooltip) = (Scenes.FindFirst<CharacterDeckItem>()!.Object, Manager.DescManager);
        game.Tap(device, ward, Key.Up, PadButton.Up);
        game.Run(0.3f);
        // A gained ward is put at the end of the deck, so the tooltip has to name the last one.
        Assert.Equal(Manager.Satchel.Wards.DeckList[^1].SO.NameAt(0), tooltip.Object.GetInChildren<DescriptionItem>()!._descName.PlainText.Trim());
    }

    [Fact]
    public void AWardThatChangesBecomesAnotherOne()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(First) { Deck = "InkDart BlottedPage" });
        // Walks over a copy, because the deck changes with each replacement.
        foreach (var first in Manager.Satchel.Wards.DeckList.ToArray())
        {
            var ward = first;
            for (var i = 0; i < 100; i++)
            {
                // Only neighbours in the chain have to differ; a ward may come back later. A
                // hundred links make a draw of the same one very likely to show.
                var before = ward.SO;
                ward = new WardDraw().Replace(ward)!;
                Assert.NotEqual(before.ID, ward.SO.ID);
            }
        }
    }

    [Theory]
    [InlineData(0, 70, 130, 130, 270)]
    [InlineData(18, 70, 120, 120, 170)]
    public void ThePeaLiesWhereTheThrowSays(int watch, params int[] coins)
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(103) { Watch = watch });
        var bet = (EventEffect_GambleGold)meeting.Manager.Event!.Choices[0].Effects[0];
        // The rolls stand on both sides of the two borders: up to 49 nothing comes back, from 50
        // to 94 the middle prize, from 95 the great one. From 100 coins with a stake of 30, the
        // late prizes of 0, 50 and 100 leave 70, 120 and 170.
        Assert.Equal(coins, new[] { 49, 50, 94, 95 }.Select(roll => 100 - bet.baseLoseGold + bet.Throw(roll).Prize));
    }

    /// <summary>Puts strangers of whom nobody has heard into the place of all others.</summary>
    private static void Invite(int count, Func<int, int?>? act = null, int answers = 1, params BaseMysteryEventEffect[] effects)
    {
        // The weights are equal, so nobody is preferred, and without an act a stranger may come in
        // any. All answers share one choice, and with no effects given they change nothing.
        Manager.Catalogue.Events.Clear();
        for (var id = First; id < First + count; id++) Manager.Catalogue.Events.Add(new() { ID = id, CodeName = $"Stranger{id}", Weight = 10, Act = act?.Invoke(id), Choices = [.. Enumerable.Repeat(new MysteryEventChoice { Effects = effects }, answers)] });
    }
}
