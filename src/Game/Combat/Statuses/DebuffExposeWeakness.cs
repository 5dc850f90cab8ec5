namespace Game;

/// <summary>Brings wards for every hit its bearer survives, or obstacles when the player bears it.</summary>
public sealed class DebuffExposeWeakness : StatusBase
{
    public int WeaknessAmount { get; set; } = 1;

    protected override object[] Numbers => [BaseValue, WeaknessAmount];

    /// <param name="extraData">How many for each hit; without it as the template says.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int count) WeaknessAmount = count;
        owner.OnDamaged += OnOwnerDamaged;
    }

    public override void OnApply(int value, object? extraData)
    {
        if (extraData is int count) WeaknessAmount += count;
        GiveEffectPlay();
    }

    public override void OnRemove() => Owner.OnDamaged -= OnOwnerDamaged;

    private void OnOwnerDamaged(Entity? attacker) => FillField(!Owner.IsPlayer, WeaknessAmount);
}
