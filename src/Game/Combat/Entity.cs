namespace Game;

public enum eEntityControlType { Player, AI }

/// <summary>A combatant: its numbers, its statuses, what the others hear of it, and the look that player and enemies share.</summary>
public abstract partial class Entity : Component
{
    /// <summary>An effect, a step of an enemy's turn or a summon's attack is over; the stage answers with a decision.</summary>
    public event Action? OnEffectExecutedHandler;

    /// <summary>The combatant survived a hit of this attacker.</summary>
    public event Action<Entity?>? OnDamaged;

    public string damageAnimTrigger { get; init; } = "Damage";
    public string attackAnimTrigger { get; init; } = "Attack";
    public string SkillAnimBool { get; init; } = "Skill";
    public string positiveAnimTrigger { get; init; } = "Positive";

    public abstract eEntityControlType controlType { get; }
    public bool IsPlayer => controlType == eEntityControlType.Player;

    /// <summary>Where effects on this combatant appear.</summary>
    public SceneObject? EffectTrs { get; init; }

    /// <summary>The parent of the status icons.</summary>
    public SceneObject? BuffParent { get; init; }

    public CanvasGroup? uiCanvasGroup { get; init; }
    public EntityMessagePanel? entityMessage { get; init; }

    public Renderer? chracterRenderer { get; set; }

    /// <summary>Further parts of the body, that fade and flash with it.</summary>
    public List<Renderer> costumeRenderers { get; set; } = [];

    public Animator? EntityAnimator { get; set; }
    public float deathFadeTime { get; set; } = 1;

    public EntityStatusManager StatusMgr { get; private set; } = null!;

    /// <summary>The tray; enemies seldom have one.</summary>
    public ScrollCollector? ScrollCollector { get; protected set; }
    public PlayerStateManager? PlayerStateManager { get; private set; }

    public BaseStageManager? BaseStageManager { get; private set; }

    /// <summary>The stage when it is a battle.</summary>
    public BattleSystem? BattleSystem { get; private set; }

    public virtual int MaxHp => throw new NotImplementedException();
    public int CurrentHp => throw new NotImplementedException();
    public virtual bool IsDead => throw new NotImplementedException();

    /// <summary>Added to all outgoing damage; never below 0.</summary>
    public int PowerPoint { get; private set; }

    /// <summary>Takes damage before HP does; never below 0.</summary>
    public int ShieldPoint { get; private set; }

    /// <summary>Percent.</summary>
    public float CriticalChance { get; private set; }

    public Entity? curTarget { get; set; }

    /// <summary>Who struck last; damage by statuses has no attacker and leaves this as it is.</summary>
    public Entity? LastAttacker { get; private set; }

    public bool DidAttackThisTurn { get; protected set; }
    public bool DidAttackLastTurn { get; protected set; }

    /// <summary>Shield and HP lost between the last two own turn starts.</summary>
    public int DamageTakenLastTurn { get; private set; }

    /// <summary>Shield and HP lost in the running own turn.</summary>
    public int DamageTakenMyTurn { get; private set; }

    /// <summary>The player's counter or reflect is on its way.</summary>
    public bool isCounterAttack { get; set; }

    /// <summary>The last ward attack was critical.</summary>
    public bool isCriticalAttack { get; set; }

    /// <summary>The current attack is a shot's direct hit.</summary>
    public bool isDirectAttack { get; set; }

    /// <summary>The combatant's enemy turn is over.</summary>
    public bool isPatternEnd { get; set; }

    public virtual void SetStageManager(BaseStageManager manager) => throw new NotImplementedException();
    public virtual void StartTurn() => throw new NotImplementedException();
    public virtual void TurnOver() { }

    // The decision whether the battle is over, and actions in flight

    public void EffectExecuted() => OnEffectExecutedHandler?.Invoke();
    public void SummonerAttackExecuted() => OnEffectExecutedHandler?.Invoke();

    /// <summary>Whether the battle is decided; empty until the stage has answered.</summary>
    public bool? HasStopAction { get; private set; }
    public void Stop(bool value) => HasStopAction = value;
    public void ResetStopAction() => HasStopAction = null;

    /// <summary>The number of this combatant's actions that the next step of the turn must wait for.</summary>
    public int enemyActionTime => throw new NotImplementedException();

    /// <summary>Lets the turn wait until the result is disposed; hold it with <c>using</c> in the routine that acts.</summary>
    public IDisposable BeginAction() => throw new NotImplementedException();

    /// <summary>Lets the turn wait for some seconds.</summary>
    public void ActionTimeerAdd(float time) => throw new NotImplementedException();

    /// <summary>Until no action of this combatant is in flight.</summary>
    public Wait ActionsOver => throw new NotImplementedException();

    // Statuses

    public Steps Cor_AddStatusNextFrame(StatusBase? status, int value) => throw new NotImplementedException();

    public void ClearStatusGiveEffectQueue() => throw new NotImplementedException();

    // Looks

    public void PlayEffect(Template effect, float waitTime) => throw new NotImplementedException();
    public void Flash(float time) => throw new NotImplementedException();
    public virtual void FadeInFog(bool onFade) => throw new NotImplementedException();
    public virtual void ShowEntity(bool showCharacter, float fadeTime) { }
    public void ShowEntityStatUI(bool showUI) => throw new NotImplementedException();
    public void SetMassageActive(string key, bool isAuto) => throw new NotImplementedException();
    public void HideMessage() => throw new NotImplementedException();

    /// <summary>Ends the skill pose after some seconds.</summary>
    public void SkillDelayCoroutine(float time) => throw new NotImplementedException();

    // Texts

    protected virtual void OnLanguageChanged() { }
    public virtual void GetEntityDesc() { }
    public virtual void SetDescItemList() => throw new NotImplementedException();
}
