namespace Game;

/// <summary>The player's relics side by side. A click on one tells what it does.</summary>
public sealed class RelicRow : Component
{
    /// <summary>How many stand beside each other without closing up.</summary>
    public const int Fitting = 13;

    private const float Pitch = 58, Length = Fitting * Pitch;

    public required RelicManager relicManager { get; init; }

    /// <summary>Where the next relic will be, in the world.</summary>
    public Vector2 End => Object.ToWorld(new(Object.Rect!.Area.Min.X + Math.Min(Length, Pitch * relicManager.relics.Count), 0));

    protected override void OnEnable() => InfoUIEventDispatcher.OnRelicsChanged += Refresh;
    protected override void OnDisable() => InfoUIEventDispatcher.OnRelicsChanged -= Refresh;
    protected override void OnStart() => Refresh();

    private void Refresh()
    {
        foreach (var old in Object.Children.ToArray()) Pools.Return(old);
        var relics = relicManager.relics;
        var pitch = Math.Min(Pitch, Length / Math.Max(1, relics.Count));
        for (var i = 0; i < relics.Count; i++)
        {
            var icon = Pools.Take(RelicItem.Make, Object);
            icon.Rect!.AnchoredPosition = new(i * pitch, 0);
            icon.Get<RelicItem>()!.Setup(relics[i]);
        }
    }
}
