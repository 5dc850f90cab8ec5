namespace Game;

/// <summary>A foe. This file: what it is made of, its turn and its looks.</summary>
public partial class Enemy : Entity
{
    private const float FarewellTime = 2.5f;

    /// <summary>How long it takes to <see cref="Appear"/>.</summary>
    public const float AppearTime = 1;

    private string _enemyName = "", _enemyDesc = "";

    public event Action<bool>? OnFadeHandler;

    /// <summary>An enemy has joined a stage with its HP.</summary>
    public static event Action<Enemy>? OnEnemyInstantiated
    {
        add => Session.Current.State<Listeners>().EnemyInstantiated += value;
        remove => Session.Current.State<Listeners>().EnemyInstantiated -= value;
    }

    public override eEntityControlType controlType => eEntityControlType.AI;

    /// <summary>The battle is won when every main enemy is dead.</summary>
    public bool IsMainEnemy { get; private set; }
    public Renderer? _shadowSprite { get; private set; }
    public CanvasGroup? UICanvasGroup => uiCanvasGroup;

    public EnemySO EnemySO { get; private set; } = null!;
    public EnemyAbilityBase? AbilityBase { get; private set; }
    public EnemySpriteController? SpriteController { get; private set; }

    /// <summary>Seen and heard on the player when this enemy hits.</summary>
    public Template? HitEffect { get; private set; }
    public AudioClip? HitSound { get; private set; }

    /// <summary>Takes what the template of foes has made for this definition.</summary>
    public void Wear(EnemySO enemySO, CombatantHud hud, SceneObject middle, Renderer shadow)
    {
        Wear(hud, middle);
        (EnemySO, EnemyPatternList, IsMainEnemy) = (enemySO, enemySO.PlanList, enemySO.EnemyKind != EnemyKind.Summon);
        (PatternParent, _patternCanvasGroup, _shadowSprite) = (hud.Plans, hud.PlansGroup, shadow);
    }

    /// <summary>Makes the enemy what its definition says. Its HP follow with <see cref="SetStat"/>.</summary>
    public void SetEnemyData(BaseStageManager manager, EnemySO enemySO, int sortorder)
    {
        SetStageManager(manager);
        EnemySO = enemySO;
        GetEntityDesc();
        SetHitEffect(0);
        SetHitSound(0);
        chracterRenderer?.Order = sortorder;
        SpriteController?.SetEnemySO(enemySO);
        SpriteController?.SaveCurrentSorting();
        UpdatePatternHight();
    }

    public override void SetStat(SaveStats enemyStat)
    {
        base.SetStat(enemyStat);
        Session.Current.State<Listeners>().EnemyInstantiated?.Invoke(this);
    }

    public override void SetStageManager(BaseStageManager manager)
    {
        base.SetStageManager(manager);
        if (BattleSystem.Exists) AbilityBase?.InitAbility(this, BattleSystem);
    }

    public void SetScrollCollector(ScrollCollector collector) => ScrollCollector = collector;

    /// <summary>Changes to the definition's effect of this number, if it has one.</summary>
    public void SetHitEffect(int index)
    {
        if (index >= 0 && index < EnemySO.SkillEffectObjList.Count) HitEffect = EnemySO.SkillEffectObjList[index];
    }

    public void SetHitSound(int index)
    {
        if (index >= 0 && index < EnemySO.SkillSoundList.Count) HitSound = EnemySO.SkillSoundList[index];
    }

    /// <summary>The enemy leaves the battle: it counts as dead without dying.</summary>
    public void Run()
    {
        Stats.SetCurrentHp(0);
        Retire();
    }

    /// <summary>Grows out of the ground.</summary>
    public void Appear()
    {
        var stance = lunge!.Object;
        stance.LocalScale = Vector2.Zero;
        stance.ScaleTo(1, AppearTime).Ease(Ease.OutBack);
        uiCanvasGroup!.Alpha = 0;
        uiCanvasGroup.FadeTo(1, AppearTime);
    }

    /// <summary>What is seen of a foe that strikes goes home with it.</summary>
    public override void PlayEffect(Template effect, float waitTime)
    {
        if (Away == Vector2.Zero || IsDead)
        {
            base.PlayEffect(effect, waitTime);
            return;
        }
        var shown = Pools.Take(effect, lunge!.Object);
        shown.Position = Middle;
        Pools.Return(shown, waitTime);
    }

    public override void FadeInFog(bool onFade)
    {
        base.FadeInFog(onFade);
        OnFadeHandler?.Invoke(onFade);
        foreach (var icon in ActionIconList) icon.FadeBuffItem(onFade);
    }

    public override void ShowEntity(bool onCharacter, float fadeTime)
    {
        var alpha = onCharacter ? 1 : 0;
        FadeTo(chracterRenderer);
        FadeTo(_shadowSprite);

        void FadeTo(Renderer? part)
        {
            if (!part.Exists) return;
            if (fadeTime > 0) part.FadeTo(alpha, fadeTime);
            else part.Color = part.Color.WithAlpha(alpha);
        }
    }

    public override void ShowSkill(float time)
    {
        base.ShowSkill(time);
        SpriteController?.SkillSprite();
    }

    protected override void EndSkill()
    {
        base.EndSkill();
        SpriteController?.IdleSprite();
    }

    public override void GetEntityDesc()
    {
        if (EnemySO is null) return;
        _enemyName = Texts[$"EnemyName/Name_{EnemySO.Id}"];
        _enemyDesc = Texts[$"EnemyDesc/Desc_{EnemySO.Id}"];
    }

    public override void SetDescItemList()
    {
        _descList.Clear();
        _descList.Add(new(_enemyName, _enemyDesc));
        AddIntentRows();
        base.SetDescItemList();
    }

    protected override void OnLanguageChanged()
    {
        GetEntityDesc();
        ComputeState();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        AbilityBase = Object.Get<EnemyAbilityBase>();
        lunge = Object.GetInChildren<Lunge>();
        EntityAnimator = Object.GetInChildren<Animator>(includeInactive: true);
        if (!EntityAnimator.Exists) return;
        var body = EntityAnimator.Object;
        SpriteController = body.Get<EnemySpriteController>();
        chracterRenderer = body.Get<Renderer>();
        costumeRenderers = body.GetAllInChildren<Renderer>(includeInactive: true);
    }

    public override Vector2 Away => lunge is { Exists: true, Object.LocalPosition: var away } ? away : Vector2.Zero;

    protected override Steps Death()
    {
        lunge.Alive()?.Stop();
        Log.Info($"{Object.Name}가 죽었습니다.");
        if (Object.Get<Collider>() is { } hitBox) hitBox.Enabled = false;
        if (LastAttacker is Player { PlayerStateManager.IsDisarrayShot: true }) AchievementManager.Unlock(eAchievement.Battle_Confusion_19);
        BattleSystem?.ComputeEnemyState(); // others may have counted on it
        return base.Death();
    }

    protected override Steps LastMoments()
    {
        if (EnemySO.EnemyKind == EnemyKind.Boss) yield return Start(TearApart());
        AudioController.PlaySound(AudioController.GetRandomClip(AudioController.Sounds.enemyDeath), 0.6f);
        _shadowSprite?.FadeTo(0, 1.5f);
        EntityAnimator?.SetTrigger(deadAnimTrigger);
        PlayEffect(Blows.Farewell, FarewellTime);
        yield return Start(base.LastMoments());
    }

    /// <summary>A lord's tale is too large to end at once: light tears its paper, here and there, and quicker and quicker.</summary>
    private Steps TearApart()
    {
        const float FirstPause = 0.4f, LastPause = 0.1f, Tremor = 0.08f;
        uiCanvasGroup?.FadeTo(0, FirstPause);
        yield return Wait.Seconds(FirstPause);
        for (var pause = FirstPause; pause > LastPause; pause *= 0.75f)
        {
            Pools.Show(Blows.Tear, Middle + new Vector2(Rng.Looks.Range(-0.7f, 0.7f), Rng.Looks.Range(-1f, 1f)), 1);
            AudioController.PlaySound(new("apart"), 0.7f);
            EntityAnimator?.Object.ShakePosition(pause, new(Tremor), vibrato: 30);
            CameraMoxa.Shake(pause, Tremor);
            yield return Wait.Seconds(pause);
        }
        AudioController.PlaySound(new("lord"));
        PlayEffect(Blows.LordsFarewell, FarewellTime);
        CameraMoxa.Shake(0.5f, 0.25f);
    }

    /// <summary>It was paper before it was a tale.</summary>
    protected override void Vanish(float time)
    {
        foreach (var part in costumeRenderers) part.DissolveTo(1, time);
    }

    private sealed class Listeners
    {
        public Action<Enemy>? EnemyInstantiated;
    }
}
