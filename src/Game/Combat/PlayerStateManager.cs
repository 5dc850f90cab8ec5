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

    public void ResetStateForShot(bool isDisarrayed)
    {
        HasTriggeredExplosionThisShot = false;
        IsDisarrayShot = isDisarrayed;
    }

    public void ResetStateThisTurn() => ExplosionCountThisTurn = 0;

    /// <summary>Counts an explosion when it is the player's.</summary>
    public void TryRegisterExplosionCount(Entity? owner)
    {
        if (owner is not Player) return;
        ExplosionCountThisTurn++;
        if (ExplosionCountThisTurn == 5) AchievementManager.Unlock(eAchievement.Battle_Explosion_17);
    }

    /// <summary>The poison adds up until an attack uses it.</summary>
    public void AddPoisonOnNextAttack(int value)
    {
        PoisonOnAttackCharges = 1;
        PoisonOnAttackValue += value;
    }

    public void ConsumePoisonOnNextAttack()
    {
        if (PoisonOnAttackCharges == 0) return;
        PoisonOnAttackCharges = 0;
        PoisonOnAttackValue = 0;
    }
}
