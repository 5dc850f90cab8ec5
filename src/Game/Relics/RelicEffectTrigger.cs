namespace Game;

/// <summary>The moments of which relics are told.</summary>
public enum RelicEffectTrigger
{
    OnBattleStartSetup,

    /// <summary>Once for every enemy, when the battle begins.</summary>
    OnBattleStart,
    OnEnemyKill,
    OnShopVisit,

    /// <summary>The player attacks somebody.</summary>
    OnAttack,

    /// <summary>All wards of a shot have been collected.</summary>
    AfterScrollCollectPhase,

    /// <summary>The player's statuses have counted down already, unless it pressed "End Turn": then they do so afterwards.</summary>
    PlayerTurnEnd,

    /// <summary>The battle is over, won or lost.</summary>
    OnBattleEnd,

    /// <summary>A new round begins.</summary>
    PlayerTurnStart,
}

/// <summary>Where a relic works, and so who makes it ready.</summary>
public enum RelicEffectUsageScope { BattleOnly, Global, SpecialRoomOnly, ShopOnly, AcquireOnly }
