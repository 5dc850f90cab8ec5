namespace Game;

/// <summary>
/// A relic that has just come out of a game. It is the player's from this moment on, with all that it brings, and the room is done: closing the game changes
/// nothing about that. Whoever stays may still give it back.
/// </summary>
public sealed class FoundRelic
{
    private readonly int maxHp, hp, coins;
    private readonly Dictionary<DeckData, int> levels;

    public FoundRelic(RelicSO relic, RelicManager owner)
    {
        var stats = Game.Saves.Run.saveStats!;
        (Relic, maxHp, hp, coins) = (relic, stats.MaxHp, stats.CurrentHp, Game.Purse.Coins);
        levels = Game.Satchel.Wards.DeckList.ToDictionary(static ward => ward, static ward => ward.UpgradeLevel);
        owner.AcquireRelic(relic);
        ChangedWards = GainAndUpgradeScrollsEffect.Unfold(relic);
        Game.Run.ClearNode();
    }

    public RelicSO Relic { get; }

    /// <summary>The wards that it has brought or sharpened.</summary>
    public List<DeckData> ChangedWards { get; }

    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>HP, coins and satchel become what they were, so that nobody gains by finding the same relic again.</summary>
    public void GiveBack()
    {
        Game.Satchel.Remove(Relic);
        foreach (var ward in Game.Satchel.Wards.DeckList.ToArray())
        {
            if (!levels.TryGetValue(ward, out var level)) Game.Satchel.Remove(ward);
            else while (ward.UpgradeLevel > level) ward.Downgrade();
        }
        (Game.Saves.Run.saveStats, Game.Saves.Run.gold) = (new SaveStats(maxHp, hp), coins);
        Game.Run.Save();
    }
}
