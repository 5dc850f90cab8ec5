namespace Game;

// What the turn waits for: the stage's decision after every effect, and actions in flight.
public abstract partial class Entity
{
    private Func<bool>? isActing, isUndecided;

    /// <summary>Counts up whenever all open actions are given up.</summary>
    private int actionsGivenUp;

    /// <summary>Whether the battle is decided; empty until the stage has answered.</summary>
    public bool? HasStopAction { get; private set; }

    /// <summary>The number of this combatant's actions that the next step of the turn must wait for.</summary>
    public int enemyActionTime { get; private set; }

    /// <summary>Until no action of this combatant is in flight.</summary>
    public Wait ActionsOver => Wait.While(isActing ??= () => enemyActionTime > 0);

    /// <summary>Until the stage has said whether the battle goes on.</summary>
    public Wait Decision => Wait.While(isUndecided ??= () => HasStopAction is null && !IsStopped);

    /// <summary>The battle is decided: nobody acts any more.</summary>
    public bool IsStopped => HasStopAction == true || BaseStageManager is { TurnState: eTurnState.Won or eTurnState.Lost };

    /// <summary>The combatant stands, in a battle that goes on.</summary>
    public bool CanAct => !IsDead && !IsStopped;

    public void EffectExecuted() => OnEffectExecutedHandler?.Invoke();
    public void SummonerAttackExecuted() => OnEffectExecutedHandler?.Invoke();

    /// <summary>Hears the stage's answer. After the decision nothing more is given, nor shown of what was given before.</summary>
    public void Stop(bool value)
    {
        HasStopAction = value;
        if (value) ClearStatusGiveEffectQueue();
    }

    public void ResetStopAction() => HasStopAction = null;

    /// <summary>
    /// Lets the turn wait until the result is disposed. Hold it with <c>using</c> in the routine that acts: it is then given back
    /// however the routine ends.
    /// </summary>
    public IDisposable BeginAction() => new ActionInFlight(this);

    /// <summary>
    /// Starts something that the combatant does or answers. It breaks off before the first step at which the combatant has fallen or the
    /// battle is decided.
    /// </summary>
    public Routine Act(Steps deed) => Start(WhileAble(deed));

    /// <summary>Lets the turn wait for some seconds.</summary>
    public void ActionTimeerAdd(float time)
    {
        Start(Act());

        Steps Act()
        {
            using var action = BeginAction();
            yield return Wait.Seconds(time);
        }
    }

    private Steps WhileAble(Steps deed) => deed.While(() => CanAct);

    /// <summary>A combatant that has gone keeps nobody waiting.</summary>
    private void ReleaseActions()
    {
        actionsGivenUp++;
        enemyActionTime = 0;
    }

    private sealed class ActionInFlight : IDisposable
    {
        private readonly Entity entity;
        private readonly int actionsGivenUp;
        private bool isOver;

        public ActionInFlight(Entity entity)
        {
            this.entity = entity;
            actionsGivenUp = entity.actionsGivenUp;
            entity.enemyActionTime++;
        }

        public void Dispose()
        {
            if (!isOver && actionsGivenUp == entity.actionsGivenUp) entity.enemyActionTime--;
            isOver = true;
        }
    }
}
