namespace Game;

/// <summary>Brings wards for every hit its bearer survives, or obstacles when the player bears it.</summary>
public sealed class DebuffExposeWeakness : SizedStatus
{
    /// <summary>How many for each hit.</summary>
    public int WeaknessAmount { get => Size; set => Size = value; }

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        owner.OnDamaged += OnOwnerDamaged;
    }

    public override void OnRemove() => Owner.OnDamaged -= OnOwnerDamaged;

    private void OnOwnerDamaged(Entity? attacker) => FillField(!Owner.IsPlayer, WeaknessAmount);
}
