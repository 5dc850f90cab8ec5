/*
 * Each time the enemy's ability event fires, a new run of PresentTheBill goes to Act, which flares
 * every spawned item, shows the coming damage and, half a second later, hits the player.
 */
namespace Game;

/// <summary>Counts what lies on the field, and strikes the harder the more it is.</summary>
public sealed class SinfulBirdAbility : EnemyAbilityBase
{
    private const float Pause = 0.5f;

    public int DamagePerWard { get; init; } = 2;

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.AccumulatedResentment, "AccumulatedResentment");
    public override bool IsAttack(int step) => true;

    protected override void SetAbility() => _selfEnemy.OnAbilityHandler += () => _selfEnemy.Act(PresentTheBill());

    private Steps PresentTheBill()
    {
        using var action = _selfEnemy.BeginAction();
        // ConvertAll makes a separate list, so flares and damage rest on one count even if the
        // field changes during the waits. With 5 items and 2 per ward, 10 goes into
        // NormalEnemyAttack.
        var counted = _battleSystem.ScrollSpawner.SpawnedList.ConvertAll(static card => card.CurrentItem!);
        ShowSkill(1, 2 * Pause);
        foreach (var ward in counted) PlayEffect(Flares.Counted, ward.Object, Pause);
        AudioController.PlaySound(_selfEnemy.EnemySO.SkillSoundList[1], 2);
        yield return Wait.Seconds(Pause);

        var damage = GameDataManager.instance.AbyssLevelManager.NormalEnemyAttack(DamagePerWard * counted.Count);
        var sum = EnemyActionManager.instance.ShowAttackItem(_selfEnemy.PatternParent!, _selfEnemy.EnemyComputeDamage(damage));
        yield return Wait.Seconds(Pause);
        _selfEnemy.Attack(Player, damage);
        sum.HidePatternItem();
    }
}
