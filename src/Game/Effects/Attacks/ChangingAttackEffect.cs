namespace Game;

/// <summary>An attack whose damage changes with every use in a battle.</summary>
public abstract class ChangingAttackEffect : AttackEffect
{
    public override Steps Execute(WardUse use)
    {
        yield return use.User.Start(base.Execute(use));
        BattleUses.Count(use.Card);
    }

    protected override int GetDamageAmount(WardUse use) => RollCritical(use.User, DamageOf(use.Card)) + use.GainedDamage;

    protected abstract int DamageOf(DeckData? card);
}
