namespace Game;

// What an enemy plans, shows and does.
public partial class Enemy
{
    /// <summary>Between the head and the icons, and between those and the tray, in canvas units.</summary>
    private const float IntentGap = 40, TrayGap = 74;

    private const float PauseBetweenSteps = 0.5f;

    /// <summary>In units, for a long plan.</summary>
    private static readonly Vector2 intentRoom = new(2.6f, 0.4f);

    private readonly VariedChoice plans = new();

    /// <summary>How many steps of the plan the enemy has begun.</summary>
    private int begun;

    /// <summary>The enemy begins to play its plan.</summary>
    public event Action? OnPatternHandler;

    /// <summary>A step of the plan is the ability's.</summary>
    public event Action? OnAbilityHandler;

    /// <summary>The turns from which the enemy chooses.</summary>
    public IReadOnlyList<PatternList> EnemyPatternList { get; private set; } = [];

    /// <summary>The one that was chosen last.</summary>
    public int PlanIndex { get; private set; }

    /// <summary>The row of intent icons.</summary>
    public SceneObject? PatternParent { get; private set; }
    public CanvasGroup? _patternCanvasGroup { get; private set; }

    /// <summary>The steps of the coming turn, and their icons.</summary>
    public List<Pattern> SetPatternList { get; } = [];
    public List<UIEntityBuffItem> ActionIconList { get; } = [];

    /// <summary>Where the icons stand, however many they are.</summary>
    public Bounds? IntentArea => PatternParent is { Exists: true, Position: var middle } ? Bounds.Around(middle, intentRoom) : null;

    /// <summary>The look of attack steps.</summary>
    public int attackSpriteIndex { get; set; }

    /// <summary>How many steps of the plan attack.</summary>
    public int attackCount { get; set; }

    private bool AreIntentsHidden => BattleSystem?.Player.RelicMgr.HasRelic<HideEnemyPatternEffect>() == true;

    /// <summary>Plans the coming turn and shows it.</summary>
    public void EnemyPatternSetup(Entity target)
    {
        PatternClear();
        curTarget = target;
        attackCount = 0;
        if (AbilityBase?.SetPatternAbility() != true && EnemyPatternList.Count > 0) Plan(AbilityBase?.SelectPatternIndex() ?? DrawPlan());
        ComputeState();
    }

    /// <summary>Takes one of the candidates for the coming turn.</summary>
    public void Plan(int index)
    {
        PlanIndex = index;
        foreach (var step in EnemyPatternList[index].patternList) Plan(step);
    }

    /// <summary>Adds a step to the plan, with a number of its range, and shows it. Who has fainted plans nothing.</summary>
    public void Plan(Pattern candidate)
    {
        if (StatusMgr.HasDebuffType(eDebuffType.Fainting)) return;
        var step = candidate with { value = Rng.Range(candidate.minValue, candidate.maxValue + 1) };
        var abilityStep = SetPatternList.Count(static step => step.patternName == EnemyPattern.Ability);
        if (step.patternName == EnemyPattern.Attack) PlanAttack(step);
        if (step.patternName == EnemyPattern.Ability && AbilityBase!.GetBlow(abilityStep) is not null) attackCount++;
        SetPatternList.Add(step);
        if (!PatternParent.Exists) return;
        ActionIconList.Add(AreIntentsHidden ? EnemyActionManager.instance.ShowUnknownItem(PatternParent) : ShowIntent(step, abilityStep, PatternParent));
    }

    /// <summary>Chooses among the candidates by chance, but never the same one three times in a row.</summary>
    public int DrawPlan() => DrawPlan(0, EnemyPatternList.Count);

    /// <summary>The same among <paramref name="count"/> of them.</summary>
    public int DrawPlan(int first, int count) => plans.Draw(first, count);

    /// <summary>Brings the shown numbers up to date. Called after every change of power or statuses, so it only writes numbers.</summary>
    public void ComputeState()
    {
        if (SetPatternList.Count == 0 || !PatternParent.Exists || AreIntentsHidden) return;
        var abilityStep = 0;
        for (var i = 0; i < SetPatternList.Count; i++)
        {
            var step = SetPatternList[i];
            var blow = step.patternName switch
            {
                EnemyPattern.Attack => step.value,
                EnemyPattern.Ability => AbilityBase!.GetBlow(abilityStep++),
                _ => null,
            };
            var shown = blow is { } damage ? ComputeDamage(damage, i) : step.patternName == EnemyPattern.Shield ? ComputeShield(step.value) : step.value;
            IconOf(i)?.SetValueText(shown, blow ?? step.value);
        }
    }

    /// <summary>Drops the plan; its icons fade.</summary>
    public void PatternClear()
    {
        for (var i = 0; i < PatternParent?.Children.Length; i++) PatternParent.Children[i].Get<UIEntityBuffItem>()?.HidePatternItem();
        Forget();
    }

    /// <summary>Drops the plan with its icons at once.</summary>
    public void PatternDelete()
    {
        for (var i = (PatternParent?.Children.Length ?? 0) - 1; i >= 0; i--) Pools.Return(PatternParent!.Children[i]);
        Forget();
    }

    public void HidePatternGroup(bool isHide)
    {
        _patternCanvasGroup?.Alpha = isHide ? 0 : 1;
    }

    /// <summary>Puts the intents over the enemy's head, and its tray over them. What can be asked for its tooltip is as large as the enemy.</summary>
    public void UpdatePatternHight()
    {
        if (PatternParent?.Parent is not { } canvas || !chracterRenderer.Exists) return;
        var (from, to) = (canvas.ToLocal(chracterRenderer.Bounds.Min), canvas.ToLocal(chracterRenderer.Bounds.Max));
        _descHandler!.SetSize(new(to.X - from.X, to.Y + CombatantHud.BarDepth));
        _descHandler.Object.Rect!.AnchoredPosition = new(0, (to.Y - CombatantHud.BarDepth) / 2);
        PatternParent.LocalPosition = new(0, to.Y + IntentGap);
        if (ScrollCollector is { } collector) Hang(collector.layout);
    }

    /// <summary>Hangs a tray over the intents.</summary>
    public void Hang(TrayRow tray)
    {
        PatternParent!.Parent!.Add(tray.Object);
        tray.Object.LocalPosition = PatternParent.LocalPosition + new Vector2(0, TrayGap);
    }

    /// <summary>Plays the plan. <see cref="Entity.isPatternEnd"/> holds afterwards, unless the battle was decided on the way.</summary>
    public Steps EnemyPatternPlay(Player player)
    {
        isPatternEnd = false;
        if (IsDead || StatusMgr.HasDebuffType(eDebuffType.Fainting) || SetPatternList.Count == 0)
        {
            EffectExecuted();
            isPatternEnd = true;
            yield break;
        }
        OnPatternHandler?.Invoke();
        yield return ActionsOver;
        for (var i = 0; i < SetPatternList.Count; i++) // an ability may add steps
        {
            var step = SetPatternList[i];
            ResetStopAction();
            if (step.patternName == EnemyPattern.Attack) yield return ActionsOver;
            begun = i + 1;
            Play(step, player);
            if (PatternParent is { Children: [var first, ..] }) first.Get<UIEntityBuffItem>()?.HidePatternItem();
            yield return ActionsOver;
            if (BattleSystem.Exists) yield return player.ActionsOver;
            EffectExecuted();
            yield return Decision;
            if (IsStopped) yield break;
            if (i + 1 < SetPatternList.Count) SwingBefore(SetPatternList[i + 1], PauseBetweenSteps);
            yield return Wait.Seconds(PauseBetweenSteps);
            if (!CanAct) break;
        }
        isPatternEnd = true;
    }

    /// <summary>Gets ready for the first step of the plan, which comes after this pause.</summary>
    public void GetReady(float pause)
    {
        if (SetPatternList is [var first, ..]) SwingBefore(first, pause);
    }

    private void Forget()
    {
        SetPatternList.Clear();
        ActionIconList.Clear();
        begun = 0;
    }

    private void Play(Pattern step, Player player)
    {
        switch (step.patternName)
        {
            case EnemyPattern.Attack:
                SpriteController?.skillIndex = attackSpriteIndex;
                Attack(player, step.value);
                break;
            case EnemyPattern.Shield: AddShield(step.value); break;
            case EnemyPattern.Strength: AddPower(step.value); break;
            case EnemyPattern.Debuff: player.StatusMgr.AddBuff(step.debuffType, step.value); break;
            case EnemyPattern.Ability: OnAbilityHandler?.Invoke(); break;
        }
    }

    /// <summary>An attack that drew 0 repeats the step before it, and then grows by itself with the watch.</summary>
    private void PlanAttack(Pattern step)
    {
        if (step.value == 0 && SetPatternList is [.., var before]) step.value = before.value;
        attackCount++;
        var abyss = GameDataManager.instance.Run.Watch;
        step.value = EnemySO.EnemyKind switch
        {
            EnemyKind.Normal => abyss.NormalEnemyAttack(step.value),
            EnemyKind.Elite => abyss.EliteEnemyAttack(step.value),
            EnemyKind.Boss => abyss.BossEnemyAttack(step.value),
            _ => step.value,
        };
    }

    private UIEntityBuffItem ShowIntent(Pattern step, int abilityStep, SceneObject parent)
    {
        var icons = EnemyActionManager.instance;
        return step.patternName switch
        {
            EnemyPattern.Attack => icons.ShowAttackItem(parent, EnemyComputeDamage(step.value)),
            EnemyPattern.Shield => icons.ShowShieldItem(parent, ComputeShield(step.value)),
            EnemyPattern.Strength => icons.ShowBuffItem(parent, step.value),
            EnemyPattern.Debuff => icons.ShowDeBuffItem(parent, step.value, step.debuffType),
            _ => ShowAbility(),
        };

        UIEntityBuffItem ShowAbility()
        {
            var ability = AbilityBase!;
            return icons.ShowAbilityItem(parent, step.value, () => ability.GetDescInfo(abilityStep));
        }
    }

    private void AddIntentRows()
    {
        for (var i = 0; i < PatternParent?.Children.Length; i++)
            if (PatternParent.Children[i].Get<UIEntityBuffItem>()?.DescInfo is { Title.Length: > 0 } info) _descList.Add(Description.Of(info));
    }

    /// <summary>The icon of a step. Those of steps that were played have left the row at its front.</summary>
    private UIEntityBuffItem? IconOf(int step)
    {
        var row = PatternParent!.Children;
        var index = step + row.Length - SetPatternList.Count;
        return index >= 0 && index < row.Length ? row[index].Get<UIEntityBuffItem>() : null;
    }
}
