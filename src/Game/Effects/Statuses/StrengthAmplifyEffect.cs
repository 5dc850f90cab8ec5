/*
 * Adds StrengthAmplify to the user with value and multiplier unscaled, in the same order in which
 * the text shows them.
 */
namespace Game;

/// <summary>Multiplies the power that is gained.</summary>
public sealed class StrengthAmplifyEffect : BuffEffect
{
    public float multiplier { get; init; }

    public override string? DeckDescKey => "Deck_StrengthAmplify";
    public override string description => Describe(value, multiplier);

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.StrengthAmplify, value, multiplier);
}
