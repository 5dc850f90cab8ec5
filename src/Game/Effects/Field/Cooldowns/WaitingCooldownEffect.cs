/*
 * Picks the direction by who uses it, while the subclass says by how many turns. The sign appears
 * on the player in both cases, even when an enemy acts.
 */
namespace Game;

/// <summary>Brings waiting wards sooner. An enemy lets them wait longer.</summary>
public abstract class WaitingCooldownEffect : ActingEffect
{
    public int targetCount { get; init; } = 2;

    protected override Wait Pause => Wait.Frame;

    protected override void Act(WardUse use)
    {
        var battle = use.User.BattleSystem!;
        if (use.User.IsPlayer) battle.ScrollSpawner.DecreaseRandomWaitingCooldown(targetCount, TurnsFor(use));
        else battle.ScrollSpawner.IncreaseWaitingCooldownPriority(targetCount, TurnsFor(use));
        battle.Player.PlayEffect(use.User.IsPlayer ? WardSigns.Sooner : WardSigns.Later, 1);
        ShowGain(use);
    }

    /// <summary>
    /// Has the same meaning for both sides, as Act picks the direction. Act does not apply the
    /// use's share; an override must do so if it is wanted.
    /// </summary>
    protected abstract int TurnsFor(WardUse use);
}
