namespace Game;

/// <summary>
/// The Quarrelling King plays his plans one after another. Each of them lights up one more head; with the last one all heads strike, grow
/// again, and the quarrel begins anew.
/// </summary>
public sealed class NineHeadedGiantTyrantAbility : EnemyAbilityBase
{
    private const int SideHeads = 7;
    private const float FlightTime = 0.25f;

    private readonly AudioClip gong = new("lord"), regrowth = new("change");
    private GiantTyrantHead[] heads = [];
    private int turn = -1;
    private bool hasStruckWithAll;

    public override bool StaysInPlace => IsLast;

    private int Last => _selfEnemy.EnemyPatternList.Count - 1;
    private bool IsLast => turn == Last;

    protected override void SetAbility()
    {
        heads = [.. Enumerable.Range(1, SideHeads).Select(number => new GiantTyrantHead(_selfEnemy, number))];
        _selfEnemy.OnPatternHandler += () => _selfEnemy.Act(IsLast ? StrikeWithAll() : LightNextHead());
        _selfEnemy.OnDeadHandler += () =>
        {
            AchievementManager.Unlock(eAchievement.BossBattle_NineHeads_2);
            if (!hasStruckWithAll) AchievementManager.Unlock(eAchievement.BossAbilities_NineHeads_2);
        };
    }

    /// <summary>The last plan waits until it can be played.</summary>
    public override int SelectPatternIndex()
    {
        turn = Math.Min(turn + 1, Last);
        _selfEnemy.attackSpriteIndex = (int)(IsLast ? Look.Headless : turn > 0 ? Look.Lit : Look.Calm);
        return turn;
    }

    private Steps LightNextHead()
    {
        yield return Wait.Until(() => _selfEnemy.isPatternEnd);
        using var action = _selfEnemy.BeginAction();
        yield return Wait.Seconds(0.5f);
        if (turn > 0)
        {
            heads[(turn - 1) % SideHeads].LightUp();
        }
        else
        {
            ShowIdle((int)Look.Lit);
            Pools.Show(Lanterns.Burst, _selfEnemy.chracterRenderer!.Bounds.Center, 2);
            AudioController.PlaySound(gong);
        }
        yield return Wait.Seconds(0.3f);
    }

    private Steps StrikeWithAll()
    {
        hasStruckWithAll = true;
        using (_selfEnemy.BeginAction())
        {
            ShowIdle((int)Look.Headless);
            foreach (var head in heads) head.Strike(Player);
            yield return Wait.Seconds(FlightTime);
        }
        Player.PlayEffect(Lanterns.Burst, 2);
        AudioController.PlaySound(new("blast"));
        CameraMoxa.Shake(0.5f, 0.3f);
        yield return Wait.Until(() => _selfEnemy.isPatternEnd);

        using var action = _selfEnemy.BeginAction();
        turn = -1;
        yield return Wait.Seconds(1);
        ShowIdle((int)Look.Growing);
        AudioController.PlaySound(regrowth);
        yield return Wait.Seconds(0.6f);
        ShowIdle((int)Look.Calm);
    }

    /// <summary>The places of his looks at rest; the first three are also those of his attacks.</summary>
    private enum Look { Calm, Lit, Headless, Growing }
}
