/*
 * Supplies the icons for an enemy's planned steps: Enemy.Plan asks for one per step, and
 * Enemy.IconOf later finds it by its place in the parent's row, so with 3 steps and 2 icons left,
 * step 1 has icon 0.
 */
namespace Game;

/// <summary>Makes the icons that show what enemies intend.</summary>
public sealed class EnemyActionManager : Singleton<EnemyActionManager>
{
    public Template? actionItem { get; init; }

    public UIEntityBuffItem ShowAttackItem(SceneObject parent, int point) => throw new NotImplementedException();
    public UIEntityBuffItem ShowShieldItem(SceneObject parent, int point) => throw new NotImplementedException();
    public UIEntityBuffItem ShowBuffItem(SceneObject parent, int point, eBuffType type) => throw new NotImplementedException();

    /// <param name="isPattern">The icon is an enemy's intent and no running status.</param>
    public UIEntityBuffItem ShowDeBuffItem(SceneObject parent, int point, eDebuffType type, bool isPattern) => throw new NotImplementedException();
    /// <summary>
    /// Enemy.Plan takes this for any step while the player holds HideEnemyPatternEffect;
    /// ComputeState then writes no numbers.
    /// </summary>
    public UIEntityBuffItem ShowUnknownItem(SceneObject parent) => throw new NotImplementedException();
    public UIEntityBuffItem ShowAbilityItem(SceneObject parent, int point, DescInfo descInfo, BuffIcon icon, bool showZero) => throw new NotImplementedException();
}
