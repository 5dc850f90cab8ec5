/*
 * Shows a relic's picture inside an orb tinted by its rarity. Make builds the object with the
 * relic's image still disabled, so SetItem has to follow before a relic is seen; it may be called
 * again to show another one.
 */
namespace Playtest;

/// <summary>A relic in a ball that has the colour of its rarity.</summary>
internal sealed class MiddleSelectItem : Component
{
    private static readonly Color common = Color.Hex("#00ff11"), uncommon = Color.Hex("#00cfff"), rare = Color.Hex("#c200ff");

    private readonly Image rarityImg = new("hud-orb-basic"), relicImg = new() { Enabled = false };

    /// <summary>Lets it roll and jump, in games where it does.</summary>
    public Body? Rigid => Object.Get<Body>();

    public static MiddleSelectItem Make(float size)
    {
        var item = new MiddleSelectItem();
        _ = new SceneObject("Item")
        {
            Rect = new() { SizeBeyondAnchors = new(size) },
            Components = [item, item.rarityImg],
            Children = [new("Relic") { Rect = UIRect.Fill(), Components = [item.relicImg] }],
        };
        return item;
    }

    public void SetItem(RelicSO relic, bool transparent = false)
    {
        // An alpha of about 0.47. It goes to the orb only, and the colour of the relic's picture
        // is left alone.
        const float SeeThrough = 120 / 255f;
        // Any rarity besides Rare and Uncommon gets the common green.
        var colour = relic.Rarity switch { eObjectRarity.Rare => rare, eObjectRarity.Uncommon => uncommon, _ => common };
        rarityImg.Color = transparent ? colour.WithAlpha(SeeThrough) : colour;
        relicImg.Enabled = true;
        relicImg.Picture = relic.SpawnSprite!.On(rarityImg.Picture!);
    }
}
