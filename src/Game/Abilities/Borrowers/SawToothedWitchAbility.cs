/*
 * Runs a foe with four plans: a shot that collects wards and then uses them, a scattering of
 * masks, evasion followed by a shot, or a blow fed by masks followed by a shot. SelectPatternIndex
 * draws the plan, Begin resets the step counter when the turn starts, and each call of Act plays
 * the next step. The field vengeance ties the parts together: OnUpdate derives it from the masks
 * on the field, and GetDescInfo, GetBlow and Avenge read it.
 */
namespace Game;

/// <summary>The Other Archer plays the player's game: her shots take wards, and she uses them. Weeping masks are her other art.</summary>
public sealed class SawToothedWitchAbility : BorrowerAbility
{
    /// <summary>Her plans. The last one needs masks on the field.</summary>
    private const int Shot = 0, Masks = 1, Evasion = 2, Vengeance = 3;

    /// <summary>Her looks at work.</summary>
    private const int Aim = 1, Loose = 2, Throw = 3, Recall = 4;

    /// <summary>
    /// With fewer masks than this on the field at planning time, Vengeance stays out of the draw.
    /// </summary>
    private const int MasksForVengeance = 3;

    /// <summary>Where she shoots when she sees nothing.</summary>
    private const float BlindAngle = 150;

    /// <summary>Steps of her ability that were played in this turn.</summary>
    private int deeds;

    /// <summary>What the masks are worth that stand on the field, or that stood there when her turn began.</summary>
    private int vengeance;

    public int SorrowAndJoySpawnCount { get; init; } = 6;

    /// <summary>For each mask.</summary>
    public int VengefulShotDamage { get; init; } = 6;

    /// <summary>
    /// Needs a default effect set at 0 whose projectile prefab carries a DragProjectile, since
    /// ShootForWards uses them without a null check.
    /// </summary>
    public required BaseWeaponData EnemyWeapon { get; init; }
    /// <summary>
    /// Has to spawn a SorrowAndJoyObstruction: anything else gets no face and adds nothing to
    /// vengeance.
    /// </summary>
    public required SpawnableSO Mask { get; init; }

    private ScrollSpawner Field => _battleSystem.ScrollSpawner;
    private SorrowAndJoyObstruction[] MasksOnField => [.. Field.spawnedEnemyObs.OfType<SorrowAndJoyObstruction>()];
    private Vector2 Bow => _selfEnemy.Middle;

    /// <summary>She never scatters masks twice in a row.</summary>
    public override int SelectPatternIndex()
    {
        Borrowed.Clear();
        // The draw starts at plan 0 and takes this many plans: 3 stops at Evasion, 4 lets
        // Vengeance in.
        var count = MasksOnField.Length < MasksForVengeance ? Vengeance : Vengeance + 1;
        var plan = _selfEnemy.DrawPlan(0, count);
        return plan == Masks && _selfEnemy.PlanIndex == Masks ? _selfEnemy.DrawPlan(0, count) : plan;
    }

    /// <summary>
    /// Evasion and Vengeance have a text of their own for step 0 alone; their later steps fall to
    /// the shot, just as they do in Act.
    /// </summary>
    public override DescInfo GetDescInfo(int step) => (_selfEnemy.PlanIndex, step) switch
    {
        (Masks, _) => Describe(eAbilityType.SorrowAndJoy, "SorrowAndJoy", SorrowAndJoySpawnCount),
        (Evasion, 0) => new(Texts["PatternNameDesc/Keyword_Evasion"], Texts.Format("PatternInfoDesc/Buff_Evasion", 1), eBuffType.Avoidance),
        (Vengeance, 0) => Describe(eAbilityType.VengefulShot, "Vengeful", vengeance > 0 ? _selfEnemy.EnemyComputeDamage(vengeance) : 0, VengefulShotDamage),
        _ => Describe(eAbilityType.SorrowfulShot, "Shot", BorrowedStrength),
    };

    /// <summary>
    /// Null without masks, because Avenge then ends before it strikes.
    /// </summary>
    public override int? GetBlow(int step) => (_selfEnemy.PlanIndex, step) == (Vengeance, 0) && vengeance > 0 ? vengeance : null;

    protected override void SetAbility()
    {
        _selfEnemy.OnPatternHandler += Begin;
        _selfEnemy.OnAbilityHandler += Act;
        _selfEnemy.OnDeadHandler += static () => AchievementManager.Unlock(eAchievement.BossBattle_Geochinyeo_7);
    }

    /// <summary>Every mask that is broken makes the coming blow weaker, before everybody's eyes.</summary>
    protected override void OnUpdate()
    {
        // While her turn runs the worth is frozen. Otherwise TakeMasksBack, which empties the
        // field first, would bring the blow down to 0 before Avenge strikes.
        if (!_battleSystem.Exists || !_selfEnemy.isPatternEnd) return;
        var worth = 0;
        foreach (var thing in Field.spawnedEnemyObs)
            if (thing is SorrowAndJoyObstruction) worth += VengefulShotDamage;
        // Three masks at 6 each make 18; when one breaks, the sum is 12 and the enemy's state is
        // computed anew. An unchanged sum costs no recomputation.
        if (worth == vengeance) return;
        vengeance = worth;
        _selfEnemy.ComputeState();
    }

    private void Begin()
    {
        deeds = 0;
        if (_selfEnemy.PlanIndex == Vengeance) _selfEnemy.Act(TakeMasksBack());
    }

    private void Act()
    {
        // The switch sees deeds before it is raised, so the first step of a turn is 0. An Evasion
        // turn gives the buff at step 0 and shoots at step 1.
        switch (_selfEnemy.PlanIndex, deeds++)
        {
            case (Masks, _): _selfEnemy.Act(ScatterMasks()); break;
            case (Evasion, 0): _selfEnemy.StatusMgr.AddBuff(eBuffType.Avoidance, 1); break;
            case (Vengeance, 0): _selfEnemy.Act(Avenge()); break;
            default: _selfEnemy.Act(ShootForWards()); break;
        }
    }

    private Steps ScatterMasks()
    {
        using var action = _selfEnemy.BeginAction();
        ShowSkill(Throw, 0.2f * SorrowAndJoySpawnCount);
        CameraMoxa.Shake();
        for (var i = 0; i < SorrowAndJoySpawnCount; i++)
        {
            AudioController.PlaySound(new("change"), 0.6f);
            // With six masks the faces run 0, 0, 0, 1, 2, 3, and further masks would keep 3. A
            // mask that finds no free place still uses up its number.
            if (Place(Mask) is SorrowAndJoyObstruction mask) mask.Face = (eSorrowAndJoyType)Math.Clamp(i - 2, 0, 3);
            yield return Wait.Seconds(0.15f);
        }
    }

    /// <summary>The masks come home one after another.</summary>
    private Steps TakeMasksBack()
    {
        using var action = _selfEnemy.BeginAction();
        // MasksOnField builds a new array, so masks may leave the field's own list during the
        // waits without upsetting this loop.
        foreach (var mask in MasksOnField)
        {
            ShowSkill(Recall, 0.5f);
            AudioController.PlaySound(new("rage"), 0.7f);
            mask.VanishInto(Bow, 0.4f);
            yield return Wait.Seconds(0.5f);
        }
    }

    private Steps Avenge()
    {
        if (vengeance == 0) yield break;
        using var action = _selfEnemy.BeginAction();
        ShowSkill(Aim, 1);
        AudioController.PlaySound(new("bowDraw"));
        yield return Wait.Seconds(1);
        _selfEnemy.Swing();
        yield return Wait.Seconds(Enemy.SwingTime);
        CameraMoxa.Shake(0.5f, 0.3f);
        _selfEnemy.Attack(Player, vengeance);
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>She looks at a ward for long enough to let the player hate it, and shoots.</summary>
    private Steps ShootForWards()
    {
        using var action = _selfEnemy.BeginAction();
        var effects = EnemyWeapon.GetDefaultDragEffectSet(0)!;
        // The angle is fixed before she draws the bow, so the arrow does not follow a target that
        // moves in the next 1.5 seconds.
        var angle = TakeAim();
        ShowSkill(Aim, 1.5f);
        effects.TryPlaySound(eEffectPhase.Cast);
        yield return Wait.Seconds(1.5f);

        ShowSkill(Loose, 1);
        var lightTime = 0.3f;
        effects.TrySpawnEffect(eEffectPhase.Launch, Bow, ref lightTime);
        effects.TryPlaySound(eEffectPhase.Launch);
        var isFlying = true;
        var arrow = Scenes.Add(effects.TryGet(eEffectPhase.Projectile)!.prefab!(), Bow, angle).Get<DragProjectile>()!;
        arrow.SetColliderExcludeLayer(Layers.Character, true);
        // Set before Shoot, so that the end of the flight cannot be missed; the wait below hangs
        // on this flag alone.
        arrow.OnProjectileDestroyed = _ => isFlying = false;
        arrow.EffectSet = effects;
        arrow.Initialise(_selfEnemy, 1, EnemyWeapon);
        arrow.Shoot(EnemyWeapon.GetSpeed(1));
        yield return Wait.Until(() => !isFlying);

        yield return Wait.Seconds(0.3f);
        _battleSystem.ClearCombo();
        // What the arrow took must have arrived, and no combo may still be on its way, before the
        // haul is sorted and UseBorrowed plays it. Without a combo system the second condition
        // holds.
        yield return Wait.Until(() => Borrowed.IsFinishedDeckMove && _battleSystem.comboSystem is not { IsComboOnItsWay: true });
        Borrowed.SortCollectedScrolls();
        yield return Wait.Seconds(1);
        Field.NotifyDeckStateChanged();
        yield return _selfEnemy.Act(UseBorrowed());
    }

    /// <summary>At any ward, else at any mask.</summary>
    private float TakeAim()
    {
        SpawnableItem[] seen = [.. Field.WardsOnField];
        // Masks are a target just when no ward lies there, as hitting them costs her part of her
        // own vengeance.
        if (seen.Length == 0) seen = MasksOnField;
        if (seen.Length == 0) return BlindAngle;
        var target = Rng.Pick(seen).Object;
        PlayEffect(Greed.Wanted, target, 1.5f);
        return Angle.Of(target.Position - Bow);
    }
}
