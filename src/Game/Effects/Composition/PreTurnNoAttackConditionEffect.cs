namespace Game;

/// <summary>Runs other effects when their user has let a turn pass without an attack.</summary>
public class PreTurnNoAttackConditionEffect : BaseDeckEffect
{
    public List<BaseDeckEffect> nestedEffects { get; init; } = [];

    public override string? DeckDescKey => "Effect_Condition_NoAttack";
    public override string Description => throw new NotImplementedException();

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
