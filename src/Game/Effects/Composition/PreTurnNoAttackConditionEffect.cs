namespace Game;

/// <summary>Runs other effects when their user has let a turn pass without an attack.</summary>
public sealed class PreTurnNoAttackConditionEffect : WrapperEffect
{
    public override string? DeckDescKey => "Effect_Condition_NoAttack";
    public override string description => WardText.Lead(Describe(), NestedDescription);

    /// <summary>True when the last turn passed without an attack. The first turn of a battle has none before it.</summary>
    public static bool HasHeldBack(Entity user) => user.BattleSystem is { Player.PlayerTurnCount: > 1 } && !user.DidAttackLastTurn;

    protected override int TimesFor(WardUse use) => HasHeldBack(use.User) ? 1 : 0;
}
