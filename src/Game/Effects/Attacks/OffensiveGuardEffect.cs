namespace Game;

/// <summary>Turns the HP it takes into shield.</summary>
public sealed class OffensiveGuardEffect : AttackEffect
{
    public override string? DeckDescKey => "Deck_OffensiveGuard";

    public override void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => throw new NotImplementedException();
}
