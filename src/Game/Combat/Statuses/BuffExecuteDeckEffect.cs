namespace Game;

/// <summary>Runs the effects of a ward at each tick.</summary>
public sealed class BuffExecuteDeckEffect : StatusBase
{
    public override BuffSO StatusSO => throw new NotImplementedException();
    public override string DisplayName => throw new NotImplementedException();
    public override Picture? BuffIcon => throw new NotImplementedException();
    public IReadOnlyList<BaseDeckEffect> Effects => throw new NotImplementedException();

    /// <param name="extraData">The effects, their ward, and the definition that governs this status.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void StatusEffect() => throw new NotImplementedException();

    /// <summary>The sum of the values of all applied effects of this one's class.</summary>
    public int GetAccumulatedValue(BaseDeckEffect? effect) => throw new NotImplementedException();
    public int GetAccumulatedValue(Type effectType, int fallback) => throw new NotImplementedException();
}
