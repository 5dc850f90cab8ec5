namespace Game;

/// <summary>Brings wards for every thing destroyed on the field.</summary>
public sealed class BuffDash : StatusBase
{
    public int SpawnCount { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
