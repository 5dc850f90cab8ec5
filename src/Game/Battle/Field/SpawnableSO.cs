namespace Game;

/// <summary>Something that can appear on the field: a ward, a spare flask, an obstacle.</summary>
public class SpawnableSO : IdentifiedObject, IChecked
{
    public float minScale { get; init; } = 0.9f;
    public float maxScale { get; init; } = 1.1f;

    /// <summary>What is placed on the field.</summary>
    public Template? spawnableObject { get => field ?? UsualObject; init; }

    /// <summary>The edge that marks it on the field.</summary>
    public Look OutlineMat { get; init; } = Look.Plain;

    public Picture? SpawnSprite { get => field ?? UsualSprite; init; }
    public eObjectRarity Rarity { get; init; }

    /// <summary>Turns until it returns to the field.</summary>
    public int Cooldown { get; init; }

    public string NameTerm => $"DeckName/Name_{ID}";

    IEnumerable<string> IChecked.Faults => IChecked.MissingPicture(SpawnSprite);

    /// <summary>The picture of things that name none.</summary>
    protected virtual Picture? UsualSprite => null;

    /// <summary>What is placed for things that name nothing.</summary>
    protected virtual Template? UsualObject => null;

    public Template? GetObject()
    {
        if (spawnableObject is null) Log.Error("Spawnable Object is not assigned in SpawnableSO.");
        return spawnableObject;
    }

    public float GetRandomScale() => Rng.Range(minScale, maxScale);

    /// <summary>What the player reads. Whatever was upgraded has a plus behind its name.</summary>
    public string NameAt(int level) => Texts[NameTerm] + (level > 0 ? " +" : "");

    public virtual string EffectDesc(int level) => Description;

    /// <summary>The text with the numbers of the definition alone.</summary>
    public virtual string GetStaticEffectDesc(int level) => Description;

    /// <summary>The text for one owned copy, or for none.</summary>
    public virtual string GetDynamicEffectDesc(DeckData? deckData) => deckData is null ? Description : EffectDesc(deckData.UpgradeLevel);

    public virtual int GetCooldown(int level) => Cooldown;

    /// <summary>What the next level would change, for one owned copy or for none.</summary>
    public virtual string UpgradeDesc(int curLevel, DeckData? deckData = null) => "";

    public virtual int MaxLevel() => 0;

    public bool CanUpgrade(int curLevel) => Rarity != eObjectRarity.Curses && curLevel < MaxLevel();

    /// <summary>True for the first upgrade only: a ward beyond it counts as plain again.</summary>
    public bool IsUpgraded(int curLevel) => curLevel == 1;
}
