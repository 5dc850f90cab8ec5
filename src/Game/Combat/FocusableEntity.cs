namespace Game;

/// <summary>A combatant for keys and pad. The player and the first living enemy are neighbours, however far apart they stand.</summary>
public sealed class FocusableEntity : FocusableBase
{
    public required DescriptionHandler descHandler { get; init; }
    public eEntityControlType controlType { get; init; }

    protected override DescriptionHandler? Tooltip => descHandler;

    /// <summary>The figure.</summary>
    public override UIRect? GetRectTransform() => descHandler.Object.Rect;

    public override IFocusable? OnSelectableFind(Vector2 dir)
    {
        if (Object.Get<Entity>() is not { BaseStageManager: { AliveEnemies: [var first, ..], Player: var player } }) return null;
        if (controlType == eEntityControlType.Player) return dir == Vector2.UnitX ? first.entityFocusDesc : null;
        return dir == -Vector2.UnitX && first.entityFocusDesc == this ? player.entityFocusDesc : null;
    }
}
