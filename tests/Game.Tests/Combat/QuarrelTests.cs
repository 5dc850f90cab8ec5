namespace Game.Tests;

/// <summary>What answers a blow or a loss, when several such rules meet.</summary>
public sealed class QuarrelTests : IDisposable
{
    private readonly Duel duel = new(40, 40);
    private readonly Player me;
    private readonly Enemy foe;

    public QuarrelTests() => (me, foe) = (duel.Player, duel.Enemy);

    public void Dispose()
    {
        Assert.Empty(duel.Game.Faults);
        duel.Dispose();
    }

    /// <summary>Also when they fall after the blow, with their answer on its way.</summary>
    [Theory]
    [InlineData(eBuffType.Counter, false)]
    [InlineData(eBuffType.Retribution, false)]
    [InlineData(eBuffType.Counter, true)]
    [InlineData(eBuffType.Retribution, true)]
    public void TheDeadDoNotAnswer(eBuffType answer, bool isPlayer)
    {
        Entity fallen = isPlayer ? me : foe, other = isPlayer ? foe : me;
        fallen.AddShield(5);
        fallen.Give(answer, 3);
        var hp = other.CurrentHp;
        other.Attack(fallen, 2);
        duel.Game.Run(0.1f);
        fallen.ConsumeHP(99, attacker: null);
        duel.Game.Run(1);
        Assert.Equal((hp, 0, false), (other.CurrentHp, other.enemyActionTime, fallen.isCounterAttack));
    }

    /// <summary>The loss hurts a second time while it is being told.</summary>
    [Fact]
    public void WhoDiesOfTheAnswerToALossDiesOnce()
    {
        var deaths = 0;
        foe.OnDeadHandler += () => deaths++;
        foe.OnHpDamagedHandler += _ => foe.ConsumeHP(99, attacker: null);
        foe.ConsumeHP(1, attacker: null);
        Assert.Equal(1, deaths);
    }

    /// <summary>Some take another shape in place of death.</summary>
    [Fact]
    public void WhoIsBroughtBackWhileTheLossIsToldDoesNotDie()
    {
        foe.OnDeadHandler += () => Assert.Fail("It died.");
        foe.OnHpDamagedHandler += _ => foe.Stats.SetCurrentHp(12);
        foe.ConsumeHP(99, attacker: null);
        duel.Game.Run(3);
        Assert.True(foe is { CurrentHp: 12, Object.Active: true });
    }

    [Fact]
    public void AScarDoesNotTearItselfOpen()
    {
        me.Give(eDebuffType.SharedSuffering, 3, 4);
        me.ConsumeHP(1, me);
        Assert.Equal(50 - 1 - 4, me.CurrentHp);
    }

    /// <summary>The player's loss hurts the enemy, which strikes back, which is a loss again.</summary>
    [Theory]
    [InlineData(eBuffType.Counter, 4)]
    [InlineData(eBuffType.Retribution, 6)]
    public void AnAnswerIsNotAnsweredAgain(eBuffType answer, int struck)
    {
        foe.AddShield(10);
        foe.Give(answer, 4);
        foe.Give(eDebuffType.SharedSuffering, 3, 4);
        me.ConsumeHP(1, me);
        duel.Game.Run(5);
        Assert.Equal((50 - 1 - struck, 10 - 4), (me.CurrentHp, foe.ShieldPoint));
    }
}
