using System.Text.RegularExpressions;

namespace Game;

/// <summary>A ward: what it does at each level, and where players can come by it.</summary>
public sealed partial class ScrollSO : SpawnableSO, IItemData, IHasTerms, IChecked
{
    /// <summary>The <see cref="OwnerID"/> of wards that belong to no pupil.</summary>
    public const int Shared = 4;

    public eDeckType DeckType { get; init; }
    public bool IsAttack => DeckType is eDeckType.Attack or eDeckType.AttackDefense or eDeckType.AttackDebuff or eDeckType.AttackCounter;

    /// <summary>Where players can come by the ward.</summary>
    public ScrollPool Pool { get; init; }

    /// <summary>The pupil whose ward it is; of a neutral one, the pupil whom it suits.</summary>
    public PlayerCharacterSO? Character { get; init; }

    /// <summary>The pupil whose drawing the ward bears.</summary>
    public int OwnerID => Character is null || Pool == ScrollPool.Neutral ? Shared : Character.ID;

    /// <summary>How the ward strikes, seen and heard. Every ward that attacks has one.</summary>
    public EffectSet? Family { get; init; }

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

    IEnumerable<string> IHasTerms.Terms => [NameTerm];
    IEnumerable<string> IChecked.Faults =>
    [
        .. IChecked.MissingPicture(SpawnSprite),
        .. Family?.TryGet(eEffectPhase.Projectile) is null && levelEffects.Any(static level => level.Effects.Any(Attacks))
            ? ["It attacks, so it needs a \"family\" with something that flies."] : Array.Empty<string>(),
    ];
    int IItemData.Id => ID;
    string IItemData.Name => DisplayName;
    Picture? IItemData.Icon => SpawnSprite;

    public BaseDeckEffect[] GetEffectsByLevel(int level) => AtLevel(level)?.Effects ?? [];

    public override int GetCooldown(int level) => AtLevel(level) is { Cooldown: > 0 } entry ? entry.Cooldown : Cooldown;

    public override int MaxLevel() => Math.Max(0, levelEffects.Count - 1);

    public override string EffectDesc(int level) => Sentence(level, static effect => effect.Description);
    public override string GetStaticEffectDesc(int level) => Sentence(level, static effect => effect.GetStaticDescription());

    public override string GetDynamicEffectDesc(DeckData? deckData) =>
        DescribeFor(deckData, deckData?.UpgradeLevel ?? 0);

    /// <summary>The text for a ward on the field, with what it has gained there.</summary>
    public string GetFieldEffectDesc(Scroll scroll) => Sentence(scroll.EffectiveUpgradeLevel, effect => effect.GetDynamicDescription(scroll));

    /// <summary>The text of the next level. Behind each number that changes stands by how much.</summary>
    public override string UpgradeDesc(int curLevel, DeckData? deckData = null)
    {
        if (curLevel >= MaxLevel()) return DescribeFor(deckData, curLevel);
        var before = Numbers.Matches(DescribeFor(deckData, curLevel));
        var index = 0;
        return Numbers.Replace(DescribeFor(deckData, curLevel + 1), number =>
        {
            var change = index < before.Count ? Read(number) - Read(before[index++]) : 0;
            return change == 0 ? number.Value : $"{number}<color=#00FF00>({(change > 0 ? '▲' : '▼')}{Math.Abs(change).ToString("0.##", Texts.Numbers)})</color>";
        });

        static decimal Read(Match number) => decimal.Parse(number.ValueSpan, Texts.Numbers);
    }

    [GeneratedRegex("[0-9]+([.,][0-9]+)?")]
    private static partial Regex Numbers { get; }

    private string DescribeFor(DeckData? card, int level) =>
        card is null ? GetStaticEffectDesc(level) : Sentence(level, effect => effect.GetUpdatedDescription(card));

    private static bool Attacks(BaseDeckEffect effect) => effect is AttackEffect || (effect is WrapperEffect wrapper && wrapper.nestedEffects.Exists(Attacks));

    private string Sentence(int level, Func<BaseDeckEffect, string> describe) => WardText.Sentences(GetEffectsByLevel(level).Select(describe));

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
