namespace Game;

/// <summary>Poisons the bearer whenever the one who gave it loses HP.</summary>
public sealed class DebuffPainRebound : StatusBase
{
    private Entity? caster;

    /// <summary>How long it lasts, whatever its value.</summary>
    public int debuffTurn { get; set; } = 2;
    public int PoisonAmount { get; private set; }

    protected override object[] Numbers => [BaseValue, PoisonAmount];

    public override bool Accepts(object? extraData) => extraData is Entity;

    /// <param name="extraData">The combatant who gives it.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(debuffTurn, owner, extraData);
        PoisonAmount = value;
        caster = extraData as Entity;
        caster.Alive()?.OnHpDamagedHandler += OnCasterDamaged;
    }

    public override void OnRemove() => caster.Alive()?.OnHpDamagedHandler -= OnCasterDamaged;

    private void OnCasterDamaged(int lost)
    {
        if (!Owner.IsDead) Owner.ApplyPoisonDamage((caster as Player).Alive()?.RelicMgr.ModifyDebuffValue(eDebuffType.Poison, PoisonAmount) ?? PoisonAmount);
    }
}
