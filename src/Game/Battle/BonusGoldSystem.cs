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

    public int GetBonusGold(int spawnedCount) => throw new NotImplementedException();
}
