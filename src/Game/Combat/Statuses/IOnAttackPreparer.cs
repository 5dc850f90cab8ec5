namespace Game;

/// <summary>A status that adds to what a ward attack does to each target it hits.</summary>
public interface IOnAttackPreparer
{
    /// <summary>True when the status acted, and a charge of it is used up.</summary>
    bool PrepareOnHit(Entity attacker, ScrollSO? currentScroll, List<Action<Entity>> onHitActions);
}
