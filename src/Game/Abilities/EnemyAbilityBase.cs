namespace Game;

/// <summary>What makes a monster special. Its enemy asks it when it plans, when it acts and when it is hurt.</summary>
public abstract class EnemyAbilityBase : Component
{
    /// <summary>The texts of the ability have changed.</summary>
    public event Action? OnDescriptionUpdated;

    protected Enemy _selfEnemy { get; private set; } = null!;
    protected BattleSystem _battleSystem { get; private set; } = null!;

    /// <summary>Text, sign and nature of the ability's first step in a turn.</summary>
    public DescInfo DescInfo { get; protected set; }
    public BuffIcon Icon => BuffDatabaseSO.GetIcon(DescInfo.Type);
    public bool IsAttackPattern { get; protected set; }

    /// <summary>The same for its later steps.</summary>
    public DescInfo DescInfoSec { get; protected set; }
    public BuffIcon IconSec => BuffDatabaseSO.GetIcon(DescInfoSec.Type);
    public bool IsAttackPatternSec { get; protected set; }

    /// <summary>The ability is asked to plan the whole turn before the enemy does.</summary>
    public bool IsAlwaysFirstAbility { get; protected set; }

    /// <summary>The ability chooses the enemy's plan.</summary>
    public bool IsSelectPattern { get; protected set; }

    /// <summary>Joins the enemy and its battle.</summary>
    public void InitAbility(Enemy enemy, BattleSystem bs)
    {
        _selfEnemy = enemy;
        _battleSystem = bs;
        OnLocalize();
        SetAbility();
    }

    /// <summary>Once, when the battle is known: subscribe and set up here.</summary>
    protected virtual void SetAbility() { }

    /// <summary>Plans the turn; false leaves it to the enemy.</summary>
    public virtual bool SetPatternAbility(bool hidePattern) => true;

    public virtual int SelectPatternIndex() => 0;

    /// <summary>Refreshes the intent of an ability's step.</summary>
    public virtual void AbilityComputeState(UIEntityBuffItem item) { }

    /// <summary>Changes the damage that the enemy is about to take.</summary>
    public virtual int TakeDamageCompute(int damage) => damage;

    protected virtual void OnLocalize()
    {
        UpdateDescriptionText();
        _selfEnemy.Alive()?.ComputeState();
    }

    /// <summary>Makes the texts anew from the terms and the numbers of the moment.</summary>
    protected virtual void UpdateDescriptionText() { }

    /// <summary>The text of a deed with the numbers of the moment.</summary>
    /// <param name="keyword">The name of the deed in the terms of its title and text.</param>
    protected static DescInfo Describe(eAbilityType deed, string keyword, params object[] numbers) =>
        new(Texts["PatternNameDesc/Keyword_" + keyword], Texts.Format("PatternInfoDesc/Action_" + keyword, numbers), deed);

    public void InvokeDescriptionUpdate() => OnDescriptionUpdated?.Invoke();

    public DescInfo GetDescInfo(int index) => index == 0 ? DescInfo : DescInfoSec;

    /// <summary>Shows an effect where something stands.</summary>
    protected static void PlayEffect(Template effect, SceneObject place, float waitTime) => Pools.Show(effect, place.Position, waitTime);

    protected override void OnEnable() => Texts.LanguageChanged += OnLocalize;
    protected override void OnDisable() => Texts.LanguageChanged -= OnLocalize;
}
