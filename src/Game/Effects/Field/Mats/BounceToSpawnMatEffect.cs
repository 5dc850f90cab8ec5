namespace Game;

/// <summary>A mat for every so many bounces of this turn.</summary>
public sealed class BounceToSpawnMatEffect : MatEffect
{
    public int bounceThreshold { get; init; } = 2;

    public override string? DeckDescKey => "Deck_BounceToSpawnMat";
    public override string description => Describe(bounceThreshold, value);

    protected override int CountFor(WardUse use) => bounceThreshold > 0 ? use.Bounces / bounceThreshold * value : 0;
}
