namespace Game;

/// <summary>The basic ward's attack; relics and the field can make it stronger.</summary>
public sealed class BasicAttackEffect : AttackEffect, IDynamicDescription
{
    public override string Description => GetDynamicDescription(null);
    public override string GetDynamicDescription(Scroll? scroll) => throw new NotImplementedException();
    public string GetStaticDescription() => base.Description;

    public int GetRelicBonusDamage(Player? player) => throw new NotImplementedException();
    public override int ApplyCommonDamageBonuses(Player user, ScrollSO? scrollSO, int initialDamage) => throw new NotImplementedException();
    public override int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) => throw new NotImplementedException();
}
