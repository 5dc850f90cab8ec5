namespace Game;

public enum eEntityControlType { Player, AI }

/// <summary>A combatant: its numbers, its statuses, and what the others hear of it.</summary>
public abstract partial class Entity : Component
{
    /// <summary>An effect, a step of an enemy's turn or a summon's attack is over; the stage answers with a decision.</summary>
    public event Action? OnEffectExecutedHandler;

    /// <summary>This combatant has attacked a living target.</summary>
    public event Action? OnAttackEntityHandler;

    /// <summary>The first and the last moment of the combatant's own turn start.</summary>
    public event Action? OnPreTurnStart;
    public event Action? OnMyStartHandler;

    /// <summary>An attack of this combatant took that much HP.</summary>
    public event Action<int>? OnHpAttackHandler;
    public event Action<Entity, int>? OnDealtHpDamageToTarget;

    /// <summary>The combatant survived a hit of this attacker.</summary>
    public event Action<Entity?>? OnDamaged;

    /// <summary>
    /// The same, for those who strike back: the attacker is somebody else and still lives, and its blow was no answer itself. Otherwise two who
    /// answer each other would never stop.
    /// </summary>
    public event Action<Entity>? OnBlowToAnswer;

    /// <summary>A hit comes in, before shield and HP are touched.</summary>
    public event Action<int>? OnDamagedValueHandler;

    /// <summary>HP really lost.</summary>
    public event Action<int>? OnHpDamagedHandler;

    /// <summary>The same, for those who answer a loss. What is struck back, and what an answer costs the same combatant, is not told here.</summary>
    public event Action<int>? OnHpLossToAnswer;

    public event Action? OnDeadHandler;
    public event Action? OnGetShieldHandler;

    /// <summary>Power or statuses have changed.</summary>
    public event Action? OnStatusChanged;

    public abstract eEntityControlType controlType { get; }
    public bool IsPlayer => controlType == eEntityControlType.Player;

    public EntityStatusManager StatusMgr { get; private set; } = null!;

    /// <summary>The tray; enemies seldom have one.</summary>
    public ScrollCollector? ScrollCollector { get; protected set; }
    public PlayerStateManager? PlayerStateManager { get; private set; }

    /// <summary>Current and maximum HP; the player's record belongs to the run.</summary>
    public SaveStats Stats { get; private set; } = null!;
    public BaseStageManager? BaseStageManager { get; private set; }

    /// <summary>The stage when it is a battle.</summary>
    public BattleSystem? BattleSystem { get; private set; }

    public virtual int MaxHp => Stats.MaxHp;
    public int CurrentHp => Stats.CurrentHp;
    public virtual bool IsDead => Stats is { CurrentHp: <= 0 }; // nobody before the set-up is over
    public bool IsFullHealth => CurrentHp == MaxHp;

    /// <summary>Added to all outgoing damage; never below 0.</summary>
    public int PowerPoint { get; private set; }

    /// <summary>Takes damage before HP does; never below 0.</summary>
    public int ShieldPoint
    {
        get;
        private set
        {
            field = value;
            BattleSystem?.ComputeEnemyState(); // a foe may grow behind it
        }
    }

    /// <summary>Percent.</summary>
    public float CriticalChance { get; private set; }

    public Entity? curTarget { get; set; }

    /// <summary>Who struck last; damage by statuses has no attacker and leaves this as it is.</summary>
    public Entity? LastAttacker { get; private set; }

    /// <summary>This combatant has dodged the last blow: no hit is seen or heard.</summary>
    public bool HasDodged { get; private set; }

    public bool DidAttackThisTurn { get; protected set; }
    public bool DidAttackLastTurn { get; private set; }

    /// <summary>Shield and HP that others took since the last own turn start.</summary>
    public int currentCycleDamageTaken { get; private set; }

    /// <summary>The same for the cycle before.</summary>
    public int DamageTakenLastTurn { get; private set; }

    /// <summary>Shield and HP lost in the running own turn.</summary>
    public int DamageTakenMyTurn { get; private set; }

    /// <summary>A counter or reflected damage of this combatant is on its way.</summary>
    public bool isCounterAttack { get; set; }

    /// <summary>The blow with which this combatant strikes in this moment.</summary>
    public BlowKind Blow { get; private set; }

    /// <summary>False while an enemy plays its turn.</summary>
    public bool isPatternEnd { get; set; }

    /// <summary>Damage taken, and HP lost, in the running own turn.</summary>
    public bool HasTakenDamageMyTurn { get; private set; }
    public bool HasLostHpMyTurn { get; private set; }

    public bool IsOwnTurn => BattleSystem?.TurnState == (IsPlayer ? eTurnState.PlayerTurn : eTurnState.EnemyTurn);

    protected override void OnCreate()
    {
        StatusMgr = Object.Get<EntityStatusManager>()!;
        PlayerStateManager = Object.Get<PlayerStateManager>();
        ScrollCollector = Object.Get<ScrollCollector>();
        ScrollCollector?.Setup(this);
    }

    protected override void OnEnable() => Texts.LanguageChanged += OnLanguageChanged;

    protected override void OnDisable()
    {
        Texts.LanguageChanged -= OnLanguageChanged;
        ClearStatusGiveEffectQueue();
        ReleaseActions();
    }

    public virtual void SetStageManager(BaseStageManager manager)
    {
        BaseStageManager = manager;
        BattleSystem = manager as BattleSystem;
        StatusMgr.battleSystem = BattleSystem;
    }

    /// <summary>Binds the combatant to its HP.</summary>
    public virtual void SetStat(SaveStats saveStats)
    {
        Stats = saveStats;
        isPatternEnd = true;
        UiEntityStatPanel?.StatHealthBar.Setup(MaxHp, CurrentHp, neverDie: false, overMax: false);
        _descHandler?.SetDescAction(SetDescItemList);
        entityFocusDesc = Object.Get<FocusableBase>();
        if (entityFocusDesc.Exists) UIFocusManager.Instance?.Register(entityFocusDesc);
    }

    public virtual void StartTurn()
    {
        HasTakenDamageMyTurn = HasLostHpMyTurn = false;
        DidAttackLastTurn = DidAttackThisTurn;
        OnPreTurnStart?.Invoke();
        if (IsDead) return;

        DamageTakenLastTurn = currentCycleDamageTaken;
        DamageTakenMyTurn = currentCycleDamageTaken = 0;
        DidAttackThisTurn = false;
        StatusMgr.OnBeforeShieldDisappear();
        if (!StatusMgr.HasBuffType(eBuffType.ExtendShield)) DeleteShield();
        StatusMgr.OnMyTurnStart();
        StatusMgr.ExcuteDebuff();
        OnMyStartHandler?.Invoke();
    }

    public virtual void TurnOver() { }

    public Steps Cor_AddStatusNextFrame(StatusBase? status, int value)
    {
        yield return Wait.Frame;
        StatusMgr.AddBuff(status, value);
    }

    /// <summary>Counter that comes now would be over at once when its bearer's turn begins; a frame later it stays for the turn.</summary>
    public void AddCounterNextFrame(int value) => Act(Cor_AddStatusNextFrame(StatusMgr.GetBuffBaseForType(eBuffType.Counter), value));

    public void StatusChanged() => OnStatusChanged?.Invoke();
}

/// <summary>A direct blow is that of the shot itself, or of its explosion. Only those of wards can be critical.</summary>
public enum BlowKind { Common, Direct, Critical }
