/*
 * Scales the lantern's strength by the use's share, but not its duration. Only a true answer from
 * SummonWisp counts as a gain; false or a missing effect manager shows nothing.
 */
namespace Game;

/// <summary>Lights a lantern that strikes for its user.</summary>
public sealed class SummonEffect : ActingEffect
{
    /// <summary>In turns.</summary>
    public int summonDuration { get; init; } = 3;

    public override string? DeckDescKey => "Deck_Summon_Wisp";
    public override string description => Describe(summonDuration, value);

    protected override void Act(WardUse use)
    {
        if (use.Effects?.SummonWisp(use.User, summonDuration, use.ShareOf(value)) == true) ShowGain(use);
        else ShowNothing(use);
    }
}
