namespace Game;

/// <summary>What makes a monster special. Its enemy asks it when it plans, when it acts and when it is hurt.</summary>
public abstract class EnemyAbilityBase : Component
{
    protected Enemy _selfEnemy { get; private set; } = null!;
    protected BattleSystem _battleSystem { get; private set; } = null!;
    protected Player Player => _battleSystem.Player;

    /// <summary>Joins the enemy and its battle.</summary>
    public void InitAbility(Enemy enemy, BattleSystem bs)
    {
        (_selfEnemy, _battleSystem) = (enemy, bs);
        SetAbility();
    }

    /// <summary>The coming attack reaches its target while the enemy stays where it is.</summary>
    public virtual bool StaysInPlace => false;

    /// <summary>Once, when the battle is known: subscribe and set up here.</summary>
    protected virtual void SetAbility() { }

    /// <summary>Plans the whole turn with <see cref="Enemy.Plan"/>; false leaves it to the enemy.</summary>
    public virtual bool SetPatternAbility() => false;

    /// <summary>Adds a step for the ability to the coming turn.</summary>
    protected void PlanDeed() => _selfEnemy.Plan(new Pattern { patternName = EnemyPattern.Ability });

    /// <summary>Chooses the plan of the coming turn.</summary>
    public virtual int SelectPatternIndex() => _selfEnemy.DrawPlan();

    /// <summary>
    /// What the ability's step of the coming turn does, with the numbers of the moment; <paramref name="step"/> counts its steps from 0.
    /// It is asked whenever somebody reads it.
    /// </summary>
    public virtual DescInfo GetDescInfo(int step) => default;

    /// <summary>
    /// The damage of each blow that this step of the ability strikes, before all that changes damage; none where it does not strike. It is
    /// asked whenever the number on the icon may change.
    /// </summary>
    public virtual int? GetBlow(int step) => null;

    /// <summary>The power that the planned turn gives to every enemy, also to those who strike after it.</summary>
    public virtual int PowerForAll => 0;

    /// <summary>The power that the enemy gains when its turn begins, as things stand.</summary>
    public virtual int ComingPower => 0;

    /// <summary>Changes the damage that the enemy is about to take.</summary>
    public virtual int TakeDamageCompute(int damage) => damage;

    /// <summary>The name and the text of a deed, with the numbers of the moment.</summary>
    /// <param name="keyword">The name of the deed in the terms of both.</param>
    public static DescInfo Describe(eAbilityType deed, string keyword, params object[] numbers) => Describe(deed, keyword, keyword, numbers);

    /// <summary>The same for a deed whose text has a name of its own.</summary>
    public static DescInfo Describe(eAbilityType deed, string title, string text, object[] numbers) =>
        new(Texts["PatternNameDesc/Keyword_" + title], Texts.Format("PatternInfoDesc/Action_" + text, numbers), deed);

    /// <summary>Shows the enemy at a special work for some seconds, before it does anything else.</summary>
    /// <param name="look">The place of the look in <see cref="EnemySO.SkillSpriteList"/>.</param>
    protected void ShowSkill(int look, float time)
    {
        _selfEnemy.SpriteController?.skillIndex = look;
        _selfEnemy.ShowSkill(time);
        _selfEnemy.ActionTimeerAdd(time);
    }

    /// <summary>Changes how the enemy looks at rest.</summary>
    /// <param name="look">The place of the look in <see cref="EnemySO.IdleSpriteList"/>.</param>
    protected void ShowIdle(int look)
    {
        _selfEnemy.SpriteController?.IdleIndex = look;
        _selfEnemy.SpriteController?.IdleSprite();
    }

    /// <summary>The enemy faints, and misses a turn. Until it wakes up it has another look.</summary>
    protected void Faint(int look)
    {
        if (_selfEnemy.StatusMgr.AddBuff(eDebuffType.Fainting, 1) is null) return;
        ShowIdle(look);
        _selfEnemy.OnStatusChanged -= WakeUp;
        _selfEnemy.OnStatusChanged += WakeUp;
    }

    /// <summary>Random things of the field on which nothing has been laid; fewer where there are not as many.</summary>
    protected SpawnableItem[] PickFreeWards(int count)
    {
        var free = _battleSystem.ScrollSpawner.WardsOnField.Where(static ward => ward.debuffTurn.Count == 0);
        return [.. Rng.InRandomOrder(free).Take(count)];
    }

    /// <summary>Puts something on a free place of the field; nothing when there is none.</summary>
    protected SpawnableItem? Place(SpawnableSO thing) => _battleSystem.ScrollSpawner.Spawn(new(new DeckData(thing, 0)));

    /// <summary>Puts several of a kind there, one after another, while the turn waits.</summary>
    protected void Scatter(SpawnableSO thing, int count, AudioClip? sound, Action<SpawnableItem>? setUp = null)
    {
        _selfEnemy.Act(Strew());

        Steps Strew()
        {
            using var action = _selfEnemy.BeginAction();
            for (var i = 0; i < count; i++)
            {
                if (Place(thing) is not { } item) continue;
                setUp?.Invoke(item);
                AudioController.PlaySound(sound, pitch: 1 + 0.06f * i);
                yield return Wait.Seconds(0.15f);
            }
        }
    }

    /// <summary>Shows an effect where something stands.</summary>
    protected static void PlayEffect(Template effect, SceneObject place, float waitTime) => Pools.Show(effect, place.Position, waitTime);

    private void WakeUp()
    {
        if (_selfEnemy.StatusMgr.HasDebuffType(eDebuffType.Fainting)) return;
        _selfEnemy.OnStatusChanged -= WakeUp;
        ShowIdle(0);
    }
}
