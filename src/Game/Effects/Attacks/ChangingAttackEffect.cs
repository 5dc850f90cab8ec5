namespace Game;

/// <summary>An attack whose damage changes with every use in a battle.</summary>
public abstract class ChangingAttackEffect : AttackEffect
{
    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) =>
        ApplyCommonDamageBonuses(user, scrollSO, RollCritical(user, DamageOf(RunningCard(scrollSO))));

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        yield return user.Start(base.Execute(user, scrollSO));
        BattleUses.Count(RunningCard(scrollSO));
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        yield return enemy.Start(base.Execute(enemy, scrollSO, fold));
        BattleUses.Count(RunningCard(scrollSO));
    }

    protected abstract int DamageOf(DeckData? card);
}
