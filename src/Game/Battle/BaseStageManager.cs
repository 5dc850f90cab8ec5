namespace Game;

public enum eTurnState { Start, PlayerTurn, EnemyTurn, Won, Lost }

/// <summary>Runs a scene in which the player shoots: puts the stage together and decides when it is won or lost.</summary>
public abstract class BaseStageManager : Component
{
    private Vector2? fittedTo;

    /// <summary>A turn cycle opens; true for the first one.</summary>
    public event Action<bool>? OnTurnStartedHandler;

    /// <summary>After every check: whether the stage is decided.</summary>
    public event Action<bool>? OnStageOverHandler;

    /// <summary>An enemy has died, and the others fight on.</summary>
    public event Action? OnEnemyDied;

    public BackgroundScaleByScreen? background { get; init; }
    public StageZone? stageZone { get; init; }
    public ScrollSpawner ScrollSpawner { get; init; } = null!;
    public Player Player { get; init; } = null!;
    public UIBattleTurnPanel? uiTurnPanel { get; init; }
    public UIBattleInfoPanel? uiInfoPanel { get; init; }

    /// <summary>Sets all of these.</summary>
    public Stage Stage
    {
        init
        {
            (background, stageZone, ScrollSpawner) = (value.Field.Background, value.Field.StageZone, value.Field.Spawner);
            (Player, uiTurnPanel, uiInfoPanel) = (value.Player, value.TurnPanel, value.InfoPanel);
        }
    }

    /// <summary>The fog's tint, and that of its flash. Empty: the fog keeps its own colours.</summary>
    public Color[] fogColors { get; set; } = [];

    public eTurnState TurnState { get; protected set; }

    /// <summary>Until the first turn cycle has opened.</summary>
    public bool isFirstTurn { get; protected set; } = true;

    public List<Enemy> Enemies { get; } = [];

    /// <summary>Those who must die for the stage to be won.</summary>
    public List<Enemy> MainEnemies { get; } = [];

    /// <summary>A new list of the living enemies.</summary>
    public List<Enemy> AliveEnemies => Enemies.FindAll(static enemy => enemy.Exists && !enemy.IsDead);
    public bool AreAllMainEnemiesDead => MainEnemies.TrueForAll(static enemy => enemy.Exists && enemy.IsDead);

    /// <summary>Won or lost; that is final.</summary>
    public bool IsDecided => TurnState is eTurnState.Won or eTurnState.Lost;

    /// <summary>What runs the player's side; it ends when the stage is decided.</summary>
    protected Routine? playerRoutine { get; set; }

    public void NotifyNewTurn(bool isFirst) => OnTurnStartedHandler?.Invoke(isFirst);
    public void NotifyStageOver(bool isOver) => OnStageOverHandler?.Invoke(isOver);

    /// <summary>Decides whether the stage is won, lost, or goes on, and tells everybody. Whoever falls together with the last foe has lost.</summary>
    public void CheckEntityStatus()
    {
        if (IsDecided) return;
        if (Player.IsDead) TurnState = eTurnState.Lost;
        else if (AreAllMainEnemiesDead) TurnState = eTurnState.Won;
        NotifyStageOver(IsDecided);
        if (!IsDecided) return;
        GameDataManager.instance.DescManager.ClosePopup();
        playerRoutine?.Stop();
        Start(EndSceneFlow());
    }

    /// <summary>Starts a part of a turn. It breaks off before the first step at which the stage is decided.</summary>
    protected Routine Play(Steps part) => Start(part.While(() => !IsDecided));

    /// <summary>Lets a combatant's deeds and death decide the stage, and tells it of the decision. Those who join later need it too.</summary>
    public void WatchOver(Entity combatant)
    {
        combatant.OnEffectExecutedHandler += CheckEntityStatus;
        combatant.OnDeadHandler += CheckEntityStatus;
        OnStageOverHandler += combatant.Stop;
        if (combatant.IsPlayer) return;
        combatant.OnDeadHandler += () =>
        {
            if (!IsDecided) OnEnemyDied?.Invoke();
        };
        if (uiInfoPanel?.Object.GetInChildren<UIShowOnlyDeck>() is { } satchel)
            combatant.OnDeadHandler += () => PaperStrips.Fly(combatant.Middle, satchel);
    }

    protected override void OnStart()
    {
        PlayBgm();
        OnTurnStartedHandler += ScrollSpawner.NewTurnStartEvent;
        Setup();
        TurnState = eTurnState.Start;

        UIFocusManager.Instance?.HideRegister();
        uiInfoPanel?.TakeFocus();
    }

    protected virtual void Setup()
    {
        SetupStage();
        SetupEntities();
    }

    protected virtual void SetupStage()
    {
        FitToWindow();
        if (fogColors.Length > 0) ScrollSpawner.Fog?.SetColor(fogColors);
        SetupSpawnerPayload();
    }

    /// <summary>The window may get another size at any time. Only what flies keeps the walls that its line has promised.</summary>
    protected override void OnLateUpdate()
    {
        if (fittedTo is { } size && size != Screen.Size && Player.IsShootingActionFinished) FitToWindow();
    }

    /// <summary>Fits view, background and walls to the window.</summary>
    private void FitToWindow()
    {
        fittedTo = Screen.Size;
        stageZone?.ControlCameraToStageZone();
        CameraMoxa.SetInit();
        background?.ControlBackgroundSizeByScreen();
        ScrollSpawner.SetZone();
    }

    protected virtual void SetupEntities()
    {
        SetupPlayer();
        SetupEnemies();
    }

    protected virtual void SetupPlayer()
    {
        var game = GameDataManager.instance;
        var character = game.Run.Pupil!;
        Player.SetStageManager(this);
        Player.SetStat(game.Saves.Run.saveStats!);
        Player.SetCharacter(character);
        Player.SetWeapon(character.WeaponSO!);
        Player.OnAiming += HandleAimingFade;
    }

    protected virtual void SetupEnemies() { }
    protected virtual void PlayBgm() { }
    protected virtual void SetupSpawnerPayload() { }

    /// <summary>Makes room for the aim, or brings back what had to go.</summary>
    public virtual void HandleAimingFade(bool onFade)
    {
        if (onFade) uiInfoPanel?.DisappearPanel();
        else uiInfoPanel?.AppearPanel();
    }

    /// <summary>One shot where nobody fights, from the aim to the use of the last ward that it collected.</summary>
    protected Steps PlayShot()
    {
        var tray = Player.ScrollCollector!;
        Player.StartTurn();
        Player.PrepareForShot(isDisarrayed: false);
        yield return Wait.Until(() => !Player.CanAim && IsShotOver() && tray.IsFinishedDeckMove);
        yield return Wait.Seconds(0.5f);
        Player.UseDeck();
        yield return Wait.Until(() => !tray.HasUsableScrolls);
    }

    /// <summary>Nothing of the shot is in the air any more. What can reach nothing more is let go for that.</summary>
    protected bool IsShotOver()
    {
        if (ScrollSpawner.IsBare && Player.DeckEffectManager is not { ActiveReflectMatCount: > 0 })
            foreach (var shot in Player.WeaponBehavior?.AliveDragProjectiles.ToArray() ?? []) shot.GoOut();
        return Player.IsShootingActionFinished;
    }

    /// <summary>Ends the stage; starting it again changes nothing.</summary>
    protected abstract Steps EndSceneFlow();
}
