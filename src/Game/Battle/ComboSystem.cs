namespace Game;

/// <summary>Makes an extra ward of several collected in a row that share their rarity.</summary>
public sealed class ComboSystem : Component
{
    /// <summary>The marble that each ward of the row leaves behind.</summary>
    public Template? marble { get; init; }
    public ComboPanel? comboPanel { get; init; }
    public Ease moveEase { get; init; } = Ease.OutQuad;
    public Dictionary<eObjectRarity, ScrollSO> comboSODict { get; init; } = [];
    public UIScrollVisual? scrollVisual { get; init; }
    public int minComboCount { get; init; } = 3;

    /// <summary>How long the marbles fly together.</summary>
    public float moveTime { get; init; } = 0.5f;

    /// <summary>A combo ward is on its way to the tray.</summary>
    public bool IsComboOnItsWay => throw new NotImplementedException();

    /// <summary>Watches the tray of this combatant.</summary>
    public void SetCurrentEntity(Entity entity) => throw new NotImplementedException();
    public void ClearCurrentEntity() => throw new NotImplementedException();

    /// <summary>Ends the row, and makes its ward when it is long enough.</summary>
    public void ClearCombo() => throw new NotImplementedException();
}
