namespace Game;

/// <summary>The basic ward's shield; statuses and the field can make it stronger.</summary>
public sealed class BasicShieldEffect : ShieldEffect
{
    public override string Description => DescribeWith(amplification: 0);

    public override string GetStaticDescription() => description;
    public override string GetDynamicDescription(Scroll scroll) => DescribeWith(scroll.GetAmplifyShield());

    public override int GetShieldAmount(WardUse use) => base.GetShieldAmount(use) + BonusOf(use.User);

    private string DescribeWith(int amplification) => Describe(value + BonusOf(BattleSystem.instance.Alive()?.Player) + amplification);

    private static int BonusOf(Entity? user) => user?.StatusMgr.ActiveStatus.OfType<BuffBasicShieldUp>().Sum(static status => status.BonusShield) ?? 0;
}
