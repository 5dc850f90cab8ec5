namespace Game.Tests;

public class IntentTests
{
    private static Pattern Attack(int value) => new() { patternName = EnemyPattern.Attack, minValue = value, maxValue = value };
    private static Pattern Shield(int value) => new() { patternName = EnemyPattern.Shield, minValue = value, maxValue = value };

    [Fact]
    public void TheSameTurnNeverComesThreeTimesInARow()
    {
        using var duel = new Duel();
        var enemy = duel.NewEnemy(40, new PatternList { patternList = [Attack(1)] }, new PatternList { patternList = [Attack(2)] });
        List<int> chosen = [];
        for (var turn = 0; turn < 200; turn++)
        {
            enemy.EnemyPatternSetup(duel.Player);
            chosen.Add(enemy.SetPatternList[0].value);
        }

        Assert.DoesNotContain(Enumerable.Range(2, 198), i => chosen[i] == chosen[i - 1] && chosen[i] == chosen[i - 2]);
        Assert.Contains(Enumerable.Range(1, 199), i => chosen[i] == chosen[i - 1]);
    }

    [Fact]
    public void AnAttackOfNothingRepeatsTheStepBefore()
    {
        using var duel = new Duel();
        var enemy = duel.NewEnemy(40, new PatternList { patternList = [Attack(6), Attack(0), Shield(4)] });

        enemy.EnemyPatternSetup(duel.Player);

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

        Assert.Equal(10, shown); // 0.8 x 7 = 6, and 2, times 1.3
        Assert.Equal(50 - shown, duel.Player.CurrentHp);
    }

    [Fact]
    public void AnEnemyPlaysItsStepsUntilTheBattleIsDecided()
    {
        using var duel = new Duel();
        var enemy = duel.NewEnemy(40, new PatternList { patternList = [Shield(4), Attack(6), Attack(6)] });
        var steps = 0;
        enemy.OnEffectExecutedHandler += () => enemy.Stop(++steps == 2);
        enemy.EnemyPatternSetup(duel.Player);

        enemy.Start(enemy.EnemyPatternPlay(duel.Player));
        duel.Game.Run(5);

        Assert.Equal((4, 44), (enemy.ShieldPoint, duel.Player.CurrentHp));
        Assert.False(enemy.isPatternEnd);
    }
}
