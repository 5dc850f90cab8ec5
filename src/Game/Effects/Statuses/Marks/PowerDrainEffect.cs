/*
 * Adds Suppression to each recipient: the user, all rivals or a single enemy. The value goes in
 * whole, whatever the share of this use.
 */
namespace Game;

/// <summary>Makes somebody strike less hard for good.</summary>
public sealed class PowerDrainEffect : BuffEffect
{
    public TargetType targetType { get; init; }

    public override string? DeckDescKey => targetType == TargetType.Player ? "Deck_Suppression_Player" : "Deck_Suppression_Enemy";
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use)
    {
        foreach (var one in use.Recipients(targetType)) one.StatusMgr.AddBuff(eDebuffType.Suppression, value);
    }
}
