namespace Game;

/// <summary>How wards of one rarity look, wherever they are drawn.</summary>
public sealed class ScrollVisualSO : Definition
{
    public eObjectRarity Rarity { get; init; }

    /// <summary>The paper on which the ward's sign is written.</summary>
    public Picture? BgSprite { get; init; }

    /// <summary>The ward as an orb in the tray.</summary>
    public Picture? OrbSprite { get; init; }

    /// <summary>The lines of wards that belong to no character.</summary>
    public Picture? basiclineSprite { get; init; }
    public Picture? upgradedLineSprite { get; init; }
    public CharacterLineDatabaseSO? lineDatabase { get; init; }

    /// <summary>The light of a ward that a shot has touched.</summary>
    public Template? HitFx { get; init; }
    public Color outlineColor { get; init; } = Color.Clear;

    /// <summary>The cover of the outline of upgraded wards.</summary>
    public float UpgradeLineColorIntensity { get; init; }
    public Color IconColor { get; init; } = Color.White;
    public Color LineColor { get; init; } = Color.White;

    /// <summary>The colour of the rarity's combos.</summary>
    public Color ComboColor { get; init; } = Color.White;

    public Picture? GetBasicLine(int ownerID) => LinesOf(ownerID) is { } own ? own.BasicLine : basiclineSprite;
    public Picture? GetUpgradedLine(int ownerID) => LinesOf(ownerID) is { } own ? own.UpgradedLine : upgradedLineSprite;

    /// <summary>Puts a ward together, on the field or on a page. Small ones do without the line.</summary>
    public void Show(ScrollSO ward, bool isUpgraded, PictureRenderer paper, PictureRenderer sign, PictureRenderer? line = null)
    {
        Show(ward, isUpgraded, BgSprite, paper, sign);
        if (!line.Exists) return;
        line.Picture = isUpgraded ? GetUpgradedLine(ward.OwnerID) : GetBasicLine(ward.OwnerID);
        line.Color = LineColor;
        line.Enabled = line.Picture is not null;
    }

    /// <summary>The same for its orb in the tray.</summary>
    public void ShowOrb(ScrollSO ward, bool isUpgraded, PictureRenderer orb, PictureRenderer sign) => Show(ward, isUpgraded, OrbSprite, orb, sign);

    private void Show(ScrollSO ward, bool isUpgraded, Picture? picture, PictureRenderer ground, PictureRenderer sign)
    {
        ground.Picture = picture;
        ground.Look = new() { Outline = outlineColor.WithAlpha(isUpgraded ? UpgradeLineColorIntensity : 0) };
        sign.Picture = picture is null ? ward.SpawnSprite : ward.SpawnSprite?.On(picture);
        sign.Color = IconColor;
    }

    /// <summary>A character's own lines, which may be clear; none for wards that belong to nobody.</summary>
    private CharacterLineSprites? LinesOf(int ownerID) =>
        ownerID == ScrollSO.Shared ? null : lineDatabase?.CharacterLines.ElementAtOrDefault(ownerID);
}
