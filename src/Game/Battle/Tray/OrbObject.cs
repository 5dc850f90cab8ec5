namespace Game;

/// <summary>A ward as a small orb: on its way to the tray, and there.</summary>
public sealed class OrbObject : Component
{
    public required Image orb_bg { get; init; }
    public required Image orb_icon { get; init; }

    /// <summary>The light that the orb draws behind itself.</summary>
    public required Trail trail { get; init; }

    public ScrollVisualSO? VisualData { get; private set; }

    public void SetOrb(ScrollSO scroll, bool isUpgraded)
    {
        VisualData = scroll.VisualSO;
        if (VisualData is not { } look) return;
        look.ShowOrb(scroll, isUpgraded, orb_bg, orb_icon);
        trail.Color = look.ComboColor;
    }
}
