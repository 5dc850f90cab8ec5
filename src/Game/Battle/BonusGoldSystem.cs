namespace Game;

/// <summary>Gold for a shot that clears the field.</summary>
/// <param name="MinCount">How many things must have lain on the field when the shot began.</param>
public sealed record BonusRule(int MinCount, int Gold);

/// <summary>Pays for a clean sweep: the fuller the field was, the more.</summary>
public sealed class BonusGoldSystem : Component
{
    public UICleanSweepPanel? uiCleanSweepPanel { get; init; }

    /// <summary>The first rule that fits pays, so the largest count stands first.</summary>
    public List<BonusRule> Rules { get; init; } = [];

    /// <summary>The coins for a shot that began with so many things on the field and left none.</summary>
    public int GetBonusGold(int spawnedCount)
    {
        if (Rules.Find(rule => rule.MinCount <= spawnedCount) is not { } rule) return 0;
        uiCleanSweepPanel?.OpenCleanSweepGold(rule.Gold);
        return rule.Gold;
    }
}
