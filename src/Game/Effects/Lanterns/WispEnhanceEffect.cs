namespace Game;

/// <summary>The lanterns burn brighter, and strike at once.</summary>
public sealed class WispEnhanceEffect : WispEffect
{
    public override string? DeckDescKey => "Deck_Summon_Wisp_Enhance";

    protected override void Change(WardUse use, Wisp lantern)
    {
        lantern.IncreaseDamage(value);
        lantern.ForceAttackOnce();
    }
}
