/*
 * Checks how statuses add up, tick, expire and describe themselves. Each test builds a BuffSO
 * entry with the rules it needs, adds the entry's status through StatusMgr, and calls the
 * manager's turn methods itself, so no battle has to be played. Plain lets a test watch the effect
 * and the end of a status, and Costly supplies numbers for a description. The results are read
 * from ActiveStatus, which keeps the order of adding.
 */
namespace Game.Tests;

public class StatusTests
{
    [Theory]
    // counts turns, merges, raises the value only -> value and turns after 5 and then 2, number of live statuses
    [InlineData(true, true, false, 7, 7, 1)]
    [InlineData(false, true, false, 7, 1, 1)]
    [InlineData(true, false, true, 7, 5, 1)]
    [InlineData(true, false, false, 5, 5, 2)]
    public void ASecondApplicationAddsUpAsTheStatusSays(bool countsTurns, bool merges, bool valueOnly, int value, int turns, int live)
    {
        using var duel = new Duel(40);
        // A status that does not count turns keeps 1 remaining turn while its value still grows to
        // 7. Without merging, the second application stands beside the first, whose 5 stays as it
        // was.
        var status = new BuffSO { IsDisplayTurn = countsTurns, CanStackMultipleIcons = merges, StackValueOnly = valueOnly, Status = new Plain() }.Status!;
        var statuses = duel.Player.StatusMgr;

        statuses.AddBuff(status, 5);
        statuses.AddBuff(status, 2);

        Assert.Equal(live, statuses.ActiveStatus.Count);
        Assert.Equal((value, turns), (statuses.ActiveStatus[0].BaseValue, statuses.ActiveStatus[0].remainingTurns));
        // AddBuff counts on another instance and leaves the one it was given at zero, so the same
        // status can be added again.
        Assert.Equal((0, 0), (status.BaseValue, status.remainingTurns));
    }

    /// <summary>Foes that use the player's wards may have too small a share for a whole turn.</summary>
    [Fact]
    public void WhatWouldLastNoTurnDoesNotCome()
    {
        using var duel = new Duel(40);
        // Give answers null for zero turns, and nothing may be left behind in the list either.
        Assert.Null(duel.Player.Give(eDebuffType.Vulnerable, 0));
        Assert.Null(duel.Player.Give(eDebuffType.Suppression, 0));
        Assert.Empty(duel.Player.StatusMgr.ActiveStatus);
    }

    [Theory]
    [InlineData(eBuffStackingBehavior.None, new[] { 2, 0, 0 })]
    [InlineData(eBuffStackingBehavior.NewInstanceFIFO, new[] { 2, 1, 0 })]
    public void StatusesOfOneTypeTickTogetherOrOneAfterTheOther(eBuffStackingBehavior behavior, int[] live)
    {
        using var duel = new Duel(40);
        // Merging is off, so the two applications stay two statuses of one turn each. With None
        // both run out at the first turn end; with NewInstanceFIFO the second waits until the
        // first has gone.
        var status = new BuffSO { TickTiming = eBuffTickTiming.OnMyTurnEnd, CanStackMultipleIcons = false, StackingBehavior = behavior, Status = new Plain() }.Status;
        var statuses = duel.Player.StatusMgr;
        statuses.AddBuff(status, 1);
        statuses.AddBuff(status, 1);

        List<int> counts = [statuses.ActiveStatus.Count];
        for (var turn = 0; turn < 2; turn++)
        {
            statuses.OnMyTurnEnd();
            counts.Add(statuses.ActiveStatus.Count);
        }
        Assert.Equal(live, counts);
    }

    [Fact]
    public void WhatATickRemovesOrBringsDoesNotTickInTheSamePass()
    {
        using var duel = new Duel(40);
        var statuses = duel.Player.StatusMgr;
        var ticked = new List<string>();
        var late = Status(eBuffType.Dash, () => ticked.Add("late"));
        var removed = Status(eBuffType.Savings, () => ticked.Add("removed"));
        var first = Status(eBuffType.Strength, () =>
        {
            // The first status changes the list in the middle of the pass: it takes away one that
            // has yet to tick and adds a new one.
            ticked.Add("first");
            statuses.RemoveBuff(eBuffType.Savings);
            statuses.AddBuff(late, 1);
        });
        statuses.AddBuff(first, 1);
        statuses.AddBuff(removed, 1);

        statuses.OnTurnEnd();

        Assert.Equal(["first"], ticked);
        // The first has used up its single turn and the removed one is gone. The late one also
        // came with a single turn, so its presence shows that this pass took nothing from it.
        Assert.Equal([eBuffType.Dash], statuses.ActiveStatus.Select(status => status.BuffType));

        static StatusBase? Status(eBuffType type, Action effect) =>
            new BuffSO { BuffType = type, TickTiming = eBuffTickTiming.OnTurnEnd, Status = new Plain { Effect = effect } }.Status;
    }

    [Fact]
    public void TheStatusesOfTheDeadOnlyCountDown()
    {
        using var duel = new Duel(5);
        var acted = 0;
        var status = new BuffSO { TickTiming = eBuffTickTiming.OnMyTurnEnd, Status = new Plain { Effect = () => acted++, End = () => acted++ } }.Status;
        // The status has to be there before the blow of 10 kills the foe, which has 5 HP.
        duel.Enemy.StatusMgr.AddBuff(status, 1);
        duel.Player.Attack(duel.Enemy, 10);

        duel.Enemy.StatusMgr.OnMyTurnEnd();

        // Neither the effect nor the end has run, yet the status lost its last turn and left the
        // list.
        Assert.Equal(0, acted);
        Assert.Empty(duel.Enemy.StatusMgr.ActiveStatus);
    }

    /// <summary>Its entry has the words and its class the numbers; nobody else needs to know either.</summary>
    [Fact]
    public void AStatusExplainsItself()
    {
        using var duel = new Duel(40);
        // The type, title and text name three different things, so the row shows where each part
        // comes from: the name and the words from the entry's Title and Text, the sprite from
        // BuffType.
        var entry = new BuffSO { BuffType = eBuffType.Savings, Title = "GuardReady", Text = "Overdose", IsDisplayTurn = true, Status = new Costly { Price = 4 } };

        var row = duel.Player.StatusMgr.AddBuff(entry.Status, 3)!.Describe()!;

        Assert.Equal((Texts["PatternNameDesc/Keyword_GuardReady"], eBuffType.Savings), (row.descName, row.spriteType));
        // The numbers are those of Costly in their order: the value 3, the price 4, and twice the
        // price, 8.
        Assert.Equal(Texts.Format("PatternInfoDesc/Buff_Overdose", 3, 4, 8), row.descTxt);
    }

    /// <summary>
    /// Numbers fill the places in the status's text, so their order must match the text.
    /// </summary>
    private sealed class Costly : StatusBase
    {
        public int Price { get; init; }
        protected override object[] Numbers => [GetDisplayValue(), Price, 2 * Price];
    }

    /// <summary>
    /// Effect runs when the status ticks and End when it expires. Either may be left null and then
    /// does nothing.
    /// </summary>
    private sealed class Plain : StatusBase
    {
        public Action? Effect { get; init; }
        public Action? End { get; init; }

        public override void StatusEffect() => Effect?.Invoke();
        public override void EndEffect() => End?.Invoke();
    }
}
