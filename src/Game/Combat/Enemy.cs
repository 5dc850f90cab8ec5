namespace Game;

/// <summary>A foe: plans its turn, shows what it intends, and does it.</summary>
public partial class Enemy : Entity
{
    /// <summary>An enemy has joined a stage with its HP.</summary>
    public static event Action<Enemy>? OnEnemyInstantiated
    {
        add => Session.Current.State<Shared>().EnemyInstantiated += value;
        remove => Session.Current.State<Shared>().EnemyInstantiated -= value;
    }

    public override eEntityControlType controlType => eEntityControlType.AI;

    /// <summary>The battle is won when every main enemy is dead.</summary>
    public bool IsMainEnemy { get; init; }

    /// <summary>The turns from which the enemy chooses.</summary>
    public List<PatternList> EnemyPatternList { get; init; } = [];

    public Sprite? _shadowSprite { get; init; }
    public SceneObject? PatternParent { get; init; }
    public CanvasGroup? _patternCanvasGroup { get; init; }
    public Collider? _boxCollider2D { get; init; }
    public CanvasGroup? UICanvasGroup => uiCanvasGroup;

    /// <summary>What stands around the enemy while it is idle, one for each idle look.</summary>
    public List<SceneObject> IdleItemObjList { get; init; } = [];

    public EnemySpriteController? SpriteController { get; private set; }

    /// <summary>Seen and heard on the player when this enemy hits.</summary>
    public Template? HitEffect { get; private set; }

    /// <summary>The steps of the coming turn, and their icons in the same order.</summary>
    public List<Pattern> SetPatternList { get; } = [];

    /// <summary>The look of attack steps.</summary>
    public int attackSpriteIndex { get; set; }

    /// <summary>How many steps of the plan attack.</summary>
    public int attackCount { get; set; }

    public bool HasTakenDamageMyTurn { get; set; }
    public bool HasLostHpMyTurn { get; set; }

    public void SetScrollCollector(ScrollCollector collector) => throw new NotImplementedException();
    public void SetHitEffect(int index) => throw new NotImplementedException();
    public void SetHitSound(int index) => throw new NotImplementedException();

    public void EnableSpriteItem(bool isAction) => throw new NotImplementedException();
    public void DisableSpriteItem() => throw new NotImplementedException();
    public void SetSpriteItem() => throw new NotImplementedException();
    public void UpdatePatternHight() => throw new NotImplementedException();

    /// <summary>The enemy leaves the battle: it counts as dead without dying.</summary>
    public void Run() => throw new NotImplementedException();

    private sealed class Shared
    {
        public Action<Enemy>? EnemyInstantiated;
    }
}
