namespace Game;

/// <summary>The player's relics in this scene: tells them what happens, and asks them whenever a relic may change a number.</summary>
public sealed class RelicManager : Component
{
    private readonly List<IPostTurnStartHandler> postTurnHandlers = [];

    /// <summary>In the order in which they were gained. It is also the order in which they act.</summary>
    public List<RuntimeRelic> relics { get; } = [];

    public Player? player { get; init; }
    public RelicEffectIconDisplayer? relicIconDisplayer { get; init; }
    public UIRelicEffectVisualUtil? visualUtil { get; init; }

    /// <summary>Takes the relics of the run.</summary>
    public void SetupFromGameData() => throw new NotImplementedException();

    /// <summary>Adds a relic to the run. None when the player has it already.</summary>
    public RuntimeRelic? AcquireRelic(RelicSO relic) => throw new NotImplementedException();

    /// <summary>Adds a relic that was lent just now.</summary>
    public RuntimeRelic? RegisterTemporaryRelic(RelicSO relicSO) => throw new NotImplementedException();

    /// <summary>Makes a lent relic ready for this battle.</summary>
    public RuntimeRelic? ActivateTemporaryRelic(RelicSO relicSO) => throw new NotImplementedException();

    public void SetupForBattle() => throw new NotImplementedException();
    public void SetupForShop() => throw new NotImplementedException();

    /// <summary>Lets the icons of the relics rise that act at the start of the battle.</summary>
    public Steps ShowRelicStartEffects(Action onComplete) => throw new NotImplementedException();

    public void ClearAllRelics() => throw new NotImplementedException();

    public void RegisterPostTurnStartHandler(IPostTurnStartHandler handler)
    {
        if (!postTurnHandlers.Contains(handler)) postTurnHandlers.Add(handler);
    }

    public void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        var isInBattle = player is { IsBattleContext: true };
        foreach (var (definition, effect, _) in relics)
            if (definition.TriggerEvents.Contains(trigger) && (isInBattle || effect.UsageScope != RelicEffectUsageScope.BattleOnly)) effect.Trigger(trigger, target);
    }

    public void Trigger(RelicEffectTrigger trigger, Enemy enemy, EnemySO enemySO)
    {
        foreach (var (definition, effect, _) in relics)
            if (definition.TriggerEvents.Contains(trigger)) effect.Trigger(trigger, enemy, enemySO);
    }

    /// <summary>The relics that act at the start of the player's turn, the youngest first.</summary>
    public void RunPostTurnStartHandlers()
    {
        for (var i = postTurnHandlers.Count - 1; i >= 0; i--)
            if (postTurnHandlers[i].OnPostTurnStart()) postTurnHandlers.RemoveAt(i);
    }

    public int ModifyDebuffValue(eDebuffType debuffType, int baseValue) => baseValue;

    public int ModifyAttack(int damage)
    {
        foreach (var relic in relics)
            if (relic.Effect is IAttackModifier modifier) damage = modifier.ModifyAttack(damage);
        return damage;
    }

    public int ApplyFlatDamageReduction(int damage)
    {
        foreach (var relic in relics)
            if (relic.Effect is IFlatDamageReducer reducer) damage = reducer.ReduceFlatDamage(damage);
        return damage;
    }

    public int ApplyFinalDamageReducers(int damage)
    {
        foreach (var relic in relics)
            if (relic.Effect is IFinalDamageReducer reducer) damage = reducer.ReduceFinalDamage(damage);
        return damage;
    }

    /// <summary>What the player loses of the HP it gives up itself.</summary>
    public int ApplySelfDamageModifier(int damage) => damage;

    /// <summary>Whether a relic keeps this debuff away.</summary>
    public bool CheckAndTriggerImmunity(eDebuffType debuffType) => false;

    /// <summary>The first relic that raises coins counts.</summary>
    public float GetGoldBonusRate() => relics.Select(static relic => relic.Effect).OfType<GoldBonusEffect>().FirstOrDefault()?.BonusRate ?? 0;
    public int GetGoldCostMultiplier() => throw new NotImplementedException();
    public int GetBonusSpawnCount() => throw new NotImplementedException();
    public int GetTotalExtraShots() => throw new NotImplementedException();

    /// <summary>The first effect of this kind, also when it is a part of another one.</summary>
    public T? GetRelic<T>() where T : BaseRelicEffect
    {
        foreach (var relic in relics)
        {
            if (relic.Effect is T found) return found;
            if (relic.Effect is not CompoundRelicEffect compound) continue;
            foreach (var part in compound.subEffects)
                if (part is T match) return match;
        }
        return null;
    }

    public bool HasRelic<T>() where T : BaseRelicEffect => GetRelic<T>() is not null;
}
