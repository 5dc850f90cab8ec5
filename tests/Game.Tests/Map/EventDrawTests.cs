/*
 * Checks how EventDraw turns a roll and the points of a run into a battle, a shop, a treasure or a
 * meeting. One test puts every roll through Outcome and counts the results; the other calls Draw
 * twice on the same map, to see that the node keeps its outcome and the points move only once.
 */
namespace Game.Tests;

public sealed class EventDrawTests
{
    /// <summary>Of all rolls, how many are a battle, a shop, a treasure and a meeting.</summary>
    [Theory]
    [InlineData(0, 1, 1, NodeType.Enemy, 7, 1, 3, 89)]
    [InlineData(2, 1, 1, NodeType.Enemy, 21, 1, 3, 75)]
    [InlineData(1, 4, 2, NodeType.Enemy, 14, 4, 6, 76)]
    [InlineData(1, 4, 2, NodeType.Merchant, 14, 0, 6, 80)]
    [InlineData(20, 9, 9, NodeType.Enemy, 100, 0, 0, 0)]
    public void WhatHasNotComeForLongIsLikely(int battles, int shops, int treasures, NodeType before, params int[] counts)
    {
        using var game = new PlayedGame(() => { });
        var run = new StageProgressData { randomEventBattlePoint = battles, randomEventStorePoint = shops, randomEventRewardPoint = treasures };
        // Each roll from 0 to 99 comes once, so the counts are percentages. One battle point gives
        // 7 and two give 21 less 7 more than one would alone, while twenty fill all hundred and
        // leave nothing for the rest. A merchant just before takes the shop's 4 away, and meetings
        // rise from 76 to 80.
        var outcomes = Enumerable.Range(0, 100).Select(roll => EventDraw.Outcome(roll, run, before)).ToList();
        Assert.Equal(counts, Enum.GetValues<EventOutcome>().Select(kind => outcomes.Count(outcome => outcome == kind)));
    }

    [Fact]
    public void ANodeStaysWhatItHasTurnedInto()
    {
        using var game = new PlayedGame(() => { });
        HashSet<EventOutcome> seen = [];
        for (var i = 0; i < 300; i++)
        {
            var (run, map) = (new StageProgressData { randomEventBattlePoint = 3, randomEventStorePoint = 3, randomEventRewardPoint = 3 }, new Map());
            var outcome = EventDraw.Draw(run, map, NodeType.Enemy);
            seen.Add(outcome);
            Assert.Equal(outcome, EventDraw.Draw(run, map, NodeType.Enemy));

            // Every entry makes the others more likely; what came begins anew.
            int[] points = [run.randomEventBattlePoint, run.randomEventStorePoint, run.randomEventRewardPoint, run.expQuestData.eventNode];
            // Had the second draw counted too, a kind that did not come would stand at 7 and not
            // at 3 + 2 = 5.
            Assert.Equal(outcome switch { EventOutcome.Battle => [1, 5, 5, 0], EventOutcome.Shop => [5, 2, 5, 0], EventOutcome.Treasure => [5, 5, 2, 0], _ => [5, 5, 5, 1] }, points);
        }
        Assert.Equal(4, seen.Count);
        Assert.Equal(EventOutcome.Meeting, EventDraw.Draw(new(), new Map { preRandomEventIndex = 104 }, NodeType.Enemy)); // as older saves have it
    }
}
