namespace Game;

/// <summary>Counter-attacks strike harder behind a shield.</summary>
public sealed class ApplyRetaliationShieldEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_RetaliationShield";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
