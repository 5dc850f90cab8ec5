namespace Game;

/// <summary>A relic that acts at the start of the player's turns; it answers whether it is done for this battle.</summary>
public interface IPostTurnStartHandler
{
    bool OnPostTurnStart();
}

/// <summary>A relic that changes what the player's attacks do.</summary>
public interface IAttackModifier
{
    /// <param name="target">None when the damage is only shown somewhere: then nothing is used up.</param>
    int ModifyAttack(int baseDamage, Entity? target);
}

/// <summary>A relic that takes something off every hit before the shield does.</summary>
public interface IFlatDamageReducer
{
    int ReduceFlatDamage(int damage);
}

/// <summary>A relic that changes what is left of a hit after all statuses.</summary>
public interface IFinalDamageReducer
{
    int ReduceFinalDamage(int damage);
}

/// <summary>A relic that can be lent, and then shows how many battles it stays.</summary>
public interface IMysteryRelicCounter
{
    int RelicID { get; set; }
    bool IsMysteryRelic { get; set; }

    /// <summary>The won battles until the relic has to go back; 0 for one that is the player's own.</summary>
    int BattlesLeft => IsMysteryRelic ? GameDataManager.instance.Saves.Run.mysteryRelicList.Find(lent => lent.id == RelicID).remainingBattles : 0;
}

/// <summary>A relic whose text has numbers in it.</summary>
public interface IRelicValueProvider
{
    object?[] GetDynamicValues();
}
