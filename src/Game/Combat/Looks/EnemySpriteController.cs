/*
 * Switches an enemy's figure between the idle and skill clips of its definition, and lets callers
 * change its place in the drawing order and restore it. OnCreate ties both looks to animator
 * events, so the FigureSprite and the Animator must be on the same object. Until SetEnemySO has
 * run, both looks leave the figure as it is.
 */
namespace Game;

/// <summary>An enemy's idle and skill looks, and its place in the drawing order.</summary>
public sealed class EnemySpriteController : Component
{
    private FigureSprite figure = null!;
    private EnemySO? enemySO;
    private int originalSortLayer = SortingLayers.Entity, originalSortOrder;

    public int IdleIndex { get; set; }
    public int skillIndex { get; set; }

    public void SetEnemySO(EnemySO enemySO) => this.enemySO = enemySO;

    public void IdleSprite() => Show(enemySO?.IdleSpriteList, IdleIndex);

    public void SkillSprite() => Show(enemySO?.SkillSpriteList, skillIndex);

    /// <summary>
    /// There is room for one saved place: saving again while the figure is raised makes the raised
    /// place the one that is restored.
    /// </summary>
    public void SaveCurrentSorting() => (originalSortLayer, originalSortOrder) = (figure.SortingLayer, figure.Order);
    public void SetSorting(int layer, int order) => (figure.SortingLayer, figure.Order) = (layer, order);
    public void RestoreOriginalSorting() => SetSorting(originalSortLayer, originalSortOrder);

    protected override void OnCreate()
    {
        figure = Object.Get<FigureSprite>()!;
        var animator = Object.Get<Animator>()!;
        animator.On("IdleSprite", IdleSprite);
        animator.On("SkillSprite", SkillSprite);
    }

    private void Show(IReadOnlyList<string>? looks, int index)
    {
        // Without a list the comparison with null is false, so a missing list and an index out of
        // range both keep the present clip.
        if (index >= 0 && index < looks?.Count) figure.Clip = looks[index];
    }
}
