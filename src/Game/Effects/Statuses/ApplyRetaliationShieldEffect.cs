namespace Game;

/// <summary>Whoever hits its user takes the shield that is left.</summary>
public sealed class ApplyRetaliationShieldEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_RetaliationShield";
    protected override Wait Pause => Wait.Frame;

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.Retribution, amount);
}
