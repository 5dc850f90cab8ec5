namespace Game;

/// <summary>Gives its user any status.</summary>
public sealed class GiveBuffEffect : BuffEffect, IChecked
{
    public eStatusType statusType { get; init; }
    public eBuffType buffType { get; init; }
    public eDebuffType debuffType { get; init; }

    /// <summary>What the status wants to know besides its value: nothing, one number, or two.</summary>
    public int amount { get; init; }
    public bool useSecondaryAmount { get; init; }
    public int secondaryAmount { get; init; }

    /// <summary>The term of its sentence, without its category.</summary>
    public required string customDescKey { get; init; }

    public override string? DeckDescKey => customDescKey;
    public override string description => Describe(value, amount, secondaryAmount);

    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue) =>
        IChecked.WrongStatus(catalogue, eEntityControlType.Player, statusType == eStatusType.Buff ? buffType : debuffType, Numbers(static number => number));

    protected override void Give(WardUse use)
    {
        var numbers = Numbers(use.ShareOf);
        if (statusType == eStatusType.Buff) use.User.StatusMgr.AddBuff(buffType, value, numbers);
        else use.User.StatusMgr.AddBuff(debuffType, value, numbers);
    }

    private object? Numbers(Func<int, int> share) => useSecondaryAmount ? (share(amount), share(secondaryAmount)) : amount != 0 ? share(amount) : null;
}
