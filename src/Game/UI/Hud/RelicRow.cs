/*
 * Lays out one pooled icon for each relic and rebuilds the whole row whenever the relics change.
 * Refresh gives the old icons back to the pool, works out the spacing, and has Show fill an icon
 * for each relic.
 */
namespace Game;

/// <summary>The player's relics side by side. A click on one tells what it does.</summary>
public sealed class RelicRow : Component
{
    /// <summary>How many stand beside each other without closing up.</summary>
    public const int Fitting = 13;

    /// <summary>
    /// 13 places of 58 units give a row of 754.
    /// </summary>
    private const float Pitch = 58, Length = Fitting * Pitch;

    public required RelicManager relicManager { get; init; }

    protected override void OnEnable() => InfoUIEventDispatcher.OnRelicsChanged += Refresh;
    protected override void OnDisable() => InfoUIEventDispatcher.OnRelicsChanged -= Refresh;
    /// <summary>
    /// The event tells only of changes, so relics already owned are drawn here.
    /// </summary>
    protected override void OnStart() => Refresh();

    private void Refresh()
    {
        // Loops over a copy, because giving an icon back may take it out of Children.
        foreach (var old in Object.Children.ToArray()) Pools.Return(old);
        var relics = relicManager.relics;
        // Up to 13 relics keep the pitch of 58; 20 close up to 754 / 20 = 37.7. Max keeps an empty
        // row from dividing by zero.
        var pitch = Math.Min(Pitch, Length / Math.Max(1, relics.Count));
        for (var i = 0; i < relics.Count; i++) Show(relics[i], i * pitch);
    }

    private void Show(RuntimeRelic relic, float x)
    {
        // A pooled icon may still carry another relic's data, so place, picture and action are all
        // set anew.
        var icon = Pools.Take(Icon, Object);
        icon.Rect!.AnchoredPosition = new(x, 0);
        icon.Get<Image>()!.Picture = relic.RelicSO.SpawnSprite;
        var handler = icon.Get<DescriptionHandler>()!;
        // The texts are looked up when the action runs, so they follow the relic's effect at that
        // moment.
        handler.SetDescAction(() => GameDataManager.instance.DescManager.OpenDescriptionPopup(
            handler, icon, [new(Texts[$"RelicName/Relic_Name_{relic.RelicSO.ID}"], relic.RelicSO.GetFormattedDescription(relic.Effect))]));
    }

    /// <summary>
    /// Show relies on the Rect, the Image and the DescriptionHandler being here.
    /// </summary>
    private static SceneObject Icon() => new("Relic")
    {
        Rect = new() { Anchor = Anchors.Left, SizeBeyondAnchors = new(46) },
        Components = [new Image { KeepsShape = true }, new DescriptionHandler(), new UIButtonAnimation()],
    };
}
