namespace Game;

/// <summary>The player's relics side by side. A click on one tells what it does.</summary>
public sealed class RelicRow : Component
{
    private const float Pitch = 58, Length = 13 * Pitch;

    private readonly List<SceneObject> icons = [];

    public required RelicManager relicManager { get; init; }

    /// <summary>Where the next relic will be, in the world.</summary>
    public Vector2 End => Object.ToWorld(new(Object.Rect!.Area.Min.X + Math.Min(Length, Pitch * relicManager.relics.Count) + RelicItem.Size / 2, 0));

    protected override void OnEnable() => InfoUIEventDispatcher.OnRelicsChanged += Refresh;
    protected override void OnDisable() => InfoUIEventDispatcher.OnRelicsChanged -= Refresh;
    protected override void OnStart() => Refresh();

    /// <summary>What is there already stays as it is: a relic that is spent in this battle keeps its colours until the next scene.</summary>
    private void Refresh()
    {
        var relics = relicManager.relics;
        foreach (var gained in relics.Skip(icons.Count))
        {
            icons.Add(Object.Add(RelicItem.Make()));
            icons[^1].Get<RelicItem>()!.Setup(gained);
        }
        var counting = relics.Count(static relic => relic.Effect.ShowCounterText);
        var (wide, narrow) = Share(counting, relics.Count - counting);
        var size = Math.Clamp(2 * narrow, 0.75f * RelicItem.Size, RelicItem.Size);
        var place = RelicItem.Size / 2;
        foreach (var (relic, icon) in relics.Zip(icons))
        {
            (icon.Rect!.AnchoredPosition, icon.Rect.Size) = (new(place, 0), new(size));
            place += relic.Effect.ShowCounterText ? wide : narrow;
        }
        BringFiguresToFront();
    }

    /// <summary>The room of a relic that counts, and of one that does not. When they close up, the first kind keeps twice as much.</summary>
    private static (float Wide, float Narrow) Share(int counting, int others)
    {
        var wide = Math.Min(Pitch, 2 * Length / Math.Max(1, 2 * counting + others));
        return (wide, Math.Min(Pitch, (Length - counting * wide) / Math.Max(1, others)));
    }

    /// <summary>Those that count stand in front of their neighbours. Their figures are on the right, so the first of them is the foremost.</summary>
    private void BringFiguresToFront()
    {
        for (var i = icons.Count - 1; i >= 0; i--)
            if (relicManager.relics[i].Effect.ShowCounterText) icons[i].SiblingIndex = Object.Children.Length;
    }
}
