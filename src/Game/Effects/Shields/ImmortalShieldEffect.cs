namespace Game;

/// <summary>More shield with every use in the whole run.</summary>
public sealed class ImmortalShieldEffect : ShieldEffect
{
    /// <summary>What every use adds.</summary>
    public int addShieldValue { get; init; }

    public override string? DeckDescKey => "Deck_ImmortalShield";
    public override string description => Describe(value, addShieldValue);

    public override string GetUpdatedDescription(DeckData card) => Describe(ShieldOf(card), addShieldValue);

    /// <summary>What the player has saved up in a card is for the player alone.</summary>
    public override int GetShieldAmount(WardUse use) => use is { User.IsPlayer: true, Card: { } card } ? ShieldOf(card) : value;

    /// <summary>The field adds nothing to it.</summary>
    protected override void Gain(int damage, int shield) { }

    protected override void Act(WardUse use)
    {
        base.Act(use);
        if (!use.User.IsPlayer) return;
        if (use.Card is { } card) GameDataManager.instance.Saves.Slot.GatherShield(card.InstanceId, addShieldValue);
        else Log.Error("CurrentlyExecutingDeck이 null입니다!");
    }

    private int ShieldOf(DeckData card) => value + GameDataManager.instance.Saves.Slot.GatheredShield(card.InstanceId);
}
