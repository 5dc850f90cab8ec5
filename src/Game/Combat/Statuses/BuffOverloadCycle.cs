namespace Game;

/// <summary>Brings waiting wards sooner when the player lost HP in its own turn; an enemy's lets them wait longer.</summary>
public sealed class BuffOverloadCycle : StatusBase
{
    public int TargetCount { get; set; }
    public int DecreaseAmount { get; set; }

    protected override object[] Numbers => [GetDisplayValue(), TargetCount, DecreaseAmount];

    public override bool Accepts(object? extraData) => extraData is (int, int) || TargetCount > 0 && base.Accepts(extraData);

    /// <param name="extraData">Two numbers: how many wards, and by how many turns.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is (int count, int turns)) (TargetCount, DecreaseAmount) = (count, turns);
    }

    public override void StatusEffect()
    {
        if (!Owner.HasLostHpMyTurn || ScrollSpawner.instance.Alive() is not { } spawner) return;
        if (Owner.IsPlayer) spawner.DecreaseRandomWaitingCooldown(TargetCount, DecreaseAmount);
        else spawner.IncreaseWaitingCooldownPriority(TargetCount, DecreaseAmount);
    }
}
