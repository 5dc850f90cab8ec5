/*
 * Checks that the damage an enemy announces is the damage it then does, and that its plan is
 * chosen and played by rule. Steps come either from EnemyPatternSetup, which fills SetPatternList
 * from one of the enemy's pattern lists, or singly from Plan, whose icons stand in ActionIconList
 * in the order of planning. An icon's GetValue is read again after the battle changes, without
 * planning anew. Steps begun with Start play out over game time, so HP is compared only after the
 * game has run.
 */
namespace Game.Tests;

public class IntentTests
{
    /// <summary>
    /// Equal bounds leave the value of a step nothing to chance, so the tests can expect exact
    /// numbers.
    /// </summary>
    private static Pattern Attack(int value) => new() { patternName = EnemyPattern.Attack, minValue = value, maxValue = value };
    private static Pattern Shield(int value) => new() { patternName = EnemyPattern.Shield, minValue = value, maxValue = value };

    [Fact]
    public void TheSameTurnNeverComesThreeTimesInARow()
    {
        using var duel = new Duel();
        // The two lists differ only in the value of their attack, so 1 or 2 in SetPatternList
        // tells which list was chosen.
        var enemy = duel.NewEnemy(40, new PatternList { patternList = [Attack(1)] }, new PatternList { patternList = [Attack(2)] });
        List<int> chosen = [];
        for (var turn = 0; turn < 200; turn++)
        {
            enemy.EnemyPatternSetup(duel.Player);
            chosen.Add(enemy.SetPatternList[0].value);
            duel.Game.RunFrames(1); // the icons of the last plan leave
        }

        // The indices run from 2 to 199, each compared with the two turns before it.
        Assert.DoesNotContain(Enumerable.Range(2, 198), i => chosen[i] == chosen[i - 1] && chosen[i] == chosen[i - 2]);
        // Two in a row must occur at least once. Without this, an enemy that merely alternated
        // between its lists would pass too.
        Assert.Contains(Enumerable.Range(1, 199), i => chosen[i] == chosen[i - 1]);
    }

    [Fact]
    public void AnAttackOfNothingRepeatsTheStepBefore()
    {
        using var duel = new Duel();
        var enemy = duel.NewEnemy(40, new PatternList { patternList = [Attack(6), Attack(0), Shield(4)] });

        enemy.EnemyPatternSetup(duel.Player);

        // The 0 in the middle takes over the 6 before it. Both attacks count in attackCount, and
        // the shield does not.
        Assert.Equal([6, 6, 4], enemy.SetPatternList.Select(step => step.value));
        Assert.Equal(2, enemy.attackCount);
    }

    [Fact]
    public void TheShownDamageIsWhatTheAttackDoes()
    {
        using var duel = new Duel(40);
        duel.Enemy.curTarget = duel.Player;
        duel.Enemy.AddPower(2);
        duel.Enemy.Give(eDebuffType.Chills, 2);
        duel.Player.Give(eDebuffType.Vulnerable, 2);

        var shown = duel.Enemy.EnemyComputeDamage(7);
        duel.Enemy.Attack(duel.Player, 7);

        // Both roundings matter: 5.6 becomes 6, and 8 x 1.3 = 10.4 becomes 10. The exact number is
        // checked as well, since the icon and the blow could otherwise agree on a wrong one.
        Assert.Equal(10, shown); // 0.8 x 7 = 6, and 2, times 1.3
        Assert.Equal(50 - shown, duel.Player.CurrentHp);
    }

    /// <summary>Foes act front to back, and each of its steps counts once.</summary>
    [Fact]
    public void ABlowIsAnnouncedWithAllThatComesBeforeIt()
    {
        using var duel = new Duel(40, 40);
        var (front, back) = (duel.Enemy, duel.Battle.Enemies[1]);
        front.Plan(new Pattern { patternName = EnemyPattern.Debuff, debuffType = eDebuffType.Vulnerable, minValue = 1, maxValue = 1 });
        back.curTarget = duel.Player;
        back.Plan(new Pattern { patternName = EnemyPattern.Strength, minValue = 2, maxValue = 2 });
        back.Plan(Attack(8));
        duel.Battle.ComputeEnemyState();
        var blow = back.ActionIconList[1];
        // The front foe's Vulnerable and the back foe's own Strength both come before the blow: (8
        // + 2) x 1.3 = 13.
        Assert.Equal(13, blow.GetValue());
        duel.Player.Give(eBuffType.DebuffImmunity, 1);
        // Immunity will refuse the planned Vulnerable, which leaves 8 + 2 = 10.
        Assert.Equal(10, blow.GetValue());
        duel.Player.StatusMgr.RemoveBuff(eBuffType.DebuffImmunity);
        Assert.Equal(13, blow.GetValue());
        front.TakeDamage(99, duel.Player);
        // The dead front foe will not bring its Vulnerable, so the factor of 1.3 is gone although
        // immunity is too.
        Assert.Equal(10, blow.GetValue());

        back.OnEffectExecutedHandler += () => back.Stop(false);
        back.Start(back.EnemyPatternPlay(duel.Player));
        duel.Game.Run(0.2f);
        // Strength has now been played and the blow has not. The 2 has moved from the plan into
        // PowerPoint, and the icon must still say 10; counting it in both places would give 12.
        Assert.Equal((2, 10), (back.PowerPoint, blow.GetValue()));
        duel.Game.Run(2);
        Assert.Equal(40, duel.Player.CurrentHp);
    }

    [Fact]
    public void WhatARefusalHasUsedUpIsCountedOnNoMore()
    {
        using var duel = new Duel(40);
        var foe = duel.Enemy;
        foe.curTarget = duel.Player;
        foreach (var type in new[] { eDebuffType.Chills, eDebuffType.Vulnerable }) foe.Plan(new Pattern { patternName = EnemyPattern.Debuff, debuffType = type, minValue = 1, maxValue = 1 });
        foe.Plan(Attack(10));
        // Two refusals are just enough for Chills and Vulnerable, so the blow keeps its plain 10.
        duel.Player.Give(eBuffType.DebuffImmunity, 2);
        Assert.Equal(10, foe.ActionIconList[2].GetValue());
        duel.Player.Give(eDebuffType.Poison, 2);
        // Refusing the poison uses up one of the two. The other goes to Chills, which is planned
        // first, so Vulnerable gets through and the blow rises to 13.
        Assert.Equal(13, foe.ActionIconList[2].GetValue());
    }

    /// <summary>The last lords strike first on the last watch, when the player's statuses have just lost a turn.</summary>
    [Theory]
    [InlineData(19, 13)]
    [InlineData(20, 10)]
    public void WhatEndsBeforeABlowIsNotAnnouncedWithIt(int watch, int announced)
    {
        using var battle = new PlayedBattle(new BattleSetup { Act = 2, Node = NodeType.Boss, Watch = watch, Enemies = "TheHungryGate" }).AtAim();
        var (gate, hp) = (battle.Enemies[0], battle.Player.CurrentHp);
        // 9 and a tenth is 9.9, shown as 10, and Vulnerable makes it 13. On watch 19 the single
        // turn of Vulnerable still holds when the blow falls; on watch 20 it has run out by then,
        // so 10 is announced.
        battle.Plan(gate, (EnemyPattern.Attack, 9)); // the watch adds a tenth
        battle.Player.Give(eDebuffType.Vulnerable, 1);
        Assert.Equal(announced, gate.ActionIconList[0].GetValue());
        battle.PassTurn();
        Assert.Equal(hp - announced, battle.Player.CurrentHp);
    }

    /// <summary>Ten turns on the last watch, in which every number on an icon must be true.</summary>
    [Theory]
    [InlineData("DrumImp")]
    [InlineData("SandalImp")]
    [InlineData("QuillRoc")]
    [InlineData("TheQuarrellingKing")]
    [InlineData("TheLanternBride")]
    public void FoesStrikeAsTheyAnnounce(string foe) => Assert.Empty(IntentTrial.Run(foe, watch: 20, turns: 10, seed: 5));

    [Fact]
    public void AnEnemyPlaysItsStepsUntilTheBattleIsDecided()
    {
        using var duel = new Duel();
        var enemy = duel.NewEnemy(40, new PatternList { patternList = [Shield(4), Attack(6), Attack(6)] });
        var steps = 0;
        // Stop receives true only after the second step, which ends the play there: the shield of
        // 4 stands, one attack takes 50 to 44, and the second attack never comes. The pattern then
        // does not count as ended.
        enemy.OnEffectExecutedHandler += () => enemy.Stop(++steps == 2);
        enemy.EnemyPatternSetup(duel.Player);

        enemy.Start(enemy.EnemyPatternPlay(duel.Player));
        duel.Game.Run(5);

        Assert.Equal((4, 44), (enemy.ShieldPoint, duel.Player.CurrentHp));
        Assert.False(enemy.isPatternEnd);
    }
}
