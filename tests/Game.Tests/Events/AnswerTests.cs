/*
 * Plays the strange meetings 101 to 117 and compares what an answer changes in the run with a
 * written summary such as "hp -11, relics 1". The table feeds one test that gives each answer
 * twice, at watch 0 and at watch 18, and the last test holds that table against the catalogue, so
 * neither can grow alone. The tests between look at what single rows cannot show: the wording of
 * prices and warnings, the draw of relics and rare wards, and leaving by keys. Each opens its own
 * meeting or game, because an answer changes the run for good.
 */
namespace Game.Tests;

/// <summary>Every answer of every strange meeting: what it changes, early in the night and from watch 18 on.</summary>
public sealed class AnswerTests
{
    /// <summary>
    /// Nine wards, of which seven can still be upgraded: InkDart+ already is, and BlottedPage
    /// cannot be. Hence "upgraded 7" for answer 1 of 107; changing this deck changes that row.
    /// </summary>
    private const string Deck = "InkDart*4 PaperScreen*3 InkDart+ BlottedPage";

    /// <summary>Event, answer, what it changes, and what it changes late. Chance has the ways between the bars.</summary>
    public static TheoryData<int, int, string, string> Answers => new()
    {
        { 101, 0, "hp 18", "hp 10" },
        { 101, 1, "hp -11, relics 1", "hp -13, relics 1" },
        { 101, 2, "", "" },
        { 102, 0, "coins -50, upgraded 1", "coins -70, upgraded 1" },
        { 102, 1, "hp -10, upgraded 1", "hp -13, upgraded 1" },
        { 103, 0, "coins -30 | coins 30 | coins 170", "coins -30 | coins 20 | coins 70" },
        { 103, 1, "", "" },
        { 104, 0, "coins -300, relics 1", "coins -300, relics 1" },
        { 104, 1, "hp -14, coins 40", "hp -24, coins 40" },
        { 105, 0, "removed 1, gained 1", "removed 1, gained 1" },
        { 105, 1, "removed 2, gained 2, gained sharp 2 | removed 2, gained 2, gained sharp 1, curses 1", "removed 2, gained 2, gained sharp 2 | removed 2, gained 2, gained sharp 1, curses 1" },
        { 105, 2, "", "" },
        { 106, 0, "removed 1", "removed 1" },
        { 106, 1, "upgraded 2, removed 1", "upgraded 2, removed 1" },
        { 106, 2, "", "" },
        { 107, 0, "gained 1", "gained 1" },
        { 107, 1, "max hp -11, upgraded 7", "max hp -13, upgraded 7" },
        { 107, 2, "", "" },
        { 108, 0, "upgraded 1 | removed 1", "upgraded 1 | removed 1" },
        { 108, 1, "coins 70, gained 1, curses 1", "coins 50, gained 2, curses 2" },
        { 108, 2, "", "" },
        { 109, 0, "coins -60, removed 1", "coins -80, removed 1" },
        { 109, 1, "", "" },
        { 110, 0, "lent relics 1", "lent relics 1" },
        { 110, 1, "coins 40", "coins 30" },
        { 111, 0, "lent relics 1", "lent relics 1" },
        { 111, 1, "lent relics 1", "lent relics 1" },
        { 111, 2, "", "" },
        { 112, 0, "", "" },
        { 112, 1, "", "" },
        { 113, 0, "gained 1, curses 1", "gained 2, curses 2" },
        { 113, 1, "", "" },
        { 114, 0, "hp -14", "hp -13" },
        { 114, 1, "", "" },
        { 115, 0, "upgraded 1", "upgraded 1" },
        { 115, 1, "hp 14", "hp 8" },
        { 116, 0, "max hp -7, relics 1", "max hp -9, relics 1" },
        { 116, 1, "coins -60, removed 1", "coins -80, removed 1" },
        { 116, 2, "", "" },
        { 117, 0, "hp 21", "hp 13" },
        { 117, 1, "coins -70, upgraded 2", "coins -90, upgraded 2" },
    };

    [Theory, MemberData(nameof(Answers))]
    public void AnswersDoWhatTheySay(int id, int answer, string early, string late)
    {
        // The smaller maximum on the late pass keeps the two columns apart: answer 1 of 101 costs
        // 11 of 71 early, but 13 of 66 late.
        foreach (var (watch, maxHp, expected) in new[] { (0, 71, early), (18, 66, late) })
        {
            // 50 hp leave room for 21 below the maximum of 71, just what answer 0 of 117 heals,
            // and 300 coins are just the price of answer 0 of 104. With less of either, the rows
            // would show a capped number.
            using var meeting = new PlayedMeeting(new MeetingSetup(id) { Watch = watch, Coins = 300, Hp = 50, Deck = Deck, Arrange = game => game.Saves.Run.saveStats!.SetMaxHp(maxHp) });
            Assert.Equal(id, meeting.Manager.Event!.ID);
            meeting.HideGifts();
            // An empty expectation splits into one empty string, so it demands that nothing has
            // changed. Where chance decides, any one of the ways will do.
            Assert.Contains(meeting.Answer(answer), expected.Split(" | "));
            // Exactly one of the two must hold: a place is cleared by its answer unless the answer
            // calls a champion, who has to fall first.
            Assert.NotEqual(GameDataManager.instance.Run.IsEliteChallenge, meeting.IsCleared);
            Assert.DoesNotContain('{', string.Concat(meeting.Manager.Answers.Select(static a => a.Text.PlainText)));
            meeting.Leave();
        }
    }

    /// <summary>What relics add to every price stands in the answer.</summary>
    [Fact]
    public void AStakeIsSaidAsItIsTaken()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(103) { Watch = 18, Coins = 300, Relics = "UsurersHand" });
        // Without the relic the late row of 103 reads -30, 20 or 70. The relic doubles the stake
        // to 60 and leaves the prizes alone, so each way ends 30 coins lower.
        Assert.Contains(meeting.Answer(0), new[] { "coins -60", "coins -10", "coins 40" });
        Assert.Contains("60", meeting.Manager.Answers[0].Text.PlainText);
    }

    /// <summary>Also to somebody whom the beating costs nothing.</summary>
    [Theory]
    [InlineData(60, 37)]
    [InlineData(20, 20)]
    public void ABeatingSaysWhatItLeaves(int hp, int left)
    {
        // Half of 74 is 37, so 60 hp drop to 37, while 20 hp already lie below it and stay.
        using var meeting = new PlayedMeeting(new MeetingSetup(104) { Hp = hp, Arrange = static game => game.Saves.Run.saveStats!.SetMaxHp(74) });
        meeting.Answer(1);
        Assert.Equal(left, GameDataManager.instance.Saves.Run.saveStats!.CurrentHp);
        // The spaces on both sides keep 20 from being found inside a longer number.
        Assert.Contains($"\u00a0{left}\u00a0HP", meeting.Manager.Answers[1].Text.PlainText);
    }

    /// <summary>Nobody falls unwarned.</summary>
    [Theory]
    [InlineData(11, true)]
    [InlineData(12, false)]
    public void TheLastHpHaveAWarning(int hp, bool isDeadly)
    {
        // With a maximum of 71 this answer costs 11 hp: 11 would fall to 0, 12 keep one. The
        // answer is only read here, not given.
        using var meeting = new PlayedMeeting(new MeetingSetup(101) { Hp = hp, Arrange = static game => game.Saves.Run.saveStats!.SetMaxHp(71) });
        Assert.True(meeting.Game.RunUntil(() => meeting.Manager.Answers.Count > 1));
        Assert.Equal(isDeadly, meeting.Manager.Answers[1].Text.PlainText.EndsWith(meeting.Game.Session.Texts["MysteryEvent/Deadly"]));
    }

    /// <summary>Where none is rare enough any more, a common one does, and never anything between. What a relic brings comes with it.</summary>
    [Fact]
    public void RareRelicsRunOut()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(101) { Relics = "" });
        var (satchel, relics) = (GameDataManager.instance.Satchel, GameDataManager.instance.Finds.Relics);
        var (folio, uncommon, common) = (relics.Find(static relic => relic.Effect is GainAndUpgradeScrollsEffect)!, relics.Find(static relic => relic.Rarity == eObjectRarity.Uncommon)!, relics.Find(static relic => relic.Rarity == eObjectRarity.Common)!);
        // Marks all other relics as offered, so only three are left to draw.
        satchel.OfferedRelics.AddRange(relics.Except([folio, uncommon, common]));
        var wards = satchel.Wards.DeckList.Count;
        // The first call takes the folio, the second falls back to the common one, and the third
        // finds nothing, though the uncommon one is still there.
        for (var i = 0; i < 3; i++) EventEffect_AcquireRelic.Give(meeting.Manager, eObjectRarity.Rare);
        Assert.Equal([folio, common], satchel.Relics);
        Assert.Equal(((GainAndUpgradeScrollsEffect)folio.Effect).scrollsToGain, satchel.Wards.DeckList.Count - wards);
    }

    /// <summary>Also when they have come before the relic itself has been seen.</summary>
    [Fact]
    public void WhatARelicBringsIsLeftByKeys()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(101) { Deck = "InkDart+*5" });
        var (game, leave) = (meeting.Game, meeting.Manager.WardsPanel.leaveBtn);
        EventEffect_AcquireRelic.Give(meeting.Manager, GameDataManager.instance.Finds.Relics.Find(static relic => relic.Effect is GainAndUpgradeScrollsEffect)!);
        game.Run(3);
        Assert.True(leave.CanInteract);
        // Down leads the focus to the leave button and Return presses it; that it can no longer be
        // used shows that the press arrived.
        game.Tap(Key.Down);
        game.Tap(Key.Return);
        Assert.False(leave.CanInteract);
    }

    /// <summary>However many wards an answer changes, and however long the run has waited for a rare one.</summary>
    [Fact]
    public void AnAnswerMakesNoMoreThanOneWardRare()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(105) { Deck = Deck, Arrange = static game => game.Saves.Run.scrollRareBonusRate = 200 });
        meeting.Answer(1);
        // Single fails on none as well as on two, so the bonus has to work for one of the two new
        // wards and then stop.
        Assert.Single(GameDataManager.instance.Satchel.Wards.DeckList, static ward => ward.SO.Rarity == eObjectRarity.Rare);
    }

    /// <summary>Whoever adds a meeting, or an answer, says here what it does.</summary>
    [Fact]
    public void NoAnswerIsLeftOut()
    {
        using var game = new PlayedGame(static () => { });
        var catalogue = Catalogue.Read(Path.Combine(game.Session.Platform.ContentFolder, "data"));
        // Both sides are sorted pairs of event and answer index, so a missing row, a row for an
        // answer that is gone and a row written twice all fail.
        Assert.Equal(
            catalogue.Events.SelectMany(static meeting => meeting.Choices.Select((_, answer) => (meeting.ID, answer))).Order(),
            Answers.Select(static row => ((int)row[0], (int)row[1])).Order());
    }
}
