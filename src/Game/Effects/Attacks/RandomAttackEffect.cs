namespace Game;

/// <summary>Strikes several times, each time whoever comes up.</summary>
public sealed class RandomAttackEffect : AttackEffect
{
    public int targetCount { get; set; }

    public override string? DeckDescKey => "Deck_Random_Target_Attack";
    public override bool AllowPierceBuff => false;

    public override void Initialise(Entity entity, ScrollSO? scrollSO)
    {
        HitPattern = new RandomTargetDelayHit();
        base.Initialise(entity, scrollSO);
    }

    public override Steps ExcuteAction(Player user) => shootPattern.Execute(user, this, targetCount);
    public override void OnHit(Player user, Entity target, int damage) => HitPattern.Hit(user, target, targetCount, damage, hitCount, buffs);
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => HitPattern.Hit(enemy, target, targetCount, damage, hitCount, buffs);
}
