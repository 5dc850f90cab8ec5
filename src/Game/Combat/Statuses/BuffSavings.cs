namespace Game;

/// <summary>Pays its value in gold when it ends and the bearer still holds shield.</summary>
public sealed class BuffSavings : StatusBase
{
    public override void EndEffect()
    {
        if (Owner.ShieldPoint <= 0) return;
        GameDataManager.instance.Purse.Add(BaseValue);
        PlayEffect();
    }
}
