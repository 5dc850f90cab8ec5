namespace Game;

/// <summary>Hands other effects to a status that runs them in later turns.</summary>
public class DurationWrapperEffect : BaseDeckEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; set; } = 2;
    public bool showTimingText { get; init; }

    /// <summary>The look and the moment of the status.</summary>
    public BuffSO? targetBuffSO { get; init; }
    public List<BaseDeckEffect> nestedEffects { get; init; } = [];

    public override string? DeckDescKey => "Deck_Duration_Wrapper";
    public override string Description => throw new NotImplementedException();

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
