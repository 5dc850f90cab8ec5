namespace Game;

/// <summary>Strikes every enemy.</summary>
public sealed class AllEnemyAttackEffect : AttackEffect
{
    public override string? DeckDescKey => "Deck_All_Enemies_Attack";
    protected override bool allowPierceBuff => false;

    public override void Initialise(Entity entity, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => throw new NotImplementedException();
}
