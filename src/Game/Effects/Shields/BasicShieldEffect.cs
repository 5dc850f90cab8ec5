namespace Game;

/// <summary>The basic ward's shield; statuses and the field can make it stronger.</summary>
public sealed class BasicShieldEffect : ShieldEffect, IDynamicDescription, IScrollContextDescription
{
    public override string Description => GetDynamicDescription(null);

    public string GetDynamicDescription(Scroll? scroll) =>
        Describe(value + BonusOf(BattleSystem.instance.Alive()?.Player) + (scroll?.GetAmplifyShield() ?? 0));

    public string GetStaticDescription() => description;

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => base.GetShieldAmount(user, scrollSO) + BonusOf(user);

    private static int BonusOf(Player? user) => user?.StatusMgr.ActiveStatus.OfType<BuffBasicShieldUp>().Sum(static status => status.BonusShield) ?? 0;
}
