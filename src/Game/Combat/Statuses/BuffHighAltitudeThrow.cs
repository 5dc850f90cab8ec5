namespace Game;

/// <summary>Brings extra wards when it ends, or obstacles when an enemy bore it.</summary>
public sealed class BuffHighAltitudeThrow : StatusBase
{
    /// <summary>How long it lasts, whatever its value.</summary>
    public int buffTurns { get; init; } = 2;

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        remainingTurns = buffTurns;
    }

    public override void EndEffect() => FillField(Owner.IsPlayer, BaseValue);
}
