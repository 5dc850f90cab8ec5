/*
 * Adds Vulnerable to each recipient that targetType names, scaled by the share: a value of 4 at a
 * share of 0.5 gives 2. Without recipients nothing happens.
 */
namespace Game;

/// <summary>Makes hits on somebody harder.</summary>
public sealed class VulnerableEffect : BuffEffect
{
    public TargetType targetType { get; init; }

    public override string? DeckDescKey => targetType switch
    {
        TargetType.Player => "Deck_Apply_Vulnerable_MySelf",
        TargetType.AllEnemies => "Deck_Apply_Vulnerable_AllEnemies",
        _ => "Deck_Apply_Vulnerable",
    };

    protected override void Give(WardUse use)
    {
        foreach (var one in use.Recipients(targetType)) one.StatusMgr.AddBuff(eDebuffType.Vulnerable, use.ShareOf(value));
    }
}
