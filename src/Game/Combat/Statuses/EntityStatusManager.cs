namespace Game;

/// <summary>The buffs and debuffs of one combatant: applies, ticks and removes them, and lets them change damage, shield and power.</summary>
public sealed class EntityStatusManager : Component
{
    /// <summary>The parents of the icons: of lasting statuses, and of those that count turns.</summary>
    public SceneObject? statusParent { get; init; }
    public SceneObject? turnStatusParent { get; init; }

    /// <summary>The templates of all statuses that this combatant can bear.</summary>
    public required IReadOnlyList<StatusBase> statusDataList { get; init; }

    public Entity ownerEntity { get; private set; } = null!;
    public BattleSystem? battleSystem { get; set; }

    /// <summary>The live statuses in order of application.</summary>
    public List<StatusBase> ActiveStatus { get; } = [];

    /// <summary>Applies a status, or merges it into the live one. None when it was refused or there is no template.</summary>
    public StatusBase? AddBuff(StatusBase? newStatus, int baseValue, object? extraData = null) => throw new NotImplementedException();

    public StatusBase? GetBuffBaseForType(eBuffType type) => throw new NotImplementedException();
    public StatusBase? GetDebuffBaseForType(eDebuffType type) => throw new NotImplementedException();

    public bool HasAnyStatus => ActiveStatus.Count > 0;
    public bool HasBuffType(eBuffType type) => throw new NotImplementedException();
    public bool HasDebuffType(eDebuffType type) => throw new NotImplementedException();

    /// <summary>The value of the first such live status, or 0.</summary>
    public int GetBuffValue(eBuffType type) => throw new NotImplementedException();
    public int GetDebuffValue(eDebuffType type) => throw new NotImplementedException();
    public StatusBase? GetActiveDebuffInstance(eDebuffType type) => throw new NotImplementedException();

    /// <summary>Whether such a buff was given since the bearer's last turn start.</summary>
    public bool WasBuffGainedThisTurn(eBuffType type) => throw new NotImplementedException();

    public void RemoveBuff(eBuffType type) => throw new NotImplementedException();
    public void RemoveSpecificDebuff(eDebuffType type) => throw new NotImplementedException();

    /// <summary>Removes the oldest debuffs, as many as <paramref name="count"/>.</summary>
    public void RemoveOneDebuff(int count) => throw new NotImplementedException();
    public void RemoveAllBuff() => throw new NotImplementedException();

    public void ProcessBuffTicks(eBuffTickTiming timing) => throw new NotImplementedException();
    public void OnTurnStart() => ProcessBuffTicks(eBuffTickTiming.OnTurnStart);
    public void OnTurnEnd() => ProcessBuffTicks(eBuffTickTiming.OnTurnEnd);
    public void OnMyTurnStart() => throw new NotImplementedException();
    public void OnMyTurnEnd() => ProcessBuffTicks(eBuffTickTiming.OnMyTurnEnd);
    public void OnOpponentTurnEnd() => ProcessBuffTicks(eBuffTickTiming.OnOpponentTurnEnd);
    public void OnTakeDamage() => ProcessBuffTicks(eBuffTickTiming.OnTakeDamage);
    public void OnCauseDamage() => ProcessBuffTicks(eBuffTickTiming.OnCauseDamage);
    public void OnBeforeShieldDisappear() => ProcessBuffTicks(eBuffTickTiming.OnBeforeShieldDisappear);

    /// <summary>The first such live status has acted: its effect plays, and a turn or charge of it is used up.</summary>
    public void OnEffectActive(eStatusType kind, int type) => throw new NotImplementedException();

    /// <summary>Poison and Bleeding, at the bearer's turn start.</summary>
    public void ExcuteDebuff() => throw new NotImplementedException();

    /// <summary>Uses up one shot of Disarray.</summary>
    public void ExcuteDisarray() => throw new NotImplementedException();

    public void PlayBuffParticle(eBuffType type) => throw new NotImplementedException();
    public void PlayDebuffParticle(eDebuffType type) => throw new NotImplementedException();

    public int ApplyDamageMods(int damage, Entity target) => throw new NotImplementedException();
    public int ApplyTakeDamageMods(int damage) => throw new NotImplementedException();
    public int ApplyPowerGainedMods(int power) => throw new NotImplementedException();
    public int ApplyShieldMods(int shield) => throw new NotImplementedException();

    /// <summary>What the statuses make of a basic attack ward's damage.</summary>
    public int ApplyDamageModifiers(int baseDamage, ScrollSO scrollSO) => throw new NotImplementedException();

    /// <summary>What the statuses make of a basic shield ward's shield.</summary>
    public int ApplyShieldModifiers(int baseShield, ScrollSO scrollSO) => throw new NotImplementedException();

    /// <summary>Lets the statuses add what a ward attack shall do to each target it hits.</summary>
    public void ProcessAttackPreparation(Entity attacker, ScrollSO? currentScroll, List<Action<Entity>> onHitActions) => throw new NotImplementedException();
}
