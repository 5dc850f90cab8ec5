namespace Game;

/// <summary>What a combatant remembers for one shot or one turn.</summary>
public sealed class PlayerStateManager : Component
{
    /// <summary>The explosion that a shot may set off once has gone off.</summary>
    public bool HasTriggeredExplosionThisShot { get; set; }

    public int ExplosionCountThisTurn { get; private set; }

    /// <summary>The current shot was aimed by Disarray.</summary>
    public bool IsDisarrayShot { get; private set; }

    /// <summary>Whether poison waits for the next attack: 1 or 0.</summary>
    public int PoisonOnAttackCharges { get; private set; }

    /// <summary>The poison that the next attack gives to each target it hits.</summary>
    public int PoisonOnAttackValue { get; private set; }

    public void ResetStateForShot(bool isDisarrayed) => throw new NotImplementedException();
    public void ResetStateThisTurn() => throw new NotImplementedException();

    /// <summary>Counts an explosion when it is the player's.</summary>
    public void TryRegisterExplosionCount(Entity? owner) => throw new NotImplementedException();

    public void AddPoisonOnNextAttack(int value) => throw new NotImplementedException();
    public void ConsumePoisonOnNextAttack() => throw new NotImplementedException();
}
