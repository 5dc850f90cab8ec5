namespace Game;

/// <summary>Gives its user any status.</summary>
public sealed class GiveBuffEffect : BuffEffect
{
    public eStatusType statusType { get; init; }
    public eBuffType buffType { get; init; }
    public eDebuffType debuffType { get; init; }

    /// <summary>What the status wants to know besides its value: one number, or two.</summary>
    public int amount { get; init; }
    public bool useSecondaryAmount { get; init; }
    public int secondaryAmount { get; init; }

    public string? customDescKey { get; init; }

    public override string? DeckDescKey => customDescKey;
    public override string description => Describe(value, amount, secondaryAmount);

    protected override void Give(WardUse use)
    {
        object numbers = useSecondaryAmount ? new[] { use.ShareOf(amount), use.ShareOf(secondaryAmount) } : use.ShareOf(amount);
        if (statusType == eStatusType.Buff) use.User.StatusMgr.AddBuff(buffType, value, numbers);
        else use.User.StatusMgr.AddBuff(debuffType, value, numbers);
    }
}
