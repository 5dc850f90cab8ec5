namespace Game;

/// <summary>Shield for whoever has let a turn pass without an attack.</summary>
public sealed class NoAttackShieldEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_Apply_Shield_NoAttack";

    protected override void Act(WardUse use)
    {
        if (PreTurnNoAttackConditionEffect.HasHeldBack(use.User)) base.Act(use);
        else ShowNothing(use);
    }
}
