namespace Game;

/// <summary>When the enemy in front dies, its poison strikes another one.</summary>
public sealed class ExplosionPoisonOnEnemyDeadEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_ExplosionPoisonOnEnemyDead";
    protected override bool IsForPlayer => true;

    protected override void Give(WardUse use) => use.Front?.StatusMgr.AddBuff(eDebuffType.PoisonExplosion, value);
}
