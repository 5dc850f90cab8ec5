/*
 * Calls nothing when it is read; it only gives its user the HighAltitudeThrow status with the
 * plain value.
 */
namespace Game;

/// <summary>Calls wards in a while.</summary>
public sealed class SpawnDeckOnNextTurnEndEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_SpawnDeckOnNextTurnEnd";
    protected override bool GladdensLords => true;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.HighAltitudeThrow, value);
}
