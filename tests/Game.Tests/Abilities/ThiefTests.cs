/*
 * Follows the coins in battles against two foes that steal them: from the run's gold into the
 * thief's purse, and back when it falls. Meet sets the gold before the battle begins, and Loot
 * reads the purse from the thief's sign. Gold and purse are compared together after a theft, so no
 * coin can vanish or appear.
 */
namespace Game.Tests;

public class ThiefTests
{
    /// <summary>The rent is all there is when that is less; whoever has nothing is shouted at, once, and thrown out.</summary>
    [Fact]
    public void TheRentHogTakesTheRentAndGivesItBackWhenItFalls()
    {
        using var battle = Meet("TheRentHog", coins: 30);
        var hog = battle.Enemies[0];
        var rent = ((GoldenBoarAbility)hog.AbilityBase!).stealGold;
        var feats = new Feats();
        // Has to be in place before the first theft, or a feat unlocked there would go unrecorded.
        AchievementManager.Install(feats);
        // Remembered because coins that come back must not count as newly earned.
        var earned = Run.expQuestData.getGold;

        battle.Plan(hog, 0);
        Assert.Contains(rent.ToString(), hog.ActionIconList[0].DescInfo.Description);
        EndTurn(battle);
        Assert.Equal((30 - rent, rent), (Run.gold, Loot(hog)));
        Assert.Empty(feats.Unlocked);

        battle.Plan(hog, 0);
        EndTurn(battle);
        // The second demand finds less than the rent and takes what is left, so the purse holds
        // all 30.
        Assert.Equal((0, 30), (Run.gold, Loot(hog)));
        Assert.Equal([eAchievement.EnemyAbilities_GeumDwaeji_3], feats.Unlocked);

        // The eviction is recognised by its number of steps.
        var eviction = hog.EnemyPatternList[2].patternList.Count;
        for (var turn = 0; turn < 2; turn++)
        {
            Assert.Equal(eviction, hog.SetPatternList.Count);
            battle.EndTurn();
            // In the second turn RunUntil has to run out of time and return false: he threatens
            // just once.
            Assert.Equal(turn == 0, battle.Game.RunUntil(() => hog.entityMessage!.messageObj.Active, 8));
            Assert.StartsWith("EntityDialogue/32004", hog.entityMessage!.messageTxt.Term);
            battle.UntilNext();
        }

        hog.ConsumeHP(hog.CurrentHp, battle.Player);
        Assert.Equal((30, earned), (Run.gold, Run.expQuestData.getGold));
        Assert.Empty(battle.Faults);
    }

    /// <summary>Three turns of blows, one of care, and it is gone with everything, unless somebody stops it. Its word stays until it has been read.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void DeepSleeveTakesCoinsWithEveryBlowAndThenItsLeave(bool isStopped)
    {
        // 25 coins make the second theft fall short: the first takes 20, the second the last 5,
        // the third nothing.
        using var battle = Meet("DeepSleeve", coins: 25);
        var thief = battle.Enemies[0];
        battle.Plan(thief, 0);
        EndTurn(battle);
        Assert.Equal((5, 20), (Run.gold, Loot(thief)));
        battle.Plan(thief, 0);
        EndTurn(battle);
        Assert.Equal((0, 25), (Run.gold, Loot(thief)));
        EndTurn(battle);
        Assert.Equal([EnemyPattern.Shield], thief.SetPatternList.Select(step => step.patternName));
        EndTurn(battle);
        Assert.Equal("Gone", thief.ActionIconList[0].DescInfo.Title);

        // Claims a higher game speed, so that the parting word is checked while the battle runs
        // fast.
        Time.Claim(TimeRank.GameSpeed, 3, battle.Player);
        if (isStopped) thief.ConsumeHP(thief.CurrentHp, battle.Player);
        else battle.EndTurn();
        Assert.True(battle.UntilOver());
        // Both ways count as won; stopping the thief decides only whether the 25 coins come back.
        Assert.Equal((eResultState.Won, isStopped ? 25 : 0), (battle.Battle.CurrentResultState, Run.gold));
        var word = thief.entityMessage!.messageObj;
        Assert.Equal(!isStopped, word.ActiveInTree);
        battle.Game.Run(1.5f);
        Assert.False(word.ActiveInTree);
        Assert.False(thief._descHandler!.Object.Active); // or keys would lead to where nobody stands
        Assert.Empty(battle.Faults);
    }

    private static StageProgressData Run => GameDataManager.instance.Saves.Run;

    private static PlayedBattle Meet(string foe, int coins)
    {
        // Arrange prepares the run before the battle is built from it; the high HP outlasts
        // several turns of blows.
        var battle = new PlayedBattle(new BattleSetup { Enemies = foe, Arrange = game =>
        {
            game.Saves.Run.gold = coins;
            game.Saves.Run.saveStats = new SaveStats(999, 999);
        } });
        battle.UntilAim();
        return battle;
    }

    private static void EndTurn(PlayedBattle battle)
    {
        battle.PassTurn();
    }

    /// <summary>What the sign of its purse says.</summary>
    private static int Loot(Enemy thief) => thief.BuffAbilityList.Single(sign => sign.DescInfo.Type is eAbilityType.Purse).GetValue();
}
