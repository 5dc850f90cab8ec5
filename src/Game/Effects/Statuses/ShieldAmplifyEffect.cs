/*
 * Supplies only the grant and the enemy's amount; OwnStatusEffect runs the steps around them.
 */
namespace Game;

/// <summary>Multiplies the shield that is gained.</summary>
public sealed class ShieldAmplifyEffect : OwnStatusEffect
{
    public float multiplier { get; init; }

    public override string? DeckDescKey => "Deck_ShieldAmplify";
    public override string description => Describe(multiplier);

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.ShieldAmplify, amount, multiplier);
    /// <summary>
    /// Replaces the folding, so an enemy gets the whole value, whatever fold is.
    /// </summary>
    protected override int? AmountForEnemy(float fold) => value;
}
