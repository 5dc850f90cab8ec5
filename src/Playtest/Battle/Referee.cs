/*
 * Hooks into the events of the battle whose object it is added to, and turns what comes too late
 * or twice into fault texts. Most handlers ask at the moment of the event whether the battle is
 * decided; the turn banner is checked each frame instead, against the time of the decision.
 * RandomBattle adds one per battle before playing on, and collects its faults at the end.
 */
namespace Playtest;

/// <summary>Watches a battle for what must never happen, whatever is in it.</summary>
internal sealed class Referee : Component
{
    /// <summary>A banner that is shown when the battle is decided may take so long to go.</summary>
    private const float Farewell = 0.4f;

    private readonly HashSet<Entity> fallen = [];
    private BattleSystem battle = null!;
    /// <summary>
    /// Until the decision this keeps the banner check false, since no clock passes the largest
    /// float.
    /// </summary>
    private float overAt = float.MaxValue;

    public List<string> Faults { get; } = [];

    protected override void OnCreate()
    {
        battle = Object.Get<BattleSystem>()!;
        battle.OnStageOverHandler += isOver =>
        {
            if (isOver) overAt = Time.Now;
        };
        battle.OnTurnStartedHandler += _ => MustGoOn("a turn begins");
        battle.OnShotStarted += () => MustGoOn("a shot is prepared");
        battle.Player.OnScrollUseCountChanged += use => MustGoOn($"{use.ScrollSO} is used");
        battle.Player.OnHpDamagedHandler += _ => MustGoOn("the player is hurt");
        ScrollSpawner.OnAllScrollSpawned += WatchWards;
        Watch(battle.Player);
        foreach (var enemy in battle.Enemies)
        {
            enemy.OnPatternHandler += () => MustGoOn($"{enemy.EnemySO} plays");
            Watch(enemy);
        }
    }

    /// <summary>
    /// The event belongs to the class, not to one battle, so a referee left subscribed would hear
    /// wards of the next battle.
    /// </summary>
    protected override void OnDestroy() => ScrollSpawner.OnAllScrollSpawned -= WatchWards;

    protected override void OnLateUpdate()
    {
        if (Time.Now > overAt + Farewell && battle.uiTurnPanel is { Object.Active: true }) Report("a turn is announced after the decision");
    }

    private void Watch(Entity combatant) => combatant.OnDeadHandler += () =>
    {
        // Add answers false from the second death on.
        if (!fallen.Add(combatant)) Report($"{combatant} dies twice");
    };

    private void WatchWards(bool isFirst) => MustGoOn("a ward comes");

    private void MustGoOn(string what)
    {
        if (battle.IsDecided) Report(what + " after the decision");
    }

    private void Report(string fault)
    {
        // The banner check can fail on many frames in a row, yet leaves one entry.
        if (!Faults.Contains(fault)) Faults.Add(fault);
    }
}
