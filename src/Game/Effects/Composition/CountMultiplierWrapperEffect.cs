namespace Game;

/// <summary>Runs other effects once for every counted thing.</summary>
public class CountMultiplierWrapperEffect : BaseDeckEffect
{
    public eMultiplierSource source { get; init; }
    public List<BaseDeckEffect> nestedEffects { get; init; } = [];

    public override string? DeckDescKey => $"Deck_Multiplier_{source}";
    public override string Description => throw new NotImplementedException();

    public int GetMultiplier(Player? user) => throw new NotImplementedException();

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();

    public enum eMultiplierSource { ObjectDestroyedThisTurn, WispCount, TurnBounceCount }
}
