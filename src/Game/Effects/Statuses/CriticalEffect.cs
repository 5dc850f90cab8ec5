namespace Game;

/// <summary>Makes critical hits more likely.</summary>
public sealed class CriticalEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_Increase_Crit_Chance";
    public override string description => Describe(Amount);

    /// <summary>Percent; the value is in tenths of them.</summary>
    protected override int Amount => value / 10;

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.Critical, amount);
}
