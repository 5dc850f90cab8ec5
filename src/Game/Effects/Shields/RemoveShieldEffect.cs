namespace Game;

/// <summary>Takes all shield of the enemy in front.</summary>
public sealed class RemoveShieldEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_Remove_Enemy_Shield";

    protected override void Act(WardUse use)
    {
        if (use.Rivals.FirstOrDefault() is not { ShieldPoint: > 0 } rival) return; // often the blow before has broken it
        ShowGain(use);
        rival.BreakShield();
    }
}
