/*
 * Applies the break to each recipient that the use names, with one path for whoever uses the ward.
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
    /// Both the text and Give read the recipient from here, so affectsPlayer overrides targetType
    /// in both.
    /// </summary>
    private TargetType Recipient => affectsPlayer ? TargetType.Player : targetType;

    protected override void Give(WardUse use)
    {
        foreach (var one in use.Recipients(Recipient)) one.ApplyBreakDebuff(use.ShareOf(value));
    }
}
