namespace Game;

/// <summary>Strikes again for whoever was hurt in the own turn.</summary>
public sealed class DoubleDamageIfDamagedOnMyTurnEffect : RepeatedAttackEffect
{
    public override string? DeckDescKey => "Deck_DoubleDamageIfDamagedOnMyTurn";
    public override string description => Describe(value, multiplier);

    protected override bool IsRepeated(WardUse use, Entity target) => use.User.HasTakenDamageMyTurn;
}
