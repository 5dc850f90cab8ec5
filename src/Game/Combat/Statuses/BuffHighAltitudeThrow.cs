namespace Game;

/// <summary>Brings extra wards when it ends.</summary>
public sealed class BuffHighAltitudeThrow : StatusBase
{
    /// <summary>How long it lasts, whatever its value.</summary>
    public int buffTurns { get; init; } = 2;

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void EndEffect() => throw new NotImplementedException();
}
