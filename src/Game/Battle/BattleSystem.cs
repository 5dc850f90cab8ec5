namespace Game;

/// <summary>What the end of a battle shows.</summary>
public enum eResultState { Null, Lost, Won, Clear, Cutscene }

/// <summary>Runs a battle from its set-up to its result. This file: what the battle is made of, and what others may ask of it.</summary>
public sealed partial class BattleSystem : BaseStageManager
{
    /// <summary>The player's turn has ended.</summary>
    public event Action? OnMyTurnEnded;

    /// <summary>The enemies' turn begins.</summary>
    public event Action? OnEnemyStartHandler;

    /// <summary>A shot has collected all it will; its wards are about to be used.</summary>
    public event Action? OnDeckCollectEnd;
    public event Action? OnShotStarted;

    /// <summary>An obstacle on the field was destroyed, in whatever battle.</summary>
    public static event Action? OnAnyObjectDestroyed
    {
        add => Session.Current.State<Shared>().AnyObjectDestroyed += value;
        remove => Session.Current.State<Shared>().AnyObjectDestroyed -= value;
    }

    /// <summary>The last battle that was set up; it may have gone.</summary>
    public static BattleSystem? instance
    {
        get => Session.Current.State<Shared>().Instance;
        private set => Session.Current.State<Shared>().Instance = value;
    }

    public Button? turnoverBtn { get; init; }

    /// <summary>Keeps the pointer off while a disarrayed shot aims itself.</summary>
    public SceneObject? touchBlockPanel { get; init; }

    public UIWaitingSpawnDeckManager? UiWaitingSpawnDeckManager { get; init; }
    public MysteryBuffManager? mysteryBuffMgr { get; init; }
    public BonusGoldSystem? bonusGoldSystem { get; init; }
    public ComboSystem? comboSystem { get; init; }
    public UIBossTurnPanel? uiBossTurnPanel { get; init; }
    public UIBattleRewardPanel? RewardUI { get; init; }
    public UIBattleResultPanel? uibattleResultPanel { get; init; }
    public EndingCutsceneManager? endingCutsceneManager { get; init; }
    public BloodFramePanel? uIBloodFramePanel { get; init; }
    public Image? bulletTimeGlowImg { get; init; }
    public TutorialGuidePanel? tutorialGuidePanel { get; init; }

    /// <summary>The places of the enemies, front to back. Who stands there is the first child.</summary>
    public List<SceneObject> EnemyParent { get; init; } = [];

    /// <summary>Enemies have changed places; the next planning puts <see cref="BaseStageManager.Enemies"/> in order again.</summary>
    public bool isEnemyChangedPos { get; set; }

    public int ExtraRewardCount { get; set; }

    /// <summary>The challenges that end well with this battle: a champion who was called, and oaths kept to their end.</summary>
    public int WonChallenges { get; set; }
    public bool isChallengeSuccessful => WonChallenges > 0;

    public StageEnemySO StageEnemyData { get; private set; } = null!;
    public eEnemyGroup EnemyGroup { get; private set; }

    /// <summary>How the battle has ended. From then on the keys no longer aim, but lead through what follows.</summary>
    public eResultState CurrentResultState
    {
        get;
        private set
        {
            field = value;
            UIFocusManager.Instance?.IsForAiming = false;
        }
    }

    /// <summary>The player can do nothing more before the enemies strike. From then on these do what they have announced, whatever comes.</summary>
    public bool IsPlayerDone { get => field || TurnState == eTurnState.EnemyTurn; private set; }

    /// <summary>What counts turns loses one before the enemies strike again.</summary>
    public bool IsTurnEndAhead { get; private set; } = true;

    public int PendingAutoAttacksCount { get; private set; }
    public bool HasPendingAutoAttacks => PendingAutoAttacksCount > 0;
    public bool WasObjectDestroyedThisTurn { get; private set; }
    public int DestroyedObjectCountThisTurn { get; private set; }

    public static void NotifyObstacleDestroyed() => Session.Current.State<Shared>().AnyObjectDestroyed?.Invoke();

    /// <summary>The next shot waits until as many automatic attacks are unregistered.</summary>
    public void RegisterAutoAttack() => PendingAutoAttacksCount++;
    public void UnregisterAutoAttack() => PendingAutoAttacksCount = Math.Max(0, PendingAutoAttacksCount - 1);

    public Enemy? GetFrontmostAliveEnemy()
    {
        for (var place = 0; place < EnemyParent.Count; place++)
            if (EnemyAt(place) is { IsDead: false } enemy) return enemy;
        return null;
    }

    /// <summary>Brings the numbers of all shown intents up to date.</summary>
    public void ComputeEnemyState()
    {
        for (var i = 0; i < Enemies.Count; i++)
            if (!Enemies[i].IsDead) Enemies[i].ComputeState();
    }

    public void CreateObstacles(int count) => ScrollSpawner.SpawnRandomGhosts(count);

    /// <summary>A ward has left the run: it comes back no more.</summary>
    public void RemoveDeckInBattle(DeckData removedDeckData) => ScrollSpawner.RemoveFromSpawnLists(removedDeckData);

    public void ClearCombo() => comboSystem?.ClearCombo();

    public override void HandleAimingFade(bool onFade)
    {
        foreach (var enemy in Enemies) enemy.FadeInFog(onFade);
        base.HandleAimingFade(onFade);
    }

    /// <summary>Time has been slowed down, or runs again.</summary>
    public void BulletTimeEvent(bool active)
    {
        HandleAimingFade(active);
        bulletTimeGlowImg?.FadeTo(active ? 1 : 0, 0.2f).OnRealTime();
    }

    protected override void OnCreate()
    {
        instance = this;
        GameDataManager.instance.Satchel.WardInUse = null;
        uiTurnPanel?.onTurnSequenceComplete += StartTurn;
        turnoverBtn?.Clicked += OnClickTurnoverButton;
    }

    protected override void OnEnable()
    {
        OnAnyObjectDestroyed += HandleObstacleDestroyed;
        BulletTimeHandler.OnBulletTimeChanged += BulletTimeEvent;
    }

    protected override void OnDisable()
    {
        OnAnyObjectDestroyed -= HandleObstacleDestroyed;
        BulletTimeHandler.OnBulletTimeChanged -= BulletTimeEvent;
    }

    private void HandleObstacleDestroyed()
    {
        WasObjectDestroyedThisTurn = true;
        DestroyedObjectCountThisTurn++;
    }

    private void ForgetDestroyedObstacles()
    {
        WasObjectDestroyedThisTurn = false;
        DestroyedObjectCountThisTurn = 0;
    }

    private sealed class Shared
    {
        public BattleSystem? Instance;
        public Action? AnyObjectDestroyed;
    }
}
