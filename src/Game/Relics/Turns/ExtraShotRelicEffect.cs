/*
 * Counts turn starts from 1 to turnInterval and round again, with ExtraShotAmount above zero only
 * while the count stands at the interval.
 */
namespace Game;

/// <summary>Every so many turns, another shot.</summary>
public sealed class ExtraShotRelicEffect : BaseRelicEffect, IPostTurnStartHandler
{
    private int turnCounter;

    public int turnInterval { get; init; } = 3;
    public int extraShotAmount { get; init; } = 1;

    /// <summary>The shots that this turn gets.</summary>
    public int ExtraShotAmount => turnCounter == turnInterval ? extraShotAmount : 0;

    public override int DisplayCount => turnCounter == turnInterval ? 0 : turnCounter;

    public bool OnPostTurnStart()
    {
        turnCounter++;
        Log.Info($"턴 카운트{turnCounter}");
        // Wraps one turn late, so the count stays at the interval while the shots are read: with 3
        // it runs 1, 2, 3, 1.
        if (turnCounter > turnInterval) turnCounter = 1;
        if (turnCounter == turnInterval) PlayRelicIconEffect();
        NotifyCountChanged();
        return false;
    }

    protected override void Join(Player player) => turnCounter = 0;
}
