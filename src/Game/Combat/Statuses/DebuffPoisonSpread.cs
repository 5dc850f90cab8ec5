/*
 * Waits for the bearer's death, then hands a percentage of its poison to Reach, where the subclass
 * decides what that share does to one randomly picked living enemy.
 */
namespace Game;

/// <summary>A share of the bearer's poison goes to another enemy when the bearer dies.</summary>
public abstract class DebuffPoisonSpread : StatusBase
{
    /// <summary>The share in percent.</summary>
    public int StackValue => BaseValue;

    protected override object[] Numbers => [StackValue];

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        owner.OnDeadHandler += Spread;
    }

    public override void OnApply(int value, object? extraData)
    {
        BaseValue += value;
        GiveEffectPlay();
    }

    public override void OnRemove() => Owner.OnDeadHandler -= Spread;

    protected abstract void Reach(Enemy enemy, int share);

    private void Spread()
    {
        // Leaving the event first keeps a repeated death signal from spreading twice.
        Owner.OnDeadHandler -= Spread;
        // Poison 10 at 50 percent gives 5; multiplying as long keeps large stacks from overflowing
        // int.
        var share = Rounding.RoundEven(0.01f * Rounding.Saturate((long)Owner.StatusMgr.GetDebuffValue(eDebuffType.Poison) * StackValue));
        if (share <= 0 || Owner.BattleSystem?.AliveEnemies is not { Count: > 0 } others) return;
        Reach(Rng.Pick(others), share);
    }
}
