namespace Game;

/// <summary>Lowers the bearer's outgoing damage by its value. One part stays for good, another one may last some turns.</summary>
public sealed class DebuffSuppression : StatusBase
{
    private int permanentValue, temporaryValue;

    public override bool Accepts(object? extraData) => extraData is int || base.Accepts(extraData);

    /// <param name="extraData">The number of turns; without one the value is permanent.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        remainingTurns = int.MaxValue;
        Add(value, extraData);
    }

    public override void OnApply(int value, object? extraData) => Add(value, extraData);

    public override bool TurnDown()
    {
        if (temporaryValue == 0 || --remainingTurns > 0) return false;
        temporaryValue = 0;
        remainingTurns = int.MaxValue;
        BaseValue = permanentValue;
        return permanentValue <= 0;
    }

    private void Add(int value, object? extraData)
    {
        if (extraData is int and > 0 and var turns)
        {
            temporaryValue += value;
            remainingTurns = turns;
        }
        else
        {
            permanentValue += value;
        }
        BaseValue = permanentValue + temporaryValue;
    }
}
