namespace Game;

/// <summary>The next shot splits at the wards it hits.</summary>
public sealed class GrantNextShotSplitEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_NextShotSplit";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
