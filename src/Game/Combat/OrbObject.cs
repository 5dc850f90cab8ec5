namespace Game;

/// <summary>A ward as a small orb, as it lies in the tray and flies there.</summary>
public sealed class OrbObject : Component
{
    public required Sprite orb_bg { get; init; }
    public required Sprite orb_icon { get; init; }

    public ScrollVisualSO? VisualData { get; private set; }

    public static SceneObject Make()
    {
        var (ground, sign) = (new Sprite { SortingLayer = SortingLayers.UI }, new Sprite { SortingLayer = SortingLayers.UI });
        return new("Orb")
        {
            Components = [ground, new OrbObject { orb_bg = ground, orb_icon = sign }],
            Children = [new("Sign") { Components = [sign] }],
        };
    }

    /// <summary>The ring of a ward's rarity.</summary>
    public static Picture GroundOf(eObjectRarity rarity) =>
        Assets.Picture("hud-orb-" + (rarity == eObjectRarity.Curses ? "curse" : rarity.ToString().ToLowerInvariant()));

    /// <summary>Upgraded wards shine in the colour of their lines.</summary>
    public void SetOrb(DeckData deckData, ScrollVisualSO visualData)
    {
        VisualData = visualData;
        var ground = GroundOf(deckData.SO.Rarity);
        orb_bg.Picture = ground;
        orb_bg.Look = deckData.IsUpgraded ? new() { Outline = visualData.LineColor } : Look.Plain;
        orb_icon.Picture = deckData.SO.SpawnSprite?.On(ground);
        orb_icon.Color = visualData.IconColor;
    }
}
