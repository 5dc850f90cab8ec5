/*
 * Pins down the arithmetic of a hit and what surrounds it: power, shield, statuses, death, a
 * saving relic and the strike back. Most tests prepare both sides of a Duel, strike, and compare
 * HP, shield and the returned result. Which method deals the damage matters, since Attack,
 * TakeDamage, ConsumeHP and DebuffTakeDamage do not heed the same protections or counters. Where
 * an effect comes later, the test runs the game before it looks again.
 */
namespace Game.Tests;

public class HitTests
{
    [Theory]
    // power, Suppression, attack -> HP lost by a bare enemy
    [InlineData(0, 0, 6, 6)]
    [InlineData(3, 0, 10, 13)]
    [InlineData(1, 6, 4, 1)] // nothing goes out, but every hit does 1
    [InlineData(2, 1, 5, 6)]
    public void PowerAddsAndSuppressionTakes(int power, int suppression, int attack, int lost)
    {
        using var duel = new Duel(40);
        duel.Player.AddPower(power);
        if (suppression > 0) duel.Player.Give(eDebuffType.Suppression, suppression);

        // Power is added, Suppression taken away, and the result is at least 1: 2 - 1 + 5 = 6,
        // while 1 - 6 + 4 = -1 still does 1.
        var result = duel.Player.Attack(duel.Enemy, attack);

        Assert.Equal(40 - lost, duel.Enemy.CurrentHp);
        Assert.Equal(lost, result.hpDamage);
    }

    [Fact]
    public void AHitGrowsByVulnerableBeforeTheShieldTakesItsPart()
    {
        using var duel = new Duel(40);
        var (incoming, taken) = (0, 0);
        duel.Enemy.OnDamagedValueHandler += damage => incoming = damage;
        duel.Enemy.OnHpDamagedHandler += damage => taken = damage;
        duel.Player.AddPower(3);
        duel.Enemy.AddShield(5);
        duel.Enemy.Give(eDebuffType.Vulnerable, 2);

        var result = duel.Player.Attack(duel.Enemy, 10);

        // The order decides the numbers. 10 + 3 power = 13 go out, Vulnerable makes 17 of them,
        // the shield takes 5, and 12 reach the HP. If the shield came first, only 8 would be left
        // to grow. The result's totalDamage is the 13 from before the target's statuses.
        Assert.Equal((17, 12), (incoming, taken));
        Assert.Equal((0, 28), (duel.Enemy.ShieldPoint, duel.Enemy.CurrentHp));
        Assert.Equal((13, 12), (result.totalDamage, result.hpDamage));
    }

    [Theory]
    // shield, hit -> shield left, HP lost, charges of Avoidance left
    [InlineData(4, 10, 0, 0, 0)]
    [InlineData(12, 10, 2, 0, 1)]
    public void AvoidanceIsSpentOnlyOnWhatPassesTheShield(int shield, int hit, int shieldLeft, int lost, int charges)
    {
        using var duel = new Duel(40);
        duel.Enemy.AddShield(shield);
        duel.Enemy.Give(eBuffType.Avoidance, 1);

        // A shield of 4 lets 6 of 10 through, and the one charge is spent to cancel them. A shield
        // of 12 takes all 10, keeps 2, and the charge remains.
        duel.Player.Attack(duel.Enemy, hit);

        Assert.Equal((shieldLeft, 40 - lost), (duel.Enemy.ShieldPoint, duel.Enemy.CurrentHp));
        Assert.Equal(charges, duel.Enemy.StatusMgr.GetBuffValue(eBuffType.Avoidance));
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("Avoidance", false)]
    public void ABlowThatIsDodgedIsNotHeardToLand(string statuses, bool isHeard)
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "BroomImp", Statuses = statuses }).AtAim();
        var (foe, audio) = (battle.Enemies[0], battle.Game.Session.Audio);
        battle.Plan(foe, (EnemyPattern.Attack, 6));
        battle.EndTurn();
        // RunUntil returns whether the sound was found in time, so the dodged blow has to stay
        // unheard for the whole limit of 6.
        Assert.Equal(isHeard, battle.Game.RunUntil(() => Array.Exists(audio.Sources.ToArray(), source => source.IsPlaying && source.Clip?.Name == foe.HitSound!.Name), 6));
    }

    [Fact]
    public void EnduranceLetsOneThroughButStatusDamagePassesIt()
    {
        using var duel = new Duel(40);
        duel.Enemy.Give(eBuffType.Endurance, 2);

        duel.Player.Attack(duel.Enemy, 30);
        Assert.Equal(39, duel.Enemy.CurrentHp);

        duel.Enemy.AddShield(10);
        duel.Enemy.DebuffTakeDamage(5);
        // Neither the shield nor Endurance counts here: the shield keeps its 10, and 39 - 5 = 34.
        Assert.Equal((10, 34), (duel.Enemy.ShieldPoint, duel.Enemy.CurrentHp));
    }

    [Fact]
    public void ShieldLastsUntilTheOwnTurnUnlessItIsExtended()
    {
        using var duel = new Duel(40);
        var player = duel.Player;
        player.AddShield(8);
        duel.Enemy.Attack(player, 5);
        Assert.Equal(3, player.ShieldPoint);

        player.Give(eBuffType.ExtendShield, 1);
        player.StartTurn();
        // The extension covers one start of a turn. The next one clears the 3 that were left.
        Assert.Equal(3, player.ShieldPoint);
        player.StartTurn();
        Assert.Equal(0, player.ShieldPoint);
    }

    [Fact]
    public void ADeadCombatantTakesNothingAndDiesOnce()
    {
        using var duel = new Duel(5);
        var deaths = 0;
        duel.Enemy.OnDeadHandler += () => deaths++;

        duel.Player.Attack(duel.Enemy, 25);
        duel.Enemy.ConsumeHP(3, duel.Player);
        // A blow on the dead returns an empty result, and neither this nor the ConsumeHP before it
        // raises OnDeadHandler again.
        Assert.Equal(default, duel.Player.Attack(duel.Enemy, 25));

        Assert.Equal(1, deaths);
        duel.Game.Run(2);
        Assert.False(duel.Enemy.Object.Active);
    }

    [Fact]
    public void DamageIsCountedFromOneOwnTurnToTheNext()
    {
        using var duel = new Duel(40);
        var player = duel.Player;
        player.AddShield(4);
        duel.Enemy.Attack(player, 10);
        player.ConsumeHP(2, player);
        player.DebuffTakeDamage(3);
        // The whole hit of 10 counts, with the 4 that the shield took. The 2 consumed and the 3 of
        // status damage do not, or this would be 15.
        Assert.Equal(10, player.currentCycleDamageTaken);

        player.StartTurn();
        Assert.Equal((10, 0), (player.DamageTakenLastTurn, player.currentCycleDamageTaken));
    }

    [Fact]
    public void PowerNeverFallsBelowNothing()
    {
        using var duel = new Duel(40);
        duel.Player.AddPower(4);
        duel.Player.AddPower(-10);
        Assert.Equal(0, duel.Player.PowerPoint);
        // The floor applies when power is stored, so no debt remains: 4 - 10 gives 0, and 2 more
        // give 2, not -4.
        duel.Player.AddPower(2);
        Assert.Equal(2, duel.Player.PowerPoint);
    }

    [Fact]
    public void ARelicSavesThePlayerOnceAndTheHitLeavesNoTrace()
    {
        using var duel = new Duel(40);
        var player = duel.Player;
        var relic = new SurviveLethalDamageEffect();
        player.RelicMgr.relics.Add(new(new RelicSO { Effect = relic }, relic, IsTemporary: false));
        // Leaves 5 of 50 HP. With the shield of 2, a hit of 7 is just enough to kill.
        player.ConsumeHP(45, player);
        player.AddShield(2);

        Assert.Equal(0, player.TakeDamage(7, duel.Enemy)); // exactly what is left
        Assert.Equal((2, 5, 0), (player.ShieldPoint, player.CurrentHp, player.currentCycleDamageTaken));

        // The relic has been used up, so nothing stops 8 against the same 7.
        player.TakeDamage(8, duel.Enemy);
        Assert.True(player.IsDead);
    }

    [Fact]
    public void AStrikeBackTakesAMomentAndSparesTheDead()
    {
        using var duel = new Duel(40, 5);
        var (living, dying) = (duel.Enemy, duel.Battle.Enemies[1]);
        duel.Player.PerformReflectOrCounterDamage(living, 4);
        duel.Player.PerformReflectOrCounterDamage(dying, 4);
        duel.Game.Run(0.2f);
        Assert.Equal(40, living.CurrentHp);
        // Falls after its strike was ordered but before it lands. That strike must then be
        // dropped, which is why one sound is expected below and not two.
        dying.ConsumeHP(5, null);
        duel.Game.Run(0.3f);

        Assert.Equal((36, 0), (living.CurrentHp, dying.CurrentHp));
        Assert.Single(duel.Game.Session.Audio.Sources.ToArray(), static source => source is { IsPlaying: true, Clip.Name: "slashHit" });

        duel.Game.Run(0.7f);
        Assert.False(duel.Player.isCounterAttack);
        Assert.Empty(duel.Game.Faults);
    }
}
