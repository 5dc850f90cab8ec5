namespace Game;

/// <summary>Strikes every enemy.</summary>
public sealed class AllEnemyAttackEffect : AttackEffect
{
    public override string? DeckDescKey => "Deck_All_Enemies_Attack";
    public override bool AllowPierceBuff => false;

    public override void Initialise(Entity entity, ScrollSO? scrollSO)
    {
        HitPattern = entity.IsPlayer ? new MultiTargetHit() : new SingleHit();
        base.Initialise(entity, scrollSO);
    }

    /// <summary>What is attached is for the first enemy alone.</summary>
    public override void OnHit(Player user, Entity target, int damage)
    {
        HitPattern.Hit(user, EnemiesOf(user), damage, hitCount);
        GiveBuffs(user, target);
    }
}
