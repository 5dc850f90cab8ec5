/*
 * Runs a foe with two plans, a hammer blow that grows while it waits and a coat that lowers
 * incoming damage for some turns. Choosing a plan resets the count of shields; until the swing
 * begins, each shield of the player raises that count, and the blow, its text and the attack are
 * all computed from it. The coat lives apart from this in coatTurns, which its plan raises and
 * each start of the enemies' turn lowers.
 */
namespace Game;

/// <summary>Turns iron into strength: every shield that the player gains makes its hammer heavier, and its coat of rust softens blows.</summary>
public sealed class UnkillableIronEatingBeastAbility : EnemyAbilityBase
{
    private const int HammerPlan = 0, CoatPlan = 1;
    private const int FeedingLook = 1, CoatLook = 2;

    private bool isHungry;
    private int shieldsEaten;
    private int coatTurns;
    private UIEntityBuffItem? coat;

    public int IronSmashDamage { get; init; } = 10;

    /// <summary>What a shield adds to that.</summary>
    public int IronSmashIncrease { get; init; } = 2;
    public int HardScalesTurn { get; init; } = 2;
    public int HardScalesDecrease { get; init; } = 2;

    /// <summary>
    /// Computed anew at each reading: after three shields it is 10 + 2 * 3 = 16.
    /// </summary>
    private int HammerDamage => IronSmashDamage + IronSmashIncrease * shieldsEaten;

    public override int SelectPatternIndex()
    {
        var plan = base.SelectPatternIndex();
        (isHungry, shieldsEaten) = (plan == HammerPlan, 0);
        return plan;
    }

    public override int? GetBlow(int step) => _selfEnemy.PlanIndex == HammerPlan ? HammerDamage : null;

    public override DescInfo GetDescInfo(int step) => _selfEnemy.PlanIndex == CoatPlan
        ? Describe(eAbilityType.HardScales, "HardScales", HardScalesTurn, HardScalesDecrease)
        : Describe(eAbilityType.IronSmash, "IronSmash", _selfEnemy.EnemyComputeDamage(HammerDamage), IronSmashIncrease);

    /// <summary>
    /// Never goes below zero: with the coat on, 5 becomes 3 and 1 becomes 0.
    /// </summary>
    public override int TakeDamageCompute(int damage) => coatTurns > 0 ? Math.Max(0, damage - HardScalesDecrease) : damage;

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += Act;
        Player.OnGetShieldHandler += Feed;
        _battleSystem.OnEnemyStartHandler += WearOff;
    }

    private void Act()
    {
        if (_selfEnemy.PlanIndex == CoatPlan) PutOnCoat();
        else _selfEnemy.Act(Hammer());
    }

    private void Feed()
    {
        // Shields count only between the choice of the hammer and its swing, and only while the
        // beast lives and has something planned.
        if (!isHungry || _selfEnemy.IsDead || _selfEnemy.SetPatternList.Count == 0) return;
        shieldsEaten++;
        Player.ActionTimeerAdd(0.8f);
        ShowSkill(FeedingLook, 0.5f);
        AudioController.PlaySound(new("gulp"));
        _selfEnemy.PlayEffect(DeedSigns.IronSmash, 1);
        _selfEnemy.ComputeState();
    }

    private Steps Hammer()
    {
        using var action = _selfEnemy.BeginAction();
        // Must come before the wait: the damage is read after it, and a shield gained during the
        // swing would still raise it.
        isHungry = false;
        _selfEnemy.Swing();
        yield return Wait.Seconds(Enemy.SwingTime);
        _selfEnemy.Attack(Player, HammerDamage);
    }

    private void PutOnCoat()
    {
        ShowSkill(CoatLook, 0.5f);
        AudioController.PlaySound(new("stone"));
        _selfEnemy.PlayEffect(DeedSigns.HardScales, 1);
        // A zero count means that no sign is up, so this test has to come before the turns are
        // added. A second coat with 1 turn left reuses the sign and shows 1 + 2 = 3.
        if (coatTurns == 0) coat = _selfEnemy.ShowAbility(HardScalesTurn, () => Describe(eAbilityType.HardScales, "HardScales", "HardScalesBuff", [HardScalesDecrease, coatTurns]));
        else coat!.SetBuffValueText(coatTurns + HardScalesTurn);
        coatTurns += HardScalesTurn;
    }

    private void WearOff()
    {
        if (coatTurns == 0 || _selfEnemy.IsDead) return;
        // A coat of 2 turns outlasts the next start of the enemies' turn with 1 left, and comes
        // off at the one after.
        if (--coatTurns > 0) coat!.SetBuffValueText(coatTurns);
        else _selfEnemy.HideAbility(coat!);
    }
}
