namespace Game;

/// <summary>The lanterns burst when they go out: the longer they were to burn, the harder.</summary>
public sealed class WispExplodeEffect : WispEffect
{
    public override string? DeckDescKey => value > 0 ? "Deck_Summon_Wisp_Explode_Enhanced" : "Deck_Summon_Wisp_Explode";
    protected override bool GladdensLords => true;

    protected override void Change(WardUse use, Wisp lantern) => lantern.AddEmbersEffect(use.ShareOf(value) + lantern.InitialTurns);
}
