namespace Game;

/// <summary>Poisons one, some or all, sometimes its user too.</summary>
public sealed class PoisonEffect : BuffEffect
{
    /// <summary>How many enemies; -1 means all.</summary>
    public int targetCount { get; set; } = 1;
    public bool useRandomTarget { get; init; }
    public bool includeSelf { get; init; }

    /// <summary>A target that is poisoned already brings shield.</summary>
    public bool useCondition { get; init; }
    public int bonusShield { get; init; }

    public override string description => throw new NotImplementedException();

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
