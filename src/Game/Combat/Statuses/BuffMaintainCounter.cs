namespace Game;

/// <summary>Lets the bearer's Counter last a turn longer.</summary>
public sealed class BuffMaintainCounter : StatusBase
{
    public override void EndEffect() => Owner.StatusMgr.ActiveStatus.OfType<BuffCounter>().FirstOrDefault()?.SetActiveMaintain();
}
