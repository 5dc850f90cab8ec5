/*
 * Sets the prizes and the penalty for PaintingEffect, which runs the painting and picks one prize
 * at random.
 */
namespace Game;

/// <summary>Painting a ward: for a relic, or for curses.</summary>
public sealed class EventEffect_TalismanGame : PaintingEffect
{
    public required eObjectRarity MinRarity { get; init; }
    public required int curseCountNormal { get; init; }
    public required int curseCountAbyss { get; init; }

    public override string Sign => "hud-sign-talisman";

    /// <summary>
    /// Choice can fall back to Common relics, so a prize may be below MinRarity.
    /// </summary>
    protected override IEnumerable<RelicSO> Prizes => EventEffect_AcquireRelic.Choice(MinRarity);

    protected override void Punish(MysteryEventManager meeting) => EventEffect_ObtainCurseScroll.Curse(meeting, OfWatch(curseCountNormal, curseCountAbyss));
}
