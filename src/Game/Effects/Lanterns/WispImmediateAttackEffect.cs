namespace Game;

/// <summary>The lanterns strike at once.</summary>
public sealed class WispImmediateAttackEffect : WispEffect
{
    public override string? DeckDescKey => "Deck_Summon_Wisp_ImmediateAttack";

    protected override void Change(WardUse use, Wisp lantern) => lantern.ForceAttackOnce();
}
