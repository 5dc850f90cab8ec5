namespace Game;

/// <summary>Brings waiting wards sooner. An enemy lets them wait longer.</summary>
public abstract class WaitingCooldownEffect : ActingEffect
{
    public int targetCount { get; init; } = 2;

    protected override Wait Pause => Wait.Frame;

    protected override void Act(WardUse use)
    {
        var spawner = use.User.BattleSystem!.ScrollSpawner;
        if (use.User.IsPlayer) spawner.DecreaseRandomWaitingCooldown(targetCount, TurnsFor(use));
        else spawner.IncreaseWaitingCooldownPriority(targetCount, TurnsFor(use));
        ShowGain(use);
    }

    protected abstract int TurnsFor(WardUse use);
}
