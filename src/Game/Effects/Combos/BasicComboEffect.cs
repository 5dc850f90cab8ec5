namespace Game;

/// <summary>A run of basic wards strikes.</summary>
public sealed class BasicComboEffect : ComboEffect
{
    private readonly AttackEffect attack = new();

    public override string? DeckDescKey => "Deck_BasicCombo";

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        StopFollowing();
        attack.value = value;
        return attack.Execute(user, scrollSO);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        StopFollowing();
        attack.value = value;
        return attack.Execute(enemy, scrollSO, fold);
    }

    protected override int StrengthFor(Entity user) => user.ComputeAttackDamage(null, value);
}
