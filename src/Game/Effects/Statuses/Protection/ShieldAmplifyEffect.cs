/*
 * Adds ShieldAmplify to the user with value and multiplier as they are: the share of the use
 * changes neither.
 */
namespace Game;

/// <summary>Multiplies the shield that is gained.</summary>
public sealed class ShieldAmplifyEffect : BuffEffect
{
    public float multiplier { get; init; }

    public override string? DeckDescKey => "Deck_ShieldAmplify";
    public override string description => Describe(multiplier);

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.ShieldAmplify, value, multiplier);
}
