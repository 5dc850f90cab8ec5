namespace Game;

/// <summary>Each strike of the lanterns gives their owner shield.</summary>
public sealed class WispShieldOnAttackEffect : WispEffect
{
    public override string? DeckDescKey => "Deck_WispShieldOnAttack";

    protected override void Change(WardUse use, Wisp lantern) => lantern.AddShieldOnAttackEffect(use.ShareOf(value));
}
