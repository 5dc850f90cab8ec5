namespace Game;

/// <summary>Lets wards on the field come back sooner for the rest of the battle; an enemy lets them come later.</summary>
public sealed class DecreaseSpawnedScrollCooldownEffect : ActingEffect
{
    public bool targetAll { get; init; }
    public int targetCount { get; init; } = 1;

    /// <summary>In turns.</summary>
    public int cooldownValue { get; init; } = 1;

    public override string? DeckDescKey => targetAll ? "Deck_DecreaseAllSpawnedScrollCooldown" : "Deck_DecreaseSpawnedScrollCooldown";
    public override string description => targetAll ? Describe(cooldownValue) : Describe(targetCount, cooldownValue);

    protected override void Act(WardUse use)
    {
        var spawner = use.User.BattleSystem!.ScrollSpawner;
        var turns = use.User.IsPlayer ? cooldownValue : -use.ShareOf(cooldownValue);
        if (targetAll) spawner.DecreaseCooldownForAllSpawnedScrolls(turns);
        else spawner.DecreaseCooldownForRandomSpawnedScrolls(targetCount, turns);
        ShowGain(use);
    }
}
