namespace Game;

/// <summary>
/// One thing that a ward does. The object belongs to one copy of the ward and serves all its uses, so whatever a use writes
/// into it is still there at the next.
/// </summary>
public abstract class BaseDeckEffect : IHasTerms
{
    /// <summary>The effect's main number: damage, shield, copies, turns.</summary>
    public int value { get; set; }

    /// <summary>Pictures and sounds of the effect's phases, in place of those of its ward's family.</summary>
    public EffectSet? effectSet { get; init; }

    /// <summary>Seconds until the next effect of the ward may begin.</summary>
    public float delay { get; init; }

    /// <summary>The term of the text, without its category <c>DeckDesc</c>.</summary>
    public virtual string? DeckDescKey { get; init; }

    IEnumerable<string> IHasTerms.Terms => string.IsNullOrEmpty(DeckDescKey) ? [] : ["DeckDesc/" + DeckDescKey];

    /// <summary>The text with the effect's numbers.</summary>
    public virtual string description => Describe(value);

    /// <summary>The whole text, with everything that is attached to the effect, and with what the run adds to all of its kind.</summary>
    public virtual string Description => description;

    /// <summary>Uses the effect. Some act where their ward lies, or only mark it: then nothing happens but that time passes.</summary>
    public virtual Steps Execute(WardUse use)
    {
        yield return Wait.Seconds(use.User.IsPlayer ? delay : 0.5f);
    }

    /// <summary>The whole text without what the run adds.</summary>
    public virtual string GetStaticDescription() => Description;

    /// <summary>The whole text for one ward of the satchel, with what its uses have changed.</summary>
    public virtual string GetUpdatedDescription(DeckData card) => Description;

    /// <summary>The whole text for a ward on the field, with what it has gained there.</summary>
    public string GetDynamicDescription(Scroll scroll) => Strengthened(scroll.GetAmplifyBonus(), scroll.GetAmplifyShield()).GetUpdatedDescription(scroll.DeckData);

    /// <summary>A copy that tells the numbers of a ward with so much more damage and shield.</summary>
    internal BaseDeckEffect Strengthened(int damage, int shield)
    {
        var copy = (BaseDeckEffect)MemberwiseClone();
        copy.Gain(damage, shield);
        return copy;
    }

    /// <summary>Adds what a ward has gained on the field to the numbers of the text that grow by it.</summary>
    protected virtual void Gain(int damage, int shield) { }

    /// <summary>The effect's text with these numbers in its places; empty, with a warning, where the term is missing.</summary>
    protected string Describe(params ReadOnlySpan<object?> values)
    {
        if (string.IsNullOrEmpty(DeckDescKey)) return "";
        var term = "DeckDesc/" + DeckDescKey;
        if (Texts.Has(term)) return Texts.Format(term, values);
        Log.Warning($"[{GetType().Name}] There is no term \"{term}\".");
        return "";
    }

    /// <summary>A lord who copies the ward is as glad of it as the player.</summary>
    protected virtual bool GladdensLords => false;

    /// <summary>The player is glad of what it gains, unless it comes from a curse. Lords seldom show it.</summary>
    protected void ShowGain(WardUse use)
    {
        if (!use.User.IsPlayer && !GladdensLords) return;
        var answer = EffectsOf(use)?.TryGet(eEffectPhase.Excute) ?? GameDataManager.instance.Catalogue.AnswerTo(this)?.TryGet(eEffectPhase.Excute);
        if (use.Ward is { Pool: ScrollPool.Curse }) use.User.PlayAnswer(answer);
        else use.User.PlayPositiveAnim(answer);
    }

    /// <summary>The pictures and sounds of one use.</summary>
    protected EffectSet? EffectsOf(WardUse use) => effectSet ?? use.Ward?.Family;

    /// <summary>Something has come to nothing, because what it needs was not there.</summary>
    protected static void ShowNothing(WardUse use)
    {
        AudioController.PlaySound(new("wasted"));
        use.User.PlayEffect(WardSigns.Nothing, 1);
    }
}
