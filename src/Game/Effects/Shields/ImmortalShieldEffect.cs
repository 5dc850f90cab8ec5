namespace Game;

/// <summary>More shield with every use in the whole run.</summary>
public sealed class ImmortalShieldEffect : ShieldEffect
{
    /// <summary>What every use adds.</summary>
    public int addShieldValue { get; init; }

    public override string? DeckDescKey => "Deck_ImmortalShield";
    public override string description => Describe(value, addShieldValue);

    public override string GetUpdatedDescription(DeckData card) => Describe(ShieldOf(card), addShieldValue);

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => RunningCard(scrollSO) is { } card ? ShieldOf(card) : value;

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        user.AddShield(GetShieldAmount(user, scrollSO));
        if (RunningCard(scrollSO) is { } card) GameDataManager.instance.AddImmortalShield(card.InstanceId, addShieldValue);
        else Log.Error("CurrentlyExecutingDeck이 null입니다!");
        yield return Wait.Seconds(delay);
    }

    private int ShieldOf(DeckData card) => value + GameDataManager.instance.GetImmortalShieldStack(card.InstanceId);
}
