namespace Game;

/// <summary>Strikes again when nothing was attacked before it this turn.</summary>
public sealed class ExclusiveAttackEffect : RepeatedAttackEffect
{
    public override string? DeckDescKey => "Deck_ExclusiveAttack";

    protected override bool IsRepeated(WardUse use, Entity target) => !use.User.DidAttackThisTurn;
}
