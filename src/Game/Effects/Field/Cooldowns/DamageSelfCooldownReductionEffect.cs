namespace Game;

/// <summary>Comes back sooner each time its owner is hurt; the field counts it down. Does nothing when it is read.</summary>
public sealed class DamageSelfCooldownReductionEffect : BaseDeckEffect
{
    public override string? DeckDescKey => "Deck_DamageSelfCooldown";

    public override Steps Execute(WardUse use)
    {
        yield return Wait.Seconds(delay);
    }
}
