namespace Game;

/// <summary>More of the player's attacks are critical.</summary>
public sealed class IncreaseCritChanceEffect : BaseRelicEffect
{
    /// <summary>In percent.</summary>
    public int value { get; init; }

    protected override void Join(Player player) => player.AddCriticalChance(value);

    protected override void Leave(Player player) => player.AddCriticalChance(-value);
}
