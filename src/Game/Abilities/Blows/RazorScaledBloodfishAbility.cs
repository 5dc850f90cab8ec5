namespace Game;

/// <summary>Leaves wounds: every attack that costs the player HP makes it bleed.</summary>
public sealed class RazorScaledBloodfishAbility : EnemyAbilityBase
{
    private UIEntityBuffItem sign = null!;

    protected override void SetAbility()
    {
        sign = _selfEnemy.ShowAbility(0, static () => Describe(eAbilityType.Bite, "Bite", "Bleeding", []));
        _selfEnemy.OnHpAttackHandler += _ => Bite();
    }

    private void Bite()
    {
        sign.UseBuffItem(0);
        Player.StatusMgr.AddBuff(eDebuffType.Bleeding, 1);
    }
}
