/*
 * Checks that shots set off by the player's own HP loss neither use up what waits for the next
 * ward nor set off further shots. LostToBarrage causes one such loss and returns the HP that all
 * enemies lost together.
 */
namespace Game.Tests;

/// <summary>The shots that answer a loss of HP in the own turn.</summary>
public sealed class BarrageTests
{
    [Fact]
    public void ABarrageLeavesToTheNextWardWhatWaitsForIt()
    {
        using var trial = new WardTrial();
        var me = trial.Player;
        me.Give(eBuffType.GuaranteedCritical, 1);
        me.PlayerStateManager!.AddPoisonOnNextAttack(2);
        me.Give(eBuffType.PoisonOnNextAttack, 2);
        Assert.Equal(7, LostToBarrage(trial));
        // The critical hit and the poison are still there for this strike, although a barrage came
        // before it.
        Assert.Equal("foes -12 0 0, no GuaranteedCritical, no PoisonOnNextAttack, foe 1 Poison 2", trial.Use(WardTrial.Strike()));
        Assert.Equal(7, LostToBarrage(trial));
        // Still the 2 from the strike: the second barrage added no poison.
        Assert.Equal(2, trial.Enemies.Sum(enemy => enemy.StatusMgr.GetDebuffValue(eDebuffType.Poison)));
    }

    /// <summary>Neither by what a relic takes for each attack, nor by those it hits.</summary>
    [Fact]
    public void ABarrageDoesNotSetItselfOff()
    {
        using var trial = new WardTrial(new DoubleEdgedBladeEffect { selfDamageAmount = 2 });
        foreach (var enemy in trial.Enemies) enemy.Give(eBuffType.Counter, 3);
        var hp = trial.Player.CurrentHp;
        Assert.Equal(7, LostToBarrage(trial));
        trial.Game.Run(10);
        // The player loses 1 to the trigger, 2 to the relic and 3 to the counter.
        Assert.Equal(hp - 1 - 2 - 3, trial.Player.CurrentHp);
        Assert.Equal(0, trial.Battle.PendingAutoAttacksCount);
    }

    private static int LostToBarrage(WardTrial trial)
    {
        var before = trial.Enemies.Sum(enemy => enemy.CurrentHp);
        // Given once per trial, so a second call does not stack it.
        if (!trial.Player.StatusMgr.HasBuffType(eBuffType.DamageRandomEnemyOnHPLoss)) trial.Player.Give(eBuffType.DamageRandomEnemyOnHPLoss, 7, 2);
        trial.Player.ConsumeHP(1, trial.Player);
        trial.Game.Run(3);
        return before - trial.Enemies.Sum(enemy => enemy.CurrentHp);
    }
}
