using Game;
using static Engine.Running;

namespace Playtest;

/// <summary>Watches a battle for what must never happen, whatever is in it.</summary>
internal sealed class Referee
{
    private readonly BattleSystem battle;
    /// <summary>A banner that is shown when the battle is decided may take so long to go.</summary>
    private const float Farewell = 0.4f;

    private readonly HashSet<Entity> fallen = [];
    private float overAt = float.MaxValue;

    public Referee(BattleSystem battle)
    {
        this.battle = battle;
        battle.OnStageOverHandler += over =>
        {
            if (over) overAt = Time.Now;
        };
        battle.OnTurnStartedHandler += _ => MustGoOn("a turn begins");
        battle.OnShotStarted += () => MustGoOn("a shot is prepared");
        ScrollSpawner.OnAllScrollSpawned += _ => MustGoOn("a ward comes");
        battle.Player.OnScrollUseCountChanged += use => MustGoOn($"{use.ScrollSO} is used");
        Watch(battle.Player);
        foreach (var enemy in battle.Enemies)
        {
            enemy.OnPatternHandler += () => MustGoOn($"{enemy.EnemySO} plays");
            Watch(enemy);
        }
    }

    public List<string> Faults { get; } = [];

    /// <summary>Called every frame.</summary>
    public void Look()
    {
        if (Time.Now > overAt + Farewell && battle.uiTurnPanel is { Object.Active: true }) Report("a turn is announced after the decision");
    }

    private void Watch(Entity combatant) => combatant.OnDeadHandler += () =>
    {
        if (!fallen.Add(combatant)) Report($"{combatant} dies twice");
    };

    private void MustGoOn(string what)
    {
        if (battle.IsDecided) Report(what + " after the decision");
    }

    private void Report(string fault)
    {
        if (!Faults.Contains(fault)) Faults.Add(fault);
    }
}
