namespace Game;

/// <summary>The buffs and debuffs of one combatant. This file: how they come, count down and go.</summary>
public sealed partial class EntityStatusManager : Component
{
    /// <summary>Every kind of buff given since the bearer's last turn start.</summary>
    private readonly HashSet<eBuffType> gainedBuffsThisTurn = [];

    /// <summary>What has come since the bearer could do nothing more in its turn. Nothing takes turns of it before the opponents have had theirs.</summary>
    private readonly List<StatusBase> latecomers = [];
    private bool isTurnOver;

    /// <summary>Lists for walks in which statuses may come and go.</summary>
    private readonly Stack<List<StatusBase>> spareLists = [];

    /// <summary>The parents of the icons: of lasting statuses, and of those that count turns.</summary>
    public SceneObject? statusParent { get; init; }
    public SceneObject? turnStatusParent { get; init; }

    /// <summary>The templates of all statuses that this combatant can bear: those of its side.</summary>
    public IReadOnlyList<StatusBase> statusDataList { get; private set; } = [];

    public Entity ownerEntity { get; private set; } = null!;
    public BattleSystem? battleSystem { get; set; }

    /// <summary>The live statuses in order of application.</summary>
    public List<StatusBase> ActiveStatus { get; } = [];

    public StatusBase? GetBuffBaseForType(eBuffType type) => Find(statusDataList, type);
    public StatusBase? GetDebuffBaseForType(eDebuffType type) => Find(statusDataList, type);

    public bool HasAnyStatus => ActiveStatus.Count > 0;
    public bool HasBuffType(eBuffType type) => Find(type) is not null;
    public bool HasDebuffType(eDebuffType type) => Find(type) is not null;

    /// <summary>The value of the first such live status, or 0.</summary>
    public int GetBuffValue(eBuffType type) => Find(type)?.BaseValue ?? 0;
    public int GetDebuffValue(eDebuffType type) => Find(type)?.BaseValue ?? 0;
    public StatusBase? GetActiveDebuffInstance(eDebuffType type) => Find(type);

    /// <summary>Whether such a buff was given since the bearer's last turn start.</summary>
    public bool WasBuffGainedThisTurn(eBuffType type) => gainedBuffsThisTurn.Contains(type);

    /// <summary>
    /// Applies a status, or merges it into the live one. None when it was refused, when there is no template, when its bearer can act no more, or when
    /// nothing is left to give: foes use only a share of the player's wards.
    /// </summary>
    public StatusBase? AddBuff(StatusBase? newStatus, int baseValue, object? extraData = null)
    {
        if (newStatus is null || baseValue <= 0 || !ownerEntity.CanAct) return null;
        if (!newStatus.Accepts(extraData)) Log.Error("[Status] " + newStatus.Refusal(extraData));
        if (newStatus.StatusType == eStatusType.Buff) gainedBuffsThisTurn.Add(newStatus.BuffType);
        else if (IsRefused(newStatus)) return null;

        var status = newStatus.CanStackMultipleIcons || newStatus.StackValueOnly ? FindLike(newStatus) : null;
        if (status is not null)
        {
            status.OnApply(baseValue, extraData);
            RefreshIcon(status);
        }
        else
        {
            status = newStatus.Copy();
            status.OnInitApply(baseValue, ownerEntity, extraData);
            ActiveStatus.Add(status);
            if (isTurnOver) latecomers.Add(status);
            if (!status.HideIcon) PlayerBuffIconManager.instance.ShowBuffIcon(status, newStatus.StatusSO.HaveTurn ? turnStatusParent : statusParent);
        }
        StatusesChanged();
        AchievementManager.CheckBuffStackAchievement(status, ownerEntity);
        return status;
    }

    /// <summary>Applies the status of this type with its template.</summary>
    public StatusBase? AddBuff(eBuffType type, int baseValue, object? extraData = null) => AddBuff(GetBuffBaseForType(type), baseValue, extraData);
    public StatusBase? AddBuff(eDebuffType type, int baseValue, object? extraData = null) => AddBuff(GetDebuffBaseForType(type), baseValue, extraData);

    public void RemoveBuff(eBuffType type) => Remove(Find(type));
    public void RemoveSpecificDebuff(eDebuffType type) => Remove(Find(type));

    /// <summary>Removes the oldest debuffs, as many as <paramref name="count"/>.</summary>
    public void RemoveOneDebuff(int count)
    {
        for (; count > 0 && ActiveStatus.Find(static status => status.StatusType == eStatusType.DeBuff) is { } status; count--) Retire(status);
        StatusesChanged();
    }

    /// <summary>Takes a single turn or charge from a status, if it is still live.</summary>
    public void TakeBack(StatusBase? status)
    {
        if (status is null || !ActiveStatus.Contains(status)) return;
        TurnDown(status);
        StatusesChanged();
    }

    public void RemoveAllBuff()
    {
        var statuses = Snapshot();
        foreach (var status in statuses)
            if (status.StatusType == eStatusType.Buff) RemoveBuff(status.BuffType);
        GiveBack(statuses);
    }

    /// <summary>Lets the statuses of this timing act and count down: debuffs first, and those of one type together.</summary>
    public void ProcessBuffTicks(eBuffTickTiming timing)
    {
        var due = Snapshot(timing);
        if (timing is eBuffTickTiming.OnMyTurnEnd or eBuffTickTiming.OnTurnEnd) due.RemoveAll(latecomers.Contains);
        for (var i = 0; i < due.Count; i++)
        {
            var first = due[i];
            Tick(first);
            for (var j = i + 1; j < due.Count; j++)
            {
                if (!AreAlike(first, due[j])) continue;
                if (first.StatusSO.StackingBehavior != eBuffStackingBehavior.NewInstanceFIFO) Tick(due[j]);
                due.RemoveAt(j--);
            }
        }
        GiveBack(due);
        StatusesChanged();
    }

    public void OnTurnStart() => ProcessBuffTicks(eBuffTickTiming.OnTurnStart);
    public void OnTurnEnd() => ProcessBuffTicks(eBuffTickTiming.OnTurnEnd);

    public void OnMyTurnStart()
    {
        gainedBuffsThisTurn.Clear();
        ProcessBuffTicks(eBuffTickTiming.OnMyTurnStart);
    }

    /// <summary>The bearer can do nothing more in its turn, which ends as soon as everything has happened that belongs to its end.</summary>
    public void OnMyTurnOver() => isTurnOver = true;

    public void OnMyTurnEnd()
    {
        ProcessBuffTicks(eBuffTickTiming.OnMyTurnEnd);
        isTurnOver = false;
    }

    public void OnOpponentTurnEnd()
    {
        ProcessBuffTicks(eBuffTickTiming.OnOpponentTurnEnd);
        latecomers.Clear();
    }

    public void OnTakeDamage() => ProcessBuffTicks(eBuffTickTiming.OnTakeDamage);
    public void OnCauseDamage() => ProcessBuffTicks(eBuffTickTiming.OnCauseDamage);
    public void OnBeforeShieldDisappear() => ProcessBuffTicks(eBuffTickTiming.OnBeforeShieldDisappear);

    /// <summary>The first such live status has acted: its effect plays, and a turn or charge of it is used up.</summary>
    public void OnEffectActive(eBuffType type) => UseUp(Find(type));
    public void OnEffectActive(eDebuffType type) => UseUp(Find(type));

    /// <summary>Poison and Bleeding, at the bearer's turn start.</summary>
    public void ExcuteDebuff()
    {
        const int Bleeding = 2;
        if (HasDebuffType(eDebuffType.Poison))
        {
            ownerEntity.DebuffTakeDamage(GetDebuffValue(eDebuffType.Poison));
            OnEffectActive(eDebuffType.Poison);
        }
        if (ownerEntity.IsDead || !HasDebuffType(eDebuffType.Bleeding)) return;
        ownerEntity.DebuffTakeDamage(Bleeding);
        OnEffectActive(eDebuffType.Bleeding);
        if (ownerEntity is { IsPlayer: true, IsDead: true }) AchievementManager.Unlock(eAchievement.EnemyAbilities_Fish_1);
    }

    /// <summary>Uses up one shot of Disarray.</summary>
    public void ExcuteDisarray() => OnEffectActive(eDebuffType.Disarray);

    protected override void OnCreate()
    {
        ownerEntity = Object.Get<Entity>()!;
        statusDataList = GameDataManager.instance.Catalogue.StatusesOf(ownerEntity.controlType);
    }

    protected override void OnDestroy()
    {
        foreach (var status in ActiveStatus) status.OnRemove();
    }

    private bool IsRefused(StatusBase debuff)
    {
        if (ownerEntity is not Player player || !player.RelicMgr.CheckAndTriggerImmunity(debuff.DebuffType))
        {
            if (!HasBuffType(eBuffType.DebuffImmunity)) return false;
            OnEffectActive(eBuffType.DebuffImmunity);
        }
        ownerEntity.ThrowBack(debuff.StatusSO.GiveEffectObj);
        return true;
    }

    private void Tick(StatusBase status)
    {
        if (!ActiveStatus.Contains(status)) return;
        if (ownerEntity.CanAct) status.StatusEffect();
        TurnDown(status);
    }

    private void UseUp(StatusBase? status)
    {
        if (status is null) return;
        status.PlayEffect();
        TurnDown(status);
        battleSystem?.ComputeEnemyState(); // a charge that has gone refuses nothing any more
    }

    private void TurnDown(StatusBase status)
    {
        if (status.TurnDown()) Retire(status);
        else RefreshIcon(status);
    }

    private void Remove(StatusBase? status)
    {
        if (status is null) return;
        Retire(status);
        StatusesChanged();
    }

    private void Retire(StatusBase status)
    {
        if (!ActiveStatus.Remove(status)) return;
        if (!status.HideIcon) PlayerBuffIconManager.instance.HideBuffIcon(status);
        if (!ownerEntity.IsDead) status.EndEffect();
        status.OnRemove();
    }

    private static void RefreshIcon(StatusBase status)
    {
        if (!status.HideIcon) PlayerBuffIconManager.instance.UpdateBuffIcon(status);
    }

    private void StatusesChanged()
    {
        battleSystem?.ComputeEnemyState();
        ownerEntity.StatusChanged();
    }

    private StatusBase? Find(eBuffType type) => Find(ActiveStatus, type);
    private StatusBase? Find(eDebuffType type) => Find(ActiveStatus, type);
    private StatusBase? FindLike(StatusBase template) => template.StatusType == eStatusType.Buff ? Find(template.BuffType) : Find(template.DebuffType);

    private static StatusBase? Find(IReadOnlyList<StatusBase> statuses, eBuffType type)
    {
        for (var i = 0; i < statuses.Count; i++)
            if (Is(statuses[i], type)) return statuses[i];
        return null;
    }

    private static StatusBase? Find(IReadOnlyList<StatusBase> statuses, eDebuffType type)
    {
        for (var i = 0; i < statuses.Count; i++)
            if (Is(statuses[i], type)) return statuses[i];
        return null;
    }

    private static bool Is(StatusBase status, eBuffType type) => status.StatusType == eStatusType.Buff && status.BuffType == type;
    private static bool Is(StatusBase status, eDebuffType type) => status.StatusType == eStatusType.DeBuff && status.DebuffType == type;
    private static bool AreAlike(StatusBase one, StatusBase other) => one.StatusType == eStatusType.Buff ? Is(other, one.BuffType) : Is(other, one.DebuffType);

    /// <summary>A copy of the live list that stays as it is while statuses come and go. Give it back.</summary>
    private List<StatusBase> Snapshot()
    {
        var copy = spareLists.TryPop(out var spare) ? spare : [];
        copy.AddRange(ActiveStatus);
        return copy;
    }

    /// <summary>The same with the statuses of one timing, debuffs first.</summary>
    private List<StatusBase> Snapshot(eBuffTickTiming timing)
    {
        var copy = spareLists.TryPop(out var spare) ? spare : [];
        foreach (var status in ActiveStatus)
            if (status.TickTiming == timing && status.StatusType == eStatusType.DeBuff) copy.Add(status);
        foreach (var status in ActiveStatus)
            if (status.TickTiming == timing && status.StatusType == eStatusType.Buff) copy.Add(status);
        return copy;
    }

    private void GiveBack(List<StatusBase> copy)
    {
        copy.Clear();
        spareLists.Push(copy);
    }
}
