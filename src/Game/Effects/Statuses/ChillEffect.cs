namespace Game;

/// <summary>Makes somebody strike less hard; a shivering enemy may bring more wards.</summary>
public sealed class ChillEffect : BuffEffect
{
    public TargetType targetType { get; init; }
    public bool useCondition { get; init; }
    public int createScrollCount { get; init; }

    /// <summary>The share of the damage that is left.</summary>
    public float reduceAmount { get; init; } = 0.8f;

    public override string? DeckDescKey => targetType switch
    {
        TargetType.Player => "Deck_Apply_Chills_MySelf",
        TargetType.AllEnemies => "Deck_Apply_Chills_AllEnemies",
        _ => useCondition ? "Deck_Apply_Chills_Conditional" : "Deck_Apply_Chills",
    };
    public override string description => Describe(value, createScrollCount);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
