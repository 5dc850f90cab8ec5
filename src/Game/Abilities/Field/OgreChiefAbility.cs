/*
 * Runs a boss whose plans leave signs that outlast the deed. SelectPatternIndex takes down the
 * loose brick sign and draws a plan, Act carries it out when the ability handler fires, and the
 * signs kept in looseBrick and stones decide what later events do. A blow on HP consults the
 * first, the start of the enemies' turn the second. Throwing runs as a sequence of steps over many
 * frames, while the other plans act at once.
 */
namespace Game;

/// <summary>Builds on the field with boulders, strikes where a brick is loose, and grows behind a shield that nobody breaks.</summary>
public sealed class OgreChiefAbility : EnemyAbilityBase
{
    private const int Throw = 0, WeaknessSpot = 2, Accumulation = 3;

    /// <summary>As many boulders come at once, and while as many stand no more come.</summary>
    private const int Boulders = 3;
    private const int Sayings = 4;

    /// <summary>The frames for which a boulder waits until there is room for it.</summary>
    private const int Patience = 60;

    /// <summary>Where the chief lifts a boulder, seen from its feet.</summary>
    private static readonly Vector2 overhead = new(0.3f, 3.5f);

    private bool hasBegun;
    /// <summary>
    /// A sign is also the state: its effect holds just as long as the sign exists, so no separate
    /// flag is kept.
    /// </summary>
    private UIEntityBuffItem? looseBrick, stones;

    public int VulnerablePoint { get; init; } = 2;
    public int PowerPoint { get; init; } = 1;
    public required ObstructionSO Boulder { get; init; }

    /// <summary>
    /// The power is due only while the stones sign is up and the chief lives with some shield left;
    /// a shield of 0 makes it 0.
    /// </summary>
    public override int ComingPower => stones.Exists && _selfEnemy is { IsDead: false, ShieldPoint: > 0 } ? PowerPoint : 0;

    public override int SelectPatternIndex()
    {
        Hide(ref looseBrick);
        var isBuilt = _battleSystem.ScrollSpawner.spawnedEnemyObs.OfType<RockObstruction>().Count() >= Boulders;
        var first = isBuilt ? Throw + 1 : Throw;
        var last = hasBegun ? _selfEnemy.EnemyPatternList.Count - 1 : Throw;
        hasBegun = true;
        // The second argument is a count. With no boulders yet, the first turn gives DrawPlan(0,
        // 1), which leaves only the throw; later, with 5 plans and 3 boulders standing, it is
        // DrawPlan(1, 4).
        return _selfEnemy.DrawPlan(first, last - first + 1);
    }

    public override DescInfo GetDescInfo(int step) => _selfEnemy.PlanIndex switch
    {
        WeaknessSpot => DescribeLooseBrick(),
        Accumulation => DescribeStones(),
        _ => Describe(eAbilityType.ThrowingRock, "Throw", "ThrowRock", []),
    };

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += Act;
        _selfEnemy.OnHpAttackHandler += _ =>
        {
            if (looseBrick.Exists) Player.StatusMgr.AddBuff(eDebuffType.Vulnerable, VulnerablePoint);
        };
        _battleSystem.OnEnemyStartHandler += Grow;
        _selfEnemy.OnDeadHandler += static () => AchievementManager.Unlock(eAchievement.BossBattle_Ogre_3);
    }

    private DescInfo DescribeLooseBrick() => Describe(eAbilityType.CaptureWeaknesses, "WeaknessSpot", VulnerablePoint);
    private DescInfo DescribeStones() => Describe(eAbilityType.AddPower, "Accumulation", PowerPoint);

    private void Act()
    {
        if (_selfEnemy.PlanIndex == Throw) _selfEnemy.Act(Build());
        else _selfEnemy.PlayPositiveAnim();
        if (_selfEnemy.PlanIndex == WeaknessSpot) looseBrick = _selfEnemy.ShowAbility(VulnerablePoint, DescribeLooseBrick);
        if (_selfEnemy.PlanIndex == Accumulation) stones = _selfEnemy.ShowAbility(PowerPoint, DescribeStones);
    }

    /// <summary>The shield of the turn before still stands, or not.</summary>
    private void Grow()
    {
        // Read before Hide, since ComingPower is 0 once stones is null.
        var gain = ComingPower;
        Hide(ref stones);
        if (gain > 0) _selfEnemy.AddPower(gain);
    }

    private void Hide(ref UIEntityBuffItem? sign)
    {
        if (sign.Exists) _selfEnemy.HideAbility(sign);
        sign = null;
    }

    private Steps Build()
    {
        using var action = _selfEnemy.BeginAction();
        _selfEnemy.SetMassageActive($"EntityDialogue/Boss_2_Msg_{Rng.Looks.Range(0, Sayings)}", isAuto: true);
        AudioController.PlayUISound(new($"voice-{Rng.Looks.Range(1, 4)}"));
        yield return Wait.Seconds(2);
        for (var i = 0; i < Boulders; i++)
        {
            var placed = Place(Boulder);
            // One try comes before the loop and up to 60 in it, one a frame. If none succeeds, the
            // check below skips this boulder and goes on to the next.
            for (var frames = 0; !placed.Exists && frames < Patience; frames++)
            {
                yield return Wait.Frame;
                placed = Place(Boulder);
            }
            if (placed is not RockObstruction boulder) continue;
            // Kept before the lift, because the boulder must fly back to the spot it was given.
            var place = boulder.Object.Position;
            boulder.Lift(_selfEnemy.Object.Position + overhead);
            ShowSkill(1, 0.9f);
            AudioController.PlaySound(new("ballLift"));
            yield return Wait.Seconds(0.5f);
            ShowSkill(2, 0.5f);
            AudioController.PlaySound(new("ballThrow"));
            yield return Wait.For(boulder.Start(boulder.FlyTo(place)));
        }
    }
}
