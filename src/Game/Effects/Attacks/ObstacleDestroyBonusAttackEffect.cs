namespace Game;

/// <summary>Strikes a second enemy after something was broken this turn.</summary>
public sealed class ObstacleDestroyBonusAttackEffect : AttackEffect
{
    /// <summary>Only shown in the text.</summary>
    public int bonusDamage { get; init; } = 5;
    public int targetCount { get; set; } = 1;

    public override string? DeckDescKey => "Deck_ObstacleDestroyBonusAttack";

    public override string Description => throw new NotImplementedException();

    public override void Initialise(Entity entity, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps ExcuteAction(Player user) => throw new NotImplementedException();
    public override void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => throw new NotImplementedException();
}
