namespace Game;

/// <summary>Shield that is left at the next turn start makes its user strike back.</summary>
public sealed class CounterGainOnShieldEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_CounterGainOnShield";

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.CounterGainOnShield, amount);
}
