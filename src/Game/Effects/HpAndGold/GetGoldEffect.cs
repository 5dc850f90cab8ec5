namespace Game;

/// <summary>Finds some coins. Enemies have no use for them.</summary>
public sealed class GetGoldEffect : ActingEffect
{
    /// <summary>The most that can be found; the value is the least.</summary>
    public int maxValue { get; init; }

    public override string? DeckDescKey => "Deck_Get_Gold";
    public override string description => Describe(value, maxValue);
    protected override bool IsForPlayer => true;

    protected override void Act(WardUse use)
    {
        GameDataManager.instance.Purse.Add(Rng.Range(value, maxValue + 1));
        ShowGain(use);
    }
}
