namespace Game;

/// <summary>What a run of wards of one rarity brings.</summary>
public interface IComboEffect
{
    event Action<int>? OnChangedDisplayValue;

    /// <summary>The number on the orb in the tray.</summary>
    int DisplayValue { get; }

    void Init(Entity entity, ScrollSO scrollSO, int comboCount);

    /// <summary>Counts anew what the orb shows.</summary>
    void ComputeValue();
}
