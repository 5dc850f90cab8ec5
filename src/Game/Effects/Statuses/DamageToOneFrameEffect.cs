namespace Game;

/// <summary>Every hit costs its user a single point.</summary>
public sealed class DamageToOneFrameEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_DamageOneThisTurn";

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.Endurance, amount);
}
