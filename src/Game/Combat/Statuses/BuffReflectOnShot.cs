namespace Game;

/// <summary>Lets every shot bounce more often, for some turns.</summary>
public sealed class BuffReflectOnShot : StatusBase
{
    private bool isJustApplied;

    public int BounceValue => BaseValue;

    protected override object[] Numbers => [GetDisplayValue(), BounceValue];

    public override bool Accepts(object? extraData) => extraData is int || base.Accepts(extraData);

    /// <param name="extraData">The number of turns; without it one.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        remainingTurns = extraData is int turns ? turns : 1;
        isJustApplied = true;
    }

    /// <summary>The turn in which it was given does not count.</summary>
    public override bool TurnDown()
    {
        if (!isJustApplied) return --remainingTurns <= 0;
        isJustApplied = false;
        return false;
    }

    public override int GetDisplayValue() => remainingTurns;
}
