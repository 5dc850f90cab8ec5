namespace Game;

/// <summary>Brings waiting wards sooner after a turn without an attack.</summary>
public sealed class BuffDecreaseCooldownOnNoAttack : StatusBase
{
    public int TargetCount { get; set; }
    public int reduceAmount { get; set; }

    protected override object[] Numbers => [GetDisplayValue(), TargetCount];

    public override bool Accepts(object? extraData) => extraData is (int, int) || TargetCount > 0 && base.Accepts(extraData);

    /// <param name="extraData">Two numbers: how many wards, and by how many turns; without them as the template says.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is (int count, int turns)) (TargetCount, reduceAmount) = (count, turns);
    }

    public override void StatusEffect()
    {
        if (Owner is not Player { PlayerTurnCount: > 0, DidAttackLastTurn: false } || !ScrollSpawner.instance.Exists) return;
        ScrollSpawner.instance.DecreaseRandomWaitingCooldown(TargetCount, reduceAmount);
        Owner.PlayPositiveAnim();
    }
}
