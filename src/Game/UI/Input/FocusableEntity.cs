namespace Game;

/// <summary>A combatant for keys and pad; its neighbours are the other combatants.</summary>
public sealed class FocusableEntity : FocusableBase
{
    public eEntityControlType controlType { get; init; }

    public override IFocusable? OnSelectableFind(Vector2 dir) => throw new NotImplementedException();
}
