namespace Game;

/// <summary>
/// The Good Son has two lives: the blow that should end him wakes what he is at night. That one flies into a rage when it is low on HP, once,
/// and feeds in its next turn.
/// </summary>
public sealed class FoxborneShifterAbility : EnemyAbilityBase
{
    private const int Feast = 5, RagePower = 4, RageShield = 30;
    private const float RoarTime = 1;

    private Face face;
    private bool isWaking, hasFed;

    /// <summary>The HP of the beast.</summary>
    public int beastHp { get; init; } = 370;

    /// <summary>At or below these it rages.</summary>
    public int beastRageHp { get; init; } = 60;

    private HealthBar Bar => _selfEnemy.UiEntityStatPanel!.StatHealthBar;

    protected override void SetAbility()
    {
        _selfEnemy.OnHpDamagedHandler += _ => HpCheck();
        _selfEnemy.OnDeadHandler += static () => AchievementManager.Unlock(eAchievement.BossBattle_Gildal_4);
        Player.OnDeadHandler += () =>
        {
            if (face == Face.Son) AchievementManager.Unlock(eAchievement.BossAbilities_Gildal_3);
        };
    }

    public override int SelectPatternIndex()
    {
        if (face == Face.Son) return _selfEnemy.DrawPlan(0, 2);
        if (face == Face.Beast || hasFed) return _selfEnemy.DrawPlan(2, 2);
        hasFed = true;
        return Feast;
    }

    private void HpCheck()
    {
        var stats = _selfEnemy.Stats;
        if (isWaking)
        {
            stats.SetCurrentHp(Math.Max(1, stats.CurrentHp)); // nobody dies half changed
        }
        else if (face == Face.Son && stats.CurrentHp <= 0)
        {
            (face, isWaking) = (Face.Beast, true);
            stats.SetMaxHp(beastHp);
            stats.SetCurrentHp(beastHp);
            if (!_battleSystem.IsPlayerDone) _selfEnemy.PatternClear();
            _selfEnemy.Act(Alone(Wake()));
        }
        else if (MustRage)
        {
            _selfEnemy.Act(Alone(Rage()));
        }
    }

    private bool MustRage => face == Face.Beast && _selfEnemy.CurrentHp > 0 && _selfEnemy.CurrentHp <= beastRageHp;

    /// <summary>Everybody waits in the dark.</summary>
    private Steps Alone(Steps change)
    {
        using var own = _selfEnemy.BeginAction();
        using var players = Player.BeginAction();
        using var night = new Limelight(_selfEnemy);
        using (change)
            while (change.MoveNext()) yield return change.Current;
    }

    private Steps Wake()
    {
        yield return Wait.Frame;
        yield return _selfEnemy.Act(new Transformation { First = 3, Second = 4, Result = 1, AttackLook = 1 }.Show(_selfEnemy));
        isWaking = false;
        Bar.Setup(beastHp, 0, neverDie: false, overMax: false);
        Bar.FillUp(_selfEnemy.CurrentHp);
        Roar();
        yield return Wait.Seconds(RoarTime);
        if (!MustRage) yield break; // it was struck meanwhile
        using var rage = Rage();
        while (rage.MoveNext()) yield return rage.Current;
    }

    private Steps Rage()
    {
        face = Face.Fury;
        yield return Wait.Frame;
        yield return _selfEnemy.Act(new Transformation { First = 4, Second = 5, Result = 2, AttackLook = 2 }.Show(_selfEnemy));
        _selfEnemy.AddPower(RagePower);
        _selfEnemy.AddShield(RageShield);
        Roar();
        yield return Wait.Seconds(RoarTime);
    }

    /// <summary>It strikes in another way from now on, and has other plans, unless the player could no longer answer them.</summary>
    private void Roar()
    {
        ShowSkill((int)face, RoarTime);
        AudioController.PlaySound(new("rage"));
        _selfEnemy.SetHitEffect((int)face);
        _selfEnemy.SetHitSound((int)face);
        if (!_battleSystem.IsPlayerDone) _selfEnemy.EnemyPatternSetup(Player);
    }

    /// <summary>Also the places of its looks at work, its blows and their sounds.</summary>
    private enum Face { Son, Beast, Fury }
}
