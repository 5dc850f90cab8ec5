/*
 * Enemy drives these looks: its Play sets skillIndex before an attack, while ShowSkill and
 * EndSkill call SkillSprite and IdleSprite.
 */
namespace Game;

/// <summary>An enemy's idle and skill looks, and its place in the drawing order.</summary>
public sealed class EnemySpriteController : Component
{
    public int IdleIndex { get; set; }
    public int skillIndex { get; set; }

    public void SetEnemySO(EnemySO enemySO, Enemy enemy) => throw new NotImplementedException();
    public void IdleSprite() => throw new NotImplementedException();
    public void SkillSprite() => throw new NotImplementedException();

    /// <summary>
    /// Enemy.SetEnemyData calls this after giving the renderer its Order; any earlier, the new
    /// order would not be in place yet.
    /// </summary>
    public void SaveCurrentSorting() => throw new NotImplementedException();
    public void SetSorting(int layer, int order) => throw new NotImplementedException();
    public void RestoreOriginalSorting() => throw new NotImplementedException();
}
