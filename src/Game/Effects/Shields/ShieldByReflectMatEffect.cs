namespace Game;

/// <summary>Shield for every mat on the field.</summary>
public sealed class ShieldByReflectMatEffect : ShieldEffect
{
    private int gained;

    public override string? DeckDescKey => "Deck_ShieldByReflectMat";
    public override string description => WardText.WithGain(base.description, gained);

    public override int GetShieldAmount(WardUse use) =>
        value * (use.User.BattleSystem?.Player.DeckEffectManager?.ActiveReflectMatCount ?? 0) + use.GainedShield;

    /// <summary>What the field adds, it adds once, and not for each mat.</summary>
    protected override void Gain(int damage, int shield) => gained += shield;
}
