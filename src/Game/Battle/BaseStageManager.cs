namespace Game;

public enum eTurnState { Start, PlayerTurn, EnemyTurn, Won, Lost }

/// <summary>Runs a scene in which the player shoots: puts the stage together and decides when it is won or lost.</summary>
public abstract class BaseStageManager : Component
{
    /// <summary>A turn cycle opens; true for the first one.</summary>
    public event Action<bool>? OnTurnStartedHandler;

    /// <summary>After every check: whether the stage is decided.</summary>
    public event Action<bool>? OnStageOverHandler;

    public BackgroundScaleByScreen? background { get; init; }
    public StageZone? stageZone { get; init; }
    public ScrollSpawner ScrollSpawner { get; init; } = null!;
    public Player Player { get; init; } = null!;
    public UIBattleTurnPanel? uiTurnPanel { get; init; }
    public UIBattleInfoPanel? uiInfoPanel { get; init; }

    /// <summary>The fog's tint, and that of its flash. Empty: the fog keeps its own colours.</summary>
    public Color[] fogColors { get; set; } = [];

    public eTurnState TurnState { get; protected set; }

    /// <summary>Until the first turn cycle has opened.</summary>
    public bool isFirstTurn { get; protected set; } = true;

    public List<Enemy> Enemies { get; } = [];

    /// <summary>Those who must die for the stage to be won.</summary>
    public List<Enemy> MainEnemies { get; } = [];

    /// <summary>A new list of the living enemies.</summary>
    public List<Enemy> AliveEnemies => throw new NotImplementedException();
    public bool AreAllMainEnemiesDead => throw new NotImplementedException();

    /// <summary>What runs the player's side; it ends when the stage is decided.</summary>
    protected Routine? playerRoutine { get; set; }

    public void NotifyNewTurn(bool isFirst) => OnTurnStartedHandler?.Invoke(isFirst);
    public void NotifyStageOver(bool isOver) => OnStageOverHandler?.Invoke(isOver);

    /// <summary>Decides whether the stage is won, lost, or goes on, and tells everybody.</summary>
    public void CheckEntityStatus() => throw new NotImplementedException();

    protected virtual void Setup() => throw new NotImplementedException();
    protected virtual void SetupStage() => throw new NotImplementedException();
    protected virtual void SetupEntities() => throw new NotImplementedException();
    protected virtual void SetupPlayer() => throw new NotImplementedException();
    protected virtual void SetupEnemies() { }
    protected virtual void PlayBgm() { }
    protected virtual void SetupSpawnerPayload() { }
    public virtual void HandleAimingFade(bool onFade) => throw new NotImplementedException();

    /// <summary>Ends the stage; starting it again changes nothing.</summary>
    protected abstract Steps EndSceneFlow();
}
