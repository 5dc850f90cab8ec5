namespace Game;

/// <summary>Takes power from its target and gives it to its user.</summary>
public sealed class OnHitPowerDrainEffect : AttackEffect
{
    public int selfPowerGainValue { get; init; } = 1;
    public int targetPowerDrainValue { get; init; } = 1;

    public override string? DeckDescKey => "Deck_StrengthDrain";
    public override string description => Describe(value, selfPowerGainValue);

    public override void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => throw new NotImplementedException();
}
