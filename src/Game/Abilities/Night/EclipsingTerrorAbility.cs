namespace Game;

/// <summary>
/// The Rising Dark grows with the player's Fear: with every few wards that are used, and with every look up at it. Night falls in three steps,
/// and after the last one comes the end.
/// </summary>
public sealed class EclipsingTerrorAbility : EnemyAbilityBase
{
    /// <summary>Its plans; the second one only strikes.</summary>
    private const int Whisper = 0, Gluttony = 2, TheEnd = 3;

    /// <summary>Its looks at work.</summary>
    private const int Whispering = 1, Drinking = 2, Drunk = 3, Rising = 4, Falling = 5, Gathering = 6, Ending = 7;

    /// <summary>Its look at rest when it has fainted.</summary>
    private const int Fainted = 1;

    /// <summary>The levels of the night, from which on something holds.</summary>
    private const int FadedAim = 1, NoFaces = 2, Night = 3;

    /// <summary>Above everything on the field.</summary>
    private const int InFrontOfAll = 50;

    /// <summary>How much taller it stands for every Fear.</summary>
    private const float Growth = 0.02f;

    private const float HeartBeat = 1.6f;

    /// <summary>All sound sinks with the night, level by level, but for the voice of the dark itself.</summary>
    private static readonly float[] pitches = [1, 0.8f, 0.5f, 0.3f];

    private NightSky sky = null!;
    private UIEntityBuffItem sign = null!;
    private int usedWards, level;
    private float pitch = 1;

    /// <summary>The lamp stands before it: the player's wards give it nothing.</summary>
    private bool isHeldBack;

    public int WhisperFearStack { get; init; } = 3;
    public int GluttonyFearStackDown { get; init; } = 1;
    public int GluttonyStrengthUp { get; init; } = 1;

    /// <summary>As many wards make one Fear.</summary>
    public int NeedDeckForFearStack { get; init; } = 3;

    /// <summary>As much Fear makes a level of the night.</summary>
    public int FearStackInterval { get; init; } = 3;
    public int TheEndDamage { get; init; } = 50;

    public int Fear { get; private set; }

    /// <summary>The night is complete, and the end is near.</summary>
    public bool IsNight => level == Night;

    public override int SelectPatternIndex() => IsNight ? TheEnd : _selfEnemy.DrawPlan(0, TheEnd);

    public override DescInfo GetDescInfo(int step) => _selfEnemy.PlanIndex switch
    {
        TheEnd => Describe(eAbilityType.TheEnd, "TheEnd", _selfEnemy.EnemyComputeDamage(TheEndDamage)),
        Gluttony => Describe(eAbilityType.Gluttony, "Gluttony", GluttonyFearStackDown, GluttonyStrengthUp),
        _ => Describe(eAbilityType.Whisper, "Whisper", WhisperFearStack),
    };

    public override int? GetBlow(int step) => _selfEnemy.PlanIndex == TheEnd ? TheEndDamage : null;

    /// <param name="change">Below 0 it loses some, but no more than there is.</param>
    public void AddFear(int change)
    {
        Fear = Math.Max(0, Fear + change);
        sign.SetBuffValueText(Fear);
        StandTall();

        var reached = Math.Min(Fear / FearStackInterval, Night);
        pitch = pitches[reached];
        AudioController.SetEclipsingTerrorPitch(pitch);
        if (reached > level)
        {
            level = reached;
            _selfEnemy.Act(LetNightFall());
        }
        else if (reached < level && !(IsNight && reached == NoFaces)) // a complete night does not lift before two levels are gone
        {
            level = reached;
            ShowNight();
        }
    }

    /// <summary>The lamp steps between it and the player, or back.</summary>
    public void HoldBack(bool isHeldBack) => this.isHeldBack = isHeldBack;

    public void FaintFromLight()
    {
        Faint(Fainted);
        AchievementManager.Unlock(eAchievement.BossAbilities_Eodukshini_6);
    }

    protected override void SetAbility()
    {
        _selfEnemy.Object.SetParent(_battleSystem.EnemyParent[2], keepPlace: false);
        sky = NightSky.Make();
        _battleSystem.ScrollSpawner.Object.Add(sky.Object);
        sign = Player.ShowAbility(
            0,
            () => Describe(eAbilityType.Fear, "Fear", NeedDeckForFearStack, 1, FearStackInterval, 2 * FearStackInterval, 3 * FearStackInterval),
            showZero: true);
        _selfEnemy.ShowAbility(0, () => Describe(eAbilityType.Engulf, "Engulf", FearStackInterval, 2 * FearStackInterval, 3 * FearStackInterval));
        _selfEnemy.OnAbilityHandler += Act;
        _selfEnemy.OnDeadHandler += () =>
        {
            sky.Fall(0);
            AchievementManager.Unlock(eAchievement.BossBattle_Eodukshini_9);
        };
        Player.OnUseDeck += CountWard;
        ScrollSpawner.OnAllScrollSpawned += HideNewFace;
    }

    protected override void OnDestroy()
    {
        ScrollSpawner.OnAllScrollSpawned -= HideNewFace;
        AudioController.SetEclipsingTerrorPitch(1);
    }

    private void Act()
    {
        switch (_selfEnemy.PlanIndex)
        {
            case Whisper: LookUp(); break;
            case Gluttony when Fear > 0: _selfEnemy.Act(Feed()); break;
            case TheEnd: _selfEnemy.Act(End()); break;
        }
    }

    private void CountWard()
    {
        if (isHeldBack || ++usedWards < NeedDeckForFearStack) return;
        usedWards = 0;
        AddFear(1);
    }

    private void LookUp()
    {
        ShowSkill(Whispering, 0.8f);
        Sound(new("whisper"));
        Player.PlayEffect(DeedSigns.Whisper, 2);
        AddFear(WhisperFearStack);
    }

    private Steps Feed()
    {
        using var action = _selfEnemy.BeginAction();
        ShowSkill(Drinking, 3);
        Sound(new("drain"));
        _selfEnemy.PlayEffect(NightSigns.Drinking, 3);
        LightStroke.Show(LightStroke.Ink, Player.Middle, _selfEnemy.Middle);
        yield return Wait.Seconds(3);

        CameraMoxa.Shake();
        ShowSkill(Drunk, 2);
        Sound(new("gulp"));
        _selfEnemy.PlayEffect(NightSigns.Wave, 1);
        yield return Wait.Seconds(1);
        AddFear(-GluttonyFearStackDown);
        _selfEnemy.AddPower(GluttonyStrengthUp);
        yield return Wait.Seconds(1);
    }

    private Steps LetNightFall()
    {
        using var action = _selfEnemy.BeginAction();
        using var pause = Player.BeginAction();
        yield return Wait.Seconds(1);
        ShowSkill(Rising, 2);
        Sound(new("rage"));
        _selfEnemy.PlayEffect(NightSigns.Drinking, 2);
        yield return Wait.Seconds(2);

        CameraMoxa.Shake();
        ShowSkill(Falling, 1);
        Sound(new("nightfall"));
        _selfEnemy.PlayEffect(NightSigns.Wave, 1);
        ShowNight();
        if (IsNight)
        {
            _selfEnemy.Act(Threaten());
            if (!_battleSystem.IsPlayerDone) _selfEnemy.EnemyPatternSetup(Player);
        }
        yield return Wait.Seconds(1);
    }

    /// <summary>One hears that the end is near.</summary>
    private Steps Threaten()
    {
        while (IsNight)
        {
            Sound(new("heart"), 0.6f);
            yield return Wait.Seconds(HeartBeat);
        }
    }

    /// <summary>It puts out the light of the world, with all that has protected the player, and strikes in the dark.</summary>
    private Steps End()
    {
        using var action = _selfEnemy.BeginAction();
        var figure = _selfEnemy.SpriteController!;
        figure.SetSorting(SortingLayers.DeckProjectile, InFrontOfAll);
        sky.Eclipse(true);
        try
        {
            yield return Wait.Seconds(2);
            ShowSkill(Gathering, 2);
            Sound(new("drain"));
            _selfEnemy.PlayEffect(NightSigns.LastLights, 2);
            Player.BreakShield();
            Player.StatusMgr.RemoveAllBuff();
            yield return Wait.Seconds(2);

            CameraMoxa.Shake(1.5f, 0.1f, fadeOut: false);
            ShowSkill(Ending, 2);
            _selfEnemy.PlayEffect(NightSigns.Corona, 2);
            yield return Wait.Seconds(1.5f);
            Sound(new("theEnd"));
            yield return Wait.Seconds(0.5f);
        }
        finally
        {
            sky.Eclipse(false).OnComplete(figure.RestoreOriginalSorting);
        }
        _selfEnemy.Attack(Player, TheEndDamage);
        if (!Player.IsDead) AddFear(-Fear); // over the fallen it stays night
    }

    /// <summary>Does all that belongs to the level, and undoes what no longer does.</summary>
    private void ShowNight()
    {
        sky.Fall(level);
        Player.IsTransparentExpectedPathLine = level >= FadedAim;
        foreach (var card in _battleSystem.ScrollSpawner.SpawnedList)
        {
            if (level < NoFaces) card.CurrentItem!.OffDebuff(ScrollDebuff.Question);
            else HideFace(card.CurrentItem!);
        }
    }

    private void HideNewFace(bool isFirstTurn)
    {
        if (level >= NoFaces) HideFace(_battleSystem.ScrollSpawner.LastSpawnedItem!);
    }

    private static void HideFace(SpawnableItem ward)
    {
        if (!ward.debuffTurn.ContainsKey(ScrollDebuff.Question)) ward.SetDebuff(ScrollDebuff.Question);
    }

    private void Sound(AudioClip clip, float volume = 1) => AudioController.PlaySound(clip, volume, pitch: 1 / pitch);

    private void StandTall()
    {
        var height = 1 + Growth * Math.Min(Fear, Night * FearStackInterval);
        var figure = _selfEnemy.SpriteController!.Object;
        TweenKinds.Number(figure, 1, () => figure.LocalScale.Y, Grow, height).Ease(Ease.OutBack);

        void Grow(float size)
        {
            figure.LocalScale = new(size);
            _selfEnemy.UpdatePatternHight();
        }
    }
}
