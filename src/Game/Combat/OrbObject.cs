namespace Game;

/// <summary>A ward as a small orb: in the tray, and on its way there.</summary>
public sealed class OrbObject : Component
{
    public Sprite? orb_bg { get; init; }
    public Sprite? orb_outline { get; init; }
    public Sprite? orb_icon { get; init; }
    public Dictionary<eObjectRarity, Picture> bgSprites { get; init; } = [];

    /// <summary>The plain outline and the one of upgraded wards.</summary>
    public Picture[] outlineSprites { get; init; } = [];

    public ScrollVisualSO? VisualData { get; private set; }

    public void SetOrb(DeckData deckData, ScrollVisualSO visualData) => throw new NotImplementedException();
}
