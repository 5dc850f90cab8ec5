namespace Game;

/// <summary>More of the player's attacks are critical.</summary>
public sealed class IncreaseCritChanceEffect : BaseRelicEffect
{
    /// <summary>In percent.</summary>
    public int value { get; init; }

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        base.Setup(player, sprite, visualUtil);
        player?.AddCriticalChance(value);
    }
}
