namespace Game;

/// <summary>Multiplies the shield that is gained.</summary>
public sealed class ShieldAmplifyEffect : BuffEffect
{
    public float multiplier { get; init; }

    public override string? DeckDescKey => "Deck_ShieldAmplify";
    public override string description => Describe(multiplier);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
