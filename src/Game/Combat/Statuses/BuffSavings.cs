namespace Game;

/// <summary>Pays its value in gold when it ends and the bearer still holds shield.</summary>
public sealed class BuffSavings : StatusBase
{
    public override void EndEffect() => throw new NotImplementedException();
    public override void PlayEffect() => throw new NotImplementedException();
}
