/*
 * Applies the break to its recipients and then returns the steps of the base class, with one path
 * for the player and one for an enemy.
 */
namespace Game;

/// <summary>Breaks somebody's guard.</summary>
public sealed class BreakEffect : BuffEffect
{
    public TargetType targetType { get; init; }
    public bool useShortDescription { get; init; }
    public bool affectsPlayer { get; init; }

    public override string? DeckDescKey => Recipient switch
    {
        TargetType.Player => "Deck_Apply_Break_Self",
        TargetType.AllEnemies when !useShortDescription => "Deck_Apply_Break_AllEnemies",
        _ => "Deck_Apply_Break",
    };

    /// <summary>
    /// The flag wins over targetType, for the text as well as for the recipients.
    /// </summary>
    private TargetType Recipient => affectsPlayer ? TargetType.Player : targetType;

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        // This method is no iterator, so the break lands as soon as Execute is called, before the
        // returned steps run.
        foreach (var one in RecipientsOf(user, Recipient)) one.ApplyBreakDebuff(value);
        return base.Execute(user, scrollSO);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        RecipientOf(enemy, Recipient).ApplyBreakDebuff(Fold(value, fold));
        return base.Execute(enemy, scrollSO, fold);
    }
}
