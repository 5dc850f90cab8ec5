using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>The tray of a combatant: what its shots collect, in the order of use.</summary>
public sealed class ScrollCollector : Component
{
    private const float moveDuration = 0.5f;

    /// <summary>The pace of an orb on its way: it draws back a little, then shoots off.</summary>
    private static readonly Func<float, float> moveCurve = static time => time * time * (1.8f * time - 0.8f);

    /// <summary>A ward was collected from the field; its orb is about to fly.</summary>
    public event Action<CollectedScroll>? onScrollCollected;

    /// <summary>The row on the screen.</summary>
    public required TrayRow layout { get; init; }
    public Template UIDeckItem { get; init; } = Tray.Entry;

    public List<CollectedScroll> CollectedScrolls { get; } = [];
    public Entity Owner { get; private set; } = null!;

    /// <summary>Used wards and those of combos count as well.</summary>
    public int TotalCollectCount => CollectedScrolls.Count;
    public bool IsFinishedDeckMove => CollectedScrolls.TrueForAll(static entry => entry.isMoved);
    public bool HasUsableScrolls => CollectedScrolls.Exists(static entry => !entry.isUsed);

    public void Setup(Entity owner) => Owner = owner;

    public void Collect(Scroll scroll)
    {
        var level = scroll.EffectiveUpgradeLevel;
        var entry = new CollectedScroll
        {
            DeckData = scroll.DeckData,
            scrollSO = scroll.ScrollSO,
            orbObject = NewItem(scroll.ScrollSO, level > 0, scroll.GetDescItemList()),
            EffectiveUpgradeLevel = level,
            extraDamage = scroll.GetAmplifyBonus(),
            extraShield = scroll.GetAmplifyShield(),
            extraCount = scroll.extraCount,
            collectedPos = scroll.Object.Position,
        };
        CollectedScrolls.Add(entry);
        onScrollCollected?.Invoke(entry);
        Fly(entry, scroll.Destory);
    }

    /// <summary>Adds the ward that a combo made.</summary>
    public void Collect(ScrollSO comboSO, Vector2 spawnPos, List<Description> desc, IComboEffect comboEffect)
    {
        var entry = new CollectedScroll
        {
            DeckData = new(comboSO, 0),
            scrollSO = comboSO,
            orbObject = NewItem(comboSO, isUpgraded: false, desc, comboEffect),
            EffectiveUpgradeLevel = 1,
            collectedPos = spawnPos,
        };
        CollectedScrolls.Add(entry);
        Fly(entry);
    }

    /// <summary>Adds a ward that did not lie on the field.</summary>
    public void Collect(ScrollSO scroll, int level, DeckData card, Vector2 from)
    {
        var entry = new CollectedScroll { DeckData = card, scrollSO = scroll, orbObject = NewItem(scroll, level), EffectiveUpgradeLevel = level, collectedPos = from };
        CollectedScrolls.Add(entry);
        Fly(entry);
    }

    /// <summary>Shows a ward that will be used without having been taken.</summary>
    /// <param name="before">How many such wards have come with it.</param>
    public UIPlayerDeckItem Show(ScrollSO scroll, int level, int before = 0)
    {
        var item = NewItem(scroll, level, before);
        item.FlyIn(Owner.Object.Position, moveDuration, moveCurve, static () => { });
        return item;
    }

    /// <summary>The next ward to use; its orb plays its use.</summary>
    public bool GetFirstCollectedScroll([NotNullWhen(true)] out CollectedScroll? collectedScroll)
    {
        collectedScroll = CollectedScrolls.Find(static entry => !entry.isUsed);
        collectedScroll?.orbObject.Alive()?.UsePlayerDeck();
        return collectedScroll is not null;
    }

    /// <summary>Brings wards that go first to the front, and those that go last to the end.</summary>
    public void SortCollectedScrolls()
    {
        var marked = CollectedScrolls.FindAll(static entry => Rank(entry) != 0);
        if (marked.Count == 0) return;
        CollectedScroll[] sorted = [.. CollectedScrolls.OrderBy(Rank)];
        CollectedScrolls.Clear();
        CollectedScrolls.AddRange(sorted);
        foreach (var entry in sorted) entry.orbObject.Object.SiblingIndex = int.MaxValue;
        foreach (var entry in marked) layout.Jump(entry.orbObject.Object);
    }

    /// <summary>The orbs that are left hop one after another: the first is about to be used.</summary>
    public void Ripple()
    {
        var delay = 0f;
        foreach (var entry in CollectedScrolls)
        {
            if (entry.isUsed) continue;
            entry.orbObject.Orb.Object.PunchScale(new(0.25f), 0.25f, vibrato: 4, elasticity: 0).Delay(delay);
            delay += 0.06f;
        }
    }

    public void Clear()
    {
        foreach (var entry in CollectedScrolls)
            if (!entry.isUsed) entry.orbObject.DeSpawn(0);
        CollectedScrolls.Clear();
    }

    private UIPlayerDeckItem NewItem(ScrollSO scroll, int level, int before = 0) =>
        NewItem(scroll, level > 0, [new(scroll.NameAt(level), scroll.EffectDesc(level))], before: before);

    /// <summary>Makes an entry on the screen, and sounds the next note of the shot.</summary>
    private UIPlayerDeckItem NewItem(ScrollSO scroll, bool isUpgraded, List<Description> desc, IComboEffect? comboEffect = null, int before = 0)
    {
        var item = layout.Add(UIDeckItem);
        item.SetPlayerDeck(scroll, isUpgraded, desc, comboEffect);
        var notes = AudioController.Sounds.getScroll;
        AudioController.PlaySound(notes.ElementAtOrDefault(Math.Min(CollectedScrolls.Count + before, notes.Count - 1)), 0.7f);
        return item;
    }

    private void Fly(CollectedScroll entry, Action? onArrived = null) => entry.orbObject.FlyIn(entry.collectedPos, moveDuration, moveCurve, () =>
    {
        onArrived?.Invoke();
        entry.isMoved = true;
    });

    /// <summary>Below 0 for wards that go first, above it for those that go last.</summary>
    private static int Rank(CollectedScroll entry)
    {
        var effects = entry.scrollSO.GetEffectsByLevel(entry.EffectiveUpgradeLevel);
        if (Array.Exists(effects, static effect => effect is ApplyFirstEffect)) return -1;
        return Array.Exists(effects, static effect => effect is ApplyLastEffect) ? 1 : 0;
    }
}
