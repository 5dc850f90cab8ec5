namespace Game;

/// <summary>Wipes things off the field, some or all. Then the wards act that act when they are removed, then what is attached.</summary>
public sealed class ExtinctionScrollEffect : BaseDeckEffect
{
    public bool removeAll { get; init; }

    /// <summary>What the enemy in front gets.</summary>
    public List<BuffEffect> buffs { get; init; } = [];

    public override string? DeckDescKey => removeAll ? "Deck_RemoveAllMistTalismans" : "Deck_Remove_Scroll";
    public override string Description => WardText.Join([description, .. buffs.Select(static buff => buff.Description)]);

    public override Steps Execute(WardUse use)
    {
        if (use.User.BattleSystem is not { } battle) yield break;
        var acting = battle.ScrollSpawner.RemoveSpawnedObjects(removeAll ? -1 : value);
        yield return Wait.Seconds(use.User.IsPlayer ? delay : 0.5f);
        yield return use.User.Start(use.Effects!.ProcessRemovedScrolls(use.User, acting));
        if (use.Front is not { } victim) yield break;
        foreach (var buff in buffs) yield return use.User.Start(buff.Execute(use with { Target = victim }));
        if (buffs.Count > 0) ShowGain(use);
    }
}
