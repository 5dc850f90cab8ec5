namespace Game;

/// <summary>How wards of one rarity look, wherever they are drawn.</summary>
public sealed class ScrollVisualSO : Definition
{
    public eObjectRarity Rarity { get; init; }

    /// <summary>The paper on which the ward's sign is written.</summary>
    public Picture? BgSprite { get; init; }

    /// <summary>The ward as an orb in the tray.</summary>
    public Picture? OrbSprite { get; init; }

    /// <summary>The light of a ward that a shot has touched.</summary>
    public Template? HitFx { get; init; }
    public Color outlineColor { get; init; } = Color.Clear;

    /// <summary>The cover of the outline of upgraded wards.</summary>
    public float UpgradeLineColorIntensity { get; init; }

    /// <summary>The colour of the rarity's combos.</summary>
    public Color ComboColor { get; init; } = Color.White;

    /// <summary>Puts a ward together, on the field or on a page.</summary>
    public void Show(ScrollSO ward, bool isUpgraded, PictureRenderer paper, PictureRenderer sign) => Show(ward, isUpgraded, BgSprite, paper, sign);

    /// <summary>The same for its orb in the tray.</summary>
    public void ShowOrb(ScrollSO ward, bool isUpgraded, PictureRenderer orb, PictureRenderer sign) => Show(ward, isUpgraded, OrbSprite, orb, sign);

    private void Show(ScrollSO ward, bool isUpgraded, Picture? picture, PictureRenderer ground, PictureRenderer sign)
    {
        ground.Picture = picture;
        ground.Look = new() { Outline = outlineColor.WithAlpha(isUpgraded ? UpgradeLineColorIntensity : 0) };
        sign.Picture = picture is null ? ward.SpawnSprite : ward.SpawnSprite?.On(picture);
    }
}
