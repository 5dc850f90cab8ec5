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

    /// <summary>Adds a relic to the run. None when the player has it already.</summary>
    public RuntimeRelic? AcquireRelic(RelicSO relic)
    {
        if (TakeIn(relic, isTemporary: false) is not { } added) return null;
        GameDataManager.instance.Satchel.Add(relic);
        if (added.Effect.UsageScope == RelicEffectUsageScope.AcquireOnly) Setup(added, player);
        ListenForTurns(added);
        InfoUIEventDispatcher.NotifyRelicsChanged();
        return added;
    }

    /// <summary>Adds a relic that was lent just now.</summary>
    public RuntimeRelic? RegisterTemporaryRelic(RelicSO relicSO)
    {
        if (TakeIn(relicSO, isTemporary: true) is not { } added) return null;
        GameDataManager.instance.Saves.Slot.SaveCollectionByRelicId(relicSO.ID);
        Setup(added, player);
        ListenForTurns(added);
        InfoUIEventDispatcher.NotifyRelicsChanged();
        Log.Info($"[임시 유물 등록] {relicSO.DisplayName}가 전투 동안 활성화됩니다.");
        return added;
    }

    /// <summary>Makes a lent relic ready for this battle.</summary>
    public RuntimeRelic? ActivateTemporaryRelic(RelicSO relicSO)
    {
        if (relics.Find(relic => relic.RelicSO == relicSO && relic.IsTemporary) is not { } lent) return null;
        Setup(lent, player);
        ListenForTurns(lent);
        return lent;
    }

    public void SetupForBattle() => SetupAll(RelicEffectUsageScope.BattleOnly, player);
    public void SetupForShop() => SetupAll(RelicEffectUsageScope.ShopOnly, null);

    /// <summary>Lets the icons of the relics rise that act at the start of the battle.</summary>
    public Steps ShowRelicStartEffects(Action onComplete)
    {
        yield return Wait.Seconds(0.5f);
        List<Picture> icons = [];
        foreach (var relic in relics)
            if (relic is { Effect: BaseStartBattleEffect { CanTrigger: true, EffectAnchorType: not eEffectAnchorType.None }, RelicSO.SpawnSprite: { } icon }) icons.Add(icon);
        if (icons.Count > 0 && relicIconDisplayer.Exists) Start(relicIconDisplayer.PlayRelicIconsInSequence(icons, player!.HeadPosition, onComplete));
        else onComplete();
    }

    public void ClearAllRelics()
    {
        foreach (var relic in relics) relic.Effect.Cleanup();
        relics.Clear();
        postTurnHandlers.Clear();
    }

    public void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        var isInBattle = player is { IsBattleContext: true };
        if (isInBattle && !player!.CanAct && trigger != RelicEffectTrigger.OnBattleEnd) return;
        foreach (var (definition, effect, _) in relics)
            if (definition.TriggerEvents.Contains(trigger) && (isInBattle || effect.UsageScope != RelicEffectUsageScope.BattleOnly)) effect.Trigger(trigger, target);
    }

    public void Trigger(RelicEffectTrigger trigger, Enemy enemy, EnemySO enemySO)
    {
        foreach (var (definition, effect, _) in relics)
            if (definition.TriggerEvents.Contains(trigger)) effect.Trigger(trigger, enemy, enemySO);
    }

    /// <summary>The relics that act at the start of the player's turn, the youngest first. One of them may decide the battle.</summary>
    public void RunPostTurnStartHandlers()
    {
        for (var i = postTurnHandlers.Count - 1; i >= 0 && player!.CanAct; i--)
            if (postTurnHandlers[i].OnPostTurnStart()) postTurnHandlers.RemoveAt(i);
    }

    /// <summary>A debuff that the player gives, after the relics that strengthen it.</summary>
    public int ModifyDebuffValue(eDebuffType debuffType, int baseValue)
    {
        foreach (var relic in relics)
        {
            if (relic.Effect is not EnhanceDebuffEffect { enhancementType: EnhanceDebuffEffect.EnhancementType.AddToValue } enhancer || enhancer.debuffToEnhance != debuffType)
                continue;
            baseValue += enhancer.additionalValue;
            enhancer.PlayRelicIconEffect();
        }
        return baseValue;
    }

    public int ModifyAttack(int damage, Entity? target)
    {
        foreach (var relic in relics)
            if (relic.Effect is IAttackModifier modifier) damage = modifier.ModifyAttack(damage, target);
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
    public int ApplySelfDamageModifier(int damage)
    {
        if (GetRelic<SelfDamageReduceEffect>() is not { } relic) return damage;
        var lost = Rounding.RoundAway((1 - relic.reduceRate) * damage);
        if (lost < damage) relic.PlayRelicIconEffect();
        return lost;
    }

    /// <summary>Whether a relic keeps this debuff away.</summary>
    public bool CheckAndTriggerImmunity(eDebuffType debuffType)
    {
        foreach (var relic in relics)
        {
            if (relic.Effect is not SpecificDebuffImmunityEffect immunity || immunity.debuffToBlock != debuffType) continue;
            immunity.PlayRelicIconEffect();
            return true;
        }
        return false;
    }

    /// <summary>The first relic that raises coins counts.</summary>
    public float GetGoldBonusRate()
    {
        var relic = relics.Select(static relic => relic.Effect).OfType<GoldBonusEffect>().FirstOrDefault();
        relic?.PlayRelicIconEffect();
        return relic?.bonusRate ?? 0;
    }

    public int GetGoldCostMultiplier() => GetRelic<GoldCostMultiplierEffect>()?.multiplier ?? 1;

    /// <summary>What a ward or a relic costs in a shop.</summary>
    public int GetShopPrice(float price) => Rounding.RoundEven((1 - (GetRelic<ShopDiscountEffect>()?.discountRate ?? 0)) * price * GetGoldCostMultiplier());

    public int GetBonusSpawnCount() => relics.Sum(static relic => (relic.Effect as IncreaseSpawnCountEffect)?.bonusAmount ?? 0);

    public int GetTotalExtraShots() =>
        relics.SelectMany(static relic => relic.Effect.Parts).OfType<ExtraShotRelicEffect>().Sum(static extra => extra.ExtraShotAmount);

    /// <summary>The first effect of this kind, also when it is a part of another one.</summary>
    public T? GetRelic<T>() where T : BaseRelicEffect
    {
        foreach (var relic in relics)
        {
            var parts = relic.Effect.Parts;
            for (var i = 0; i < parts.Count; i++)
                if (parts[i] is T found) return found;
        }
        return null;
    }

    public bool HasRelic<T>() where T : BaseRelicEffect => GetRelic<T>() is not null;

    /// <summary>Takes the relics of the run.</summary>
    protected override void OnCreate()
    {
        var game = GameDataManager.instance;
        foreach (var relic in game.Satchel.Relics)
            if (TakeIn(relic, isTemporary: false) is { } owned) ListenForTurns(owned);
        foreach (var saved in game.Saves.Runs.GetValueOrDefault(game.Saves.Selected)?.mysteryRelicList ?? [])
            if (game.Catalogue.FindLentRelic(saved.id) is { } lent) TakeIn(lent, isTemporary: true);
    }

    protected override void OnDestroy() => ClearAllRelics();

    private RuntimeRelic? TakeIn(RelicSO relic, bool isTemporary)
    {
        if (relics.Exists(known => known.RelicSO == relic)) return null;
        RuntimeRelic added = new(relic, relic.CreateEffectInstance(), isTemporary);
        if (isTemporary && added.Effect is IMysteryRelicCounter counter) (counter.RelicID, counter.IsMysteryRelic) = (relic.ID, true);
        relics.Add(added);
        return added;
    }

    private void Setup(RuntimeRelic relic, Player? owner) => relic.Effect.Setup(owner, relic.RelicSO.SpawnSprite, visualUtil);

    private void SetupAll(RelicEffectUsageScope scope, Player? owner)
    {
        foreach (var relic in relics)
            if (relic.Effect.UsageScope == scope || relic.Effect.UsageScope == RelicEffectUsageScope.Global) Setup(relic, owner);
    }

    private void ListenForTurns(RuntimeRelic relic)
    {
        if (relic.Effect is IPostTurnStartHandler handler && !postTurnHandlers.Contains(handler)) postTurnHandlers.Add(handler);
    }
}
