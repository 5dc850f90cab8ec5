namespace Game;

/// <summary>Multiplies the power that is gained.</summary>
public sealed class StrengthAmplifyEffect : BuffEffect
{
    public float multiplier { get; init; }

    public override string? DeckDescKey => "Deck_StrengthAmplify";
    public override string description => Describe(value, multiplier);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
