namespace Game;

/// <summary>Shield stays into the next turn.</summary>
public sealed class ExtendShieldBuffEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_Persistent_Shield";
    protected override Wait Pause => Wait.Seconds(0.3f);

    /// <summary>An enemy keeps it one turn for each fold, whatever the ward says.</summary>
    protected override int? AmountForEnemy(float fold) => Fold(1, fold);

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.ExtendShield, amount);
}
