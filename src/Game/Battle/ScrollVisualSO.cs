namespace Game;

/// <summary>How wards of one rarity look, wherever they are drawn.</summary>
public sealed class ScrollVisualSO : Definition
{
    public eObjectRarity Rarity { get; init; }
    public Picture? BgSprite { get; init; }

    /// <summary>The lines of wards that belong to no character.</summary>
    public Picture? basiclineSprite { get; init; }
    public Picture? upgradedLineSprite { get; init; }
    public CharacterLineDatabaseSO? lineDatabase { get; init; }

    public Template? HitFx { get; init; }
    public Color outlineColor { get; init; } = Color.Clear;

    /// <summary>The cover of the outline of upgraded wards.</summary>
    public float UpgradeLineColorIntensity { get; init; }
    public Color IconColor { get; init; } = Color.White;
    public Color LineColor { get; init; } = Color.White;

    /// <summary>The colour of the rarity's combos.</summary>
    public Color ComboColor { get; init; } = Color.White;

    public Picture? GetBasicLine(int ownerID) => throw new NotImplementedException();
    public Picture? GetUpgradedLine(int ownerID) => throw new NotImplementedException();
}
