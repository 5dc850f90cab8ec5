namespace Game;

/// <summary>Punishes how the player's last turn went: a large shield, much damage, or a greedy shot. What does not hold is let pass.</summary>
public sealed class TigersCursedServantSpiritAbility : EnemyAbilityBase
{
    private const int AdherePlan = 0, PayWoundPlan = 1;

    /// <summary>The damage that it took since the player's turn began, also by its shield.</summary>
    private int wounds;

    /// <summary>From what shield on it takes it.</summary>
    public int AdhereCount { get; init; } = 15;

    /// <summary>From what damage on it gets ready to strike back.</summary>
    public int PayWoundCount { get; init; } = 15;
    public int PayWoundCounterValue { get; init; } = 3;

    /// <summary>From how many wards in a shot on it takes others from the field.</summary>
    public int TrapCount { get; init; } = 5;
    public int TrapConstraintsValue { get; init; } = 2;
    public int TrapRemoveValue { get; init; } = 2;

    public override DescInfo GetDescInfo(int step) => _selfEnemy.PlanIndex switch
    {
        AdherePlan => Describe(eAbilityType.Adhere, "Adhere", AdhereCount),
        PayWoundPlan => Describe(eAbilityType.PayWound, "PayWound", PayWoundCount, PayWoundCounterValue),
        _ => Describe(eAbilityType.Trap, "Trap", TrapCount, TrapConstraintsValue, TrapRemoveValue),
    };

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += Punish;
        _selfEnemy.OnDamagedValueHandler += damage => wounds += damage;
        Player.OnPreTurnStart += () => wounds = 0;
    }

    private void Punish()
    {
        switch (_selfEnemy.PlanIndex)
        {
            case AdherePlan when Player.ShieldPoint >= AdhereCount:
                Show(1, DeedSigns.Adhere);
                Player.BreakShield();
                break;
            case PayWoundPlan when wounds >= PayWoundCount:
                Show(2, DeedSigns.PayWound);
                _selfEnemy.StatusMgr.AddBuff(eBuffType.Counter, PayWoundCounterValue);
                break;
            case > PayWoundPlan when Player.ScrollCollector!.TotalCollectCount >= TrapCount:
                Show(3, DeedSigns.Trap);
                Player.StatusMgr.AddBuff(eDebuffType.Constraints, TrapConstraintsValue);
                Player.Act(TakeWards());
                break;
        }
    }

    private void Show(int look, Template sign)
    {
        ShowSkill(look, 0.5f);
        AudioController.PlaySound(new("voice-2"));
        Player.EnqueueStatusGiveEffect(sign, sound: null, 2, 0.8f); // what it gives besides is shown after that
    }

    private Steps TakeWards()
    {
        var acting = _battleSystem.ScrollSpawner.RemoveSpawnedScrolls(TrapRemoveValue);
        yield return Wait.Seconds(0.5f);
        yield return Player.Start(Player.DeckEffectManager!.ProcessRemovedScrolls(Player, acting));
    }
}
