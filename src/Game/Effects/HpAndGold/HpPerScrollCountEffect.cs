namespace Game;

/// <summary>Costs its user HP for every ward in the tray.</summary>
public sealed class HpPerScrollCountEffect : ConsumeEffect
{
    public override string? DeckDescKey => "Deck_ConsumePerscrollCount";

    protected override void Act(WardUse use) => use.User.SelfConsumeHP(use.ShareOf(value) * use.WardsInTray);
}
