/*
 * Grows a line between two random wards each time the ability acts, and does nothing, not even the
 * pose, when fewer than two lie there.
 */
namespace Game;

/// <summary>Ties wards together, two at a time.</summary>
public sealed class CorruptedTreeSpiritAbility : CursingAbility
{
    private const int Gardener = 5;

    /// <summary>
    /// Counts destroyed lines over this foe's whole life, not per turn.
    /// </summary>
    private int brokenRoots;

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.Vine, "VineGrowth");

    protected override void Curse()
    {
        if (Rng.InRandomOrder(_battleSystem.ScrollSpawner.WardsOnField) is not [var from, var to, ..]) return;
        ShowSkill(1, WorkTime);
        AudioController.PlaySound(new("roots"));
        LineObstruction.Grow(from, to).OnDestroyAction += () =>
        {
            if (++brokenRoots == Gardener) AchievementManager.Unlock(eAchievement.EnemyAbilities_Duduri_6);
        };
    }
}
