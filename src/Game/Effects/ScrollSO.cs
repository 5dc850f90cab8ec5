namespace Game;

/// <summary>A ward: what it does at each level, and where players can come by it.</summary>
public sealed class ScrollSO : SpawnableSO, IItemData, IHasTerms
{
    /// <summary>The <see cref="OwnerID"/> of wards that belong to no pupil.</summary>
    public const int Shared = 4;

    public eDeckType DeckType { get; init; }

    /// <summary>Where players can come by the ward.</summary>
    public ScrollPool Pool { get; init; }

    /// <summary>The pupil whose ward it is; of a neutral one, the pupil whom it suits.</summary>
    public PlayerCharacterSO? Character { get; init; }

    /// <summary>The pupil whose drawing the ward bears.</summary>
    public int OwnerID => Character is null || Pool == ScrollPool.Neutral ? Shared : Character.ID;

    /// <summary>A look of its own in place of that of its rarity.</summary>
    public ScrollVisualSO? CustomVisual { get; init; }

    /// <summary>How the ward looks, wherever it is drawn.</summary>
    public ScrollVisualSO? VisualSO => CustomVisual ?? GameDataManager.instance.Catalogue.Looks.Find(look => look.Rarity == Rarity);

    /// <summary>The ward acts when an effect takes it from the field.</summary>
    public bool TriggerOnRemoval { get; init; }

    public bool IsRemovable { get; init; } = true;

    /// <summary>One entry for each upgrade level.</summary>
    public IReadOnlyList<LevelEffect> levelEffects { get; init; } = [];

    public override string Description => EffectDesc(0);

    protected override Picture? UsualSprite => Assets.Picture($"sym-{ID}");
    protected override Template UsualObject => Wards.Ward;

    IEnumerable<string> IHasTerms.Terms => [$"DeckName/Name_{ID}"];
    int IItemData.Id => ID;
    string IItemData.Name => DisplayName;
    Picture? IItemData.Icon => SpawnSprite;

    public BaseDeckEffect[] GetEffectsByLevel(int level) => AtLevel(level)?.Effects ?? [];

    public override int GetCooldown(int level) => AtLevel(level) is { Cooldown: > 0 } entry ? entry.Cooldown : Cooldown;

    public override int MaxLevel() => levelEffects.Count - 1;

    public override string EffectDesc(int level) => WardText.Join(GetEffectsByLevel(level).Select(static effect => effect.Description));

    private LevelEffect? AtLevel(int level) => levelEffects.Count == 0 ? null : levelEffects[Math.Clamp(level, 0, levelEffects.Count - 1)];
}

/// <summary>What a ward is good for.</summary>
public enum eDeckType
{
    Attack, Shield, AttackDefense, Buff, AttackDebuff, Debuff, Heal, Summon, Resource, Utility, None, Counter, AttackCounter, ShieldCounter,
}

/// <summary>Where wards come from.</summary>
public enum ScrollPool
{
    /// <summary>Made in play only.</summary>
    None,
    Basic,

    /// <summary>Won battles and shops offer them.</summary>
    Neutral,

    /// <summary>A character's own.</summary>
    Own,

    /// <summary>A character's, and offered like neutral ones, once the character has reached this level.</summary>
    Level1,
    Level3,
    Level5,
    Curse,
}
