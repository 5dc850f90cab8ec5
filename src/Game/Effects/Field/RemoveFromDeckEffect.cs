namespace Game;

/// <summary>Its card leaves the satchel for good. A copy of it takes nothing from the player.</summary>
public sealed class RemoveFromDeckEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_ConsumeOnUse";
    protected override bool IsForPlayer => true;

    protected override void Act(WardUse use)
    {
        if (use.Card is not { } card) return;
        GameDataManager.instance.Satchel.Remove(card);
        use.User.BattleSystem?.RemoveDeckInBattle(card);
        ShowGain(use);
    }
}
