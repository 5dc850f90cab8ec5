namespace Game;

/// <summary>The basic ward's shield; statuses and the field can make it stronger.</summary>
public sealed class BasicShieldEffect : ShieldEffect
{
    public override string Description => Describe(value + BonusOf(BattleSystem.instance.Alive()?.Player));
    public override string GetStaticDescription() => description;

    public override int GetShieldAmount(WardUse use) => base.GetShieldAmount(use) + BonusOf(use.User);

    private static int BonusOf(Entity? user) => user?.StatusMgr.ActiveStatus.OfType<BuffBasicShieldUp>().Sum(static status => status.BonusShield) ?? 0;
}
