namespace Game;

/// <summary>Makes somebody strike less hard. When that one shivered already, it may call wards as well.</summary>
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

    protected override void Give(WardUse use)
    {
        var callsWards = useCondition && use.Recipients(TargetType.SingleEnemy).Any(static one => one.StatusMgr.HasDebuffType(eDebuffType.Chills));
        foreach (var one in use.Recipients(targetType)) one.ApplyDamageReduction(use.ShareOf(value), reduceAmount, use.User);
        if (callsWards) use.FillField(use.ShareOf(createScrollCount));
    }
}
