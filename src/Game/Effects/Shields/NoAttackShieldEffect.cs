namespace Game;

/// <summary>Shield for whoever has let a turn pass without an attack.</summary>
public sealed class NoAttackShieldEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_Apply_Shield_NoAttack";

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        if (PreTurnNoAttackConditionEffect.HasHeldBack(user))
        {
            user.AddShield(GetShieldAmount(user, scrollSO));
            user.PlayPositiveAnim();
        }
        yield return Wait.Seconds(delay);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        if (PreTurnNoAttackConditionEffect.HasHeldBack(enemy)) enemy.AddShield(Fold(value, fold));
        yield return Wait.Seconds(delay);
    }
}
