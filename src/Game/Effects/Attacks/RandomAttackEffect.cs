namespace Game;

/// <summary>Strikes several times, each time whoever comes up.</summary>
public sealed class RandomAttackEffect : AttackEffect
{
    public int targetCount { get; set; }

    public override string? DeckDescKey => "Deck_Random_Target_Attack";
    protected override bool allowPierceBuff => false;

    public override void Initialise(Entity entity, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps ExcuteAction(Player user) => throw new NotImplementedException();
    public override void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => throw new NotImplementedException();
}
