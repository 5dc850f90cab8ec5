namespace Game;

/// <summary>Makes the bearer miss its turn.</summary>
public sealed class DebuffFainting : StatusBase
{
    /// <summary>What a foe had planned will not come.</summary>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (owner is Enemy { isPatternEnd: true } foe) foe.PatternClear();
    }
}
