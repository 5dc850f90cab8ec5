/*
 * Turns the number of spawned objects on the field into a blow. Sum is worked out afresh at each
 * reading, so GetBlow follows the field, and OnUpdate calls ComputeState when the count changes.
 * PresentTheBill then plays the count, the swing and the attack in order.
 */
namespace Game;

/// <summary>Counts what lies on the field, and strikes the harder the more it is.</summary>
public sealed class SinfulBirdAbility : EnemyAbilityBase
{
    private const float Pause = 0.5f;

    private int shownWards;

    public int DamagePerWard { get; init; } = 2;

    private List<SpawnObjectInfo> Wards => _battleSystem.ScrollSpawner.SpawnedList;
    private int Sum => GameDataManager.instance.Run.Watch.NormalEnemyAttack(DamagePerWard * Wards.Count);

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.AccumulatedResentment, "AccumulatedResentment");
    public override int? GetBlow(int step) => Sum;

    protected override void SetAbility() => _selfEnemy.OnAbilityHandler += () => _selfEnemy.Act(PresentTheBill());

    /// <summary>Every ward that is taken makes the bill smaller, before everybody's eyes.</summary>
    protected override void OnUpdate()
    {
        if (!_battleSystem.Exists || shownWards == Wards.Count) return;
        shownWards = Wards.Count;
        _selfEnemy.ComputeState();
    }

    private Steps PresentTheBill()
    {
        using var action = _selfEnemy.BeginAction();
        // Taken once, so that wards that come or go during the next second change neither the
        // number shown nor the blow.
        var sum = Sum;
        ShowSkill(1, 2 * Pause - Enemy.SwingTime);
        foreach (var ward in Wards) PlayEffect(Flares.Counted, ward.CurrentItem!.Object, Pause);
        AudioController.PlaySound(_selfEnemy.EnemySO.SkillSoundList.ElementAtOrDefault(1), 2);
        yield return Wait.Seconds(Pause);

        var intent = EnemyActionManager.instance.ShowAttackItem(_selfEnemy.PatternParent!, _selfEnemy.EnemyComputeDamage(sum));
        yield return Wait.Seconds(Pause - Enemy.SwingTime);
        _selfEnemy.Swing();
        // With a SwingTime below Pause the three waits add up to 2 * Pause, so the blow lands 1
        // second after the start.
        yield return Wait.Seconds(Enemy.SwingTime);
        _selfEnemy.Attack(Player, sum);
        intent.HidePatternItem();
    }
}
