namespace Game;

/// <summary>Runs the effects of a ward at each tick. A definition that comes with them governs it in place of the template's.</summary>
public sealed class BuffExecuteDeckEffect : StatusBase
{
    private ScrollSO? contextScroll;
    private BuffSO? customBuffSO;

    /// <summary>The sums of the values of all applied effects, by their class.</summary>
    private Dictionary<Type, int> accumulatedValues = [];

    public override BuffSO StatusSO => customBuffSO ?? base.StatusSO;
    public override string DisplayName => customBuffSO?.DisplayName ?? contextScroll?.DisplayName ?? base.DisplayName;
    public override Picture? BuffIcon => customBuffSO?.BuffIcon ?? contextScroll?.SpawnSprite ?? base.BuffIcon;
    public IReadOnlyList<BaseDeckEffect> Effects { get; private set; } = [];
    public override (string Title, string Text)? Terms => null;

    public override bool Accepts(object? extraData) => extraData is (IReadOnlyList<BaseDeckEffect>, ScrollSO, BuffSO);

    /// <param name="extraData">The effects, their ward, and the definition that governs this status.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        accumulatedValues = [];
        ProcessExtraData(extraData);
        base.OnInitApply(value, owner, extraData);
    }

    public override void OnApply(int value, object? extraData)
    {
        ProcessExtraData(extraData);
        base.OnApply(value, extraData);
    }

    public override void StatusEffect()
    {
        foreach (var effect in Effects) Owner.Start(effect.Execute(new(Owner, contextScroll)));
    }

    /// <summary>How long the ward works on, when, and what it does.</summary>
    public override Description Describe()
    {
        var timing = Texts["DeckDesc/TickTiming_" + TickTiming].Trim();
        if (timing != "") timing += Texts["CommonUI/Separator_Prefix"];
        var effects = WardText.Join(Effects.Select(effect =>
            effect is IStackableEffect sum ? sum.GetStackedDescription(GetAccumulatedValue(effect), Owner) : effect.Description));
        var text = WardText.Capitalised(Texts.Format("PatternInfoDesc/Buff_ExecuteDeckEffect_Format", GetDisplayValue(), effects, timing));
        return new(Texts["PatternNameDesc/" + DisplayName], text, eBuffType.ExecuteDeckEffect, DisplayName);
    }

    /// <summary>The sum of the values of all applied effects of this one's class.</summary>
    public int GetAccumulatedValue(BaseDeckEffect? effect) => effect is null ? 0 : GetAccumulatedValue(effect.GetType(), effect.value);
    public int GetAccumulatedValue(Type effectType, int fallback) => accumulatedValues.GetValueOrDefault(effectType, fallback);

    private void ProcessExtraData(object? extraData)
    {
        if (extraData is not (IReadOnlyList<BaseDeckEffect> effects, ScrollSO scroll, BuffSO definition)) return;
        (Effects, contextScroll, customBuffSO) = (effects, scroll, definition);
        foreach (var effect in effects)
            accumulatedValues[effect.GetType()] = accumulatedValues.GetValueOrDefault(effect.GetType()) + effect.value;
    }
}
