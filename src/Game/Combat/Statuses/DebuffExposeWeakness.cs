namespace Game;

/// <summary>Brings wards, or obstacles, for every hit its bearer survives.</summary>
public sealed class DebuffExposeWeakness : StatusBase
{
    public int WeaknessAmount { get; set; } = 1;

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
