#pragma warning disable CS0067 // until the bodies stand
namespace Game;

/// <summary>The tray of a combatant: what its shots collect, in the order of use.</summary>
public sealed class ScrollCollector : Component
{
    /// <summary>A ward was collected from the field; its orb is about to fly.</summary>
    public event Action<CollectedScroll>? onScrollCollected;

    /// <summary>The row on the screen.</summary>
    public SceneObject? layout { get; init; }
    public Template? UIDeckItem { get; init; }
    public Func<float, float>? moveCurve { get; init; }
    public float moveDuration { get; init; } = 0.5f;

    public List<CollectedScroll> CollectedScrolls { get; } = [];
    public Entity Owner { get; private set; } = null!;

    public int TotalCollectCount => CollectedScrolls.Count;
    public bool IsFinishedDeckMove => throw new NotImplementedException();
    public bool HasUsableScrolls => throw new NotImplementedException();

    public void Setup(Entity owner) => Owner = owner;
    public void Collect(Scroll scroll) => throw new NotImplementedException();

    /// <summary>Adds the ward that a combo made.</summary>
    public void Collect(eObjectRarity rarity, ScrollSO comboSO, Vector2 spawnPos, List<Description> desc, IComboEffect comboEffect) => throw new NotImplementedException();

    /// <summary>The next ward to use; its orb plays its use.</summary>
    public bool GetFirstCollectedScroll(out CollectedScroll? collectedScroll) => throw new NotImplementedException();

    /// <summary>Brings wards that go first to the front, and those that go last to the end.</summary>
    public void SortCollectedScrolls() => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
}
