namespace Game;

/// <summary>The lanterns strike at once.</summary>
public sealed class WispImmediateAttackEffect : WispEffect
{
    /// <summary>Those of the other side as well, and against this one.</summary>
    public bool applyToAllWisps { get; init; }

    public override string? DeckDescKey => "Deck_Summon_Wisp_ImmediateAttack";

    protected override bool IsMeant(WardUse use, Wisp lantern) => applyToAllWisps || base.IsMeant(use, lantern);
    protected override void Change(WardUse use, Wisp lantern) => lantern.ForceAttackOnce();
}
