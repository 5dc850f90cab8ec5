namespace Game;

/// <summary>Strikes once for every bounce of this turn.</summary>
public sealed class DamagePerBounceEffect : AttackEffect
{
    public override string? DeckDescKey => "Deck_DamagePerBounce";

    public override int HitsOn(WardUse use, Entity target) => use.Bounces;

    protected override bool CanStrike(WardUse use) => use.Bounces > 0;
}
