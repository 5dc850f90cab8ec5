namespace Game;

/// <summary>Breaks somebody's guard.</summary>
public sealed class BreakEffect : BuffEffect
{
    public TargetType targetType { get; init; }
    public bool useShortDescription { get; init; }
    public bool affectsPlayer { get; init; }

    public override string? DeckDescKey =>
        affectsPlayer || targetType == TargetType.Player ? "Deck_Apply_Break_Self"
        : targetType == TargetType.AllEnemies && !useShortDescription ? "Deck_Apply_Break_AllEnemies"
        : "Deck_Apply_Break";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
