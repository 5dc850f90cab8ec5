namespace Playtest;

/// <summary>What tests do to single combatants.</summary>
public static class Applying
{
    /// <summary>A whole turn of its own in which a combatant does nothing.</summary>
    public static void PassTurn(this Entity entity)
    {
        entity.StartTurn();
        entity.StatusMgr.OnMyTurnEnd();
    }

    /// <summary>Gives a status as the game's effects do.</summary>
    public static StatusBase? Give(this Entity entity, eBuffType type, int value, object? extraData = null) =>
        entity.StatusMgr.AddBuff(type, value, extraData);

    public static StatusBase? Give(this Entity entity, eDebuffType type, int value, object? extraData = null) =>
        entity.StatusMgr.AddBuff(type, value, extraData);
}
