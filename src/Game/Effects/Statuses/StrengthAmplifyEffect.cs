namespace Game;

/// <summary>Multiplies the power that is gained.</summary>
public sealed class StrengthAmplifyEffect : OwnStatusEffect
{
    public float multiplier { get; init; }

    public override string? DeckDescKey => "Deck_StrengthAmplify";
    public override string description => Describe(value, multiplier);

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.StrengthAmplify, amount, multiplier);
    protected override int? AmountForEnemy(float fold) => value;
}
