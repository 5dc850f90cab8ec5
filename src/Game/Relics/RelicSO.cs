namespace Game;

/// <summary>A relic: its picture, when it hears of something, and what it does.</summary>
public class RelicSO : IdentifiedObject, IItemData, IHasTerms, IChecked
{
    /// <summary>The relic's picture wherever it is shown.</summary>
    public Picture? SpawnSprite { get => field ?? Assets.Picture("relic-" + PictureName); init; }
    public eObjectRarity Rarity { get; init; }

    /// <summary>Where players can come by the relic.</summary>
    public RelicPool Pool { get; init; }

    /// <summary>The pupil who starts with it or earns it.</summary>
    public PlayerCharacterSO? Character { get; init; }

    /// <summary>The pupil for whom it could do nothing, and who never finds it.</summary>
    public PlayerCharacterSO? UselessTo { get; init; }

    /// <summary>The moments of which the effect is told.</summary>
    public IReadOnlyList<RelicEffectTrigger> TriggerEvents { get; init; } = [];

    /// <summary>The effect as it is defined. It never runs: every owner has a copy.</summary>
    public required BaseRelicEffect Effect { get; init; }

    public string NameTerm => $"RelicName/Relic_Name_{ID}";

    /// <summary>What its tooltip tells.</summary>
    public Description Explanation => new(Texts[NameTerm], GetFormattedDescription());

    private string DescriptionTerm => $"RelicDesc/Relic_Desc_{ID}";

    IEnumerable<string> IHasTerms.Terms => [NameTerm, DescriptionTerm];
    IEnumerable<string> IChecked.Faults =>
    [
        .. IChecked.MissingPicture(SpawnSprite),
        .. TriggerEvents.Count == 0 && Effect?.Parts.Any(static part => part.WaitsForTrigger) == true
            ? ["Its effect waits to be told of something, and no \"triggerEvents\" say of what."] : Array.Empty<string>(),
    ];
    int IItemData.Id => ID;
    string IItemData.Name => DisplayName;
    Picture? IItemData.Icon => SpawnSprite;

    public BaseRelicEffect CreateEffectInstance() => Effect.Clone();

    /// <summary>The text for the player, with the numbers that the effect would have now.</summary>
    public string GetFormattedDescription()
    {
        var text = Texts[DescriptionTerm];
        if (Effect is not IRelicValueProvider provider) return text;
        var values = provider.GetDynamicValues();
        if (!text.Contains($"{{{values.Length}}}")) return Localisation.Fill(text, values);
        Log.Error($"[Relic Format Error] RelicID: {ID}, Format: \"{text}\", Values Count: {values.Length}. Full Error: a value is missing");
        return text;
    }
}

/// <summary>Where relics come from.</summary>
public enum RelicPool
{
    /// <summary>Battles, treasure rooms and shops offer them.</summary>
    Ordinary,

    /// <summary>A character sets out with it.</summary>
    Start,

    /// <summary>Offered once the character has reached this level.</summary>
    Level2,
    Level4,

    /// <summary>Lent by strangers: a reward, or the other side of a bargain.</summary>
    EventReward,
    EventChallenge,
}
