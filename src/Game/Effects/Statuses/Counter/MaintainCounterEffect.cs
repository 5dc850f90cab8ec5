/*
 * Adds its status with the plain value, which does not go through ShareOf.
 */
namespace Game;

/// <summary>Counter stays a turn longer.</summary>
public sealed class MaintainCounterEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_MaintainCounter";
    protected override bool GladdensLords => true;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.MaintainCounter, value);
}
