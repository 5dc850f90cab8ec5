/*
 * Keeps one icon for each relic gained and spaces them anew whenever the relics change, closer
 * together once the row is full.
 */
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

    private void Refresh()
    {
        var relics = relicManager.relics;
        // Icons are matched to relics by count alone, so new relics must come at the end of the
        // list.
        foreach (var gained in relics.Skip(icons.Count))
        {
            icons.Add(Object.Add(RelicItem.Make()));
            icons[^1].Get<RelicItem>()!.Setup(gained);
        }
        // Up to 13 relics keep the full pitch of 58. With 26 it is 754 / 26 = 29, and the icons
        // shrink so as not to overlap.
        var pitch = Math.Min(Pitch, Length / Math.Max(1, relics.Count));
        var size = new Vector2(Math.Min(pitch, RelicItem.Size));
        for (var i = 0; i < icons.Count; i++) (icons[i].Rect!.AnchoredPosition, icons[i].Rect!.Size) = (new(RelicItem.Size / 2 + i * pitch, 0), size);
    }
}
