namespace Game;

/// <summary>
/// One thing that a ward does. The object belongs to one copy of the ward and serves all its uses, so whatever a use writes
/// into it is still there at the next.
/// </summary>
public abstract class BaseDeckEffect : IHasTerms
{
    /// <summary>The effect's main number: damage, shield, copies, turns.</summary>
    public int value { get; set; }

    /// <summary>Pictures and sounds of the effect's phases.</summary>
    public EffectSet? effectSet { get; init; }

    /// <summary>Seconds until the next effect of the ward may begin.</summary>
    public float delay { get; init; } = 0.2f;

    /// <summary>The term of the text, without its category <c>DeckDesc</c>.</summary>
    public virtual string? DeckDescKey { get; init; }

    IEnumerable<string> IHasTerms.Terms => string.IsNullOrEmpty(DeckDescKey) ? [] : ["DeckDesc/" + DeckDescKey];

    /// <summary>The text with the effect's numbers.</summary>
    public virtual string description => Describe(value);

    /// <summary>The whole text, with everything that is attached to the effect, and with what the run adds to all of its kind.</summary>
    public virtual string Description => description;

    /// <summary>The player uses the ward.</summary>
    public virtual Steps Execute(Player user, ScrollSO? scrollSO)
    {
        yield return Wait.Seconds(delay);
    }

    /// <summary>An enemy uses the player's ward for itself and against the player; <paramref name="fold"/> scales its numbers.</summary>
    public virtual Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>The whole text without what the run adds.</summary>
    public virtual string GetStaticDescription() => Description;

    /// <summary>The whole text for one ward of the satchel, with what its uses have changed.</summary>
    public virtual string GetUpdatedDescription(DeckData card) => Description;

    /// <summary>The whole text for a ward on the field, with what it has gained there.</summary>
    public virtual string GetDynamicDescription(Scroll scroll) => GetUpdatedDescription(scroll.DeckData);

    /// <summary>The effect's text with these numbers in its places; empty, with a warning, where the term is missing.</summary>
    protected string Describe(params ReadOnlySpan<object?> values)
    {
        if (string.IsNullOrEmpty(DeckDescKey)) return "";
        var term = "DeckDesc/" + DeckDescKey;
        if (Texts.Has(term)) return Texts.Format(term, values);
        Log.Warning($"[{GetType().Name}] There is no term \"{term}\".");
        return "";
    }

    /// <summary>What a number of the ward is worth to an enemy that copies it.</summary>
    protected static int Fold(int number, float fold) => Rounding.RoundEven(fold * number);

    /// <summary>The living enemies of the player, front to back.</summary>
    protected static List<Enemy> EnemiesOf(Player user) => user.BaseStageManager?.AliveEnemies ?? [];

    /// <summary>The wards of this shot. An enemy without a tray counts those of the player.</summary>
    protected static int WardsInTray(Entity user) => (user.ScrollCollector ?? user.BattleSystem?.Player.ScrollCollector)?.TotalCollectCount ?? 0;

    /// <summary>The card that is being used, when it is a card of this ward.</summary>
    protected static DeckData? RunningCard(ScrollSO? scrollSO) =>
        GameDataManager.instance.CurrentlyExecutingDeck is { } card && card.SO == scrollSO ? card : null;
}
