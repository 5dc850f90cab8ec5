namespace Game;

/// <summary>Fires at random enemies when the player loses HP in its own turn. What these shots cost the player is no reason to fire again.</summary>
public sealed class BuffDamageRandomEnemyOnHPLoss : StatusBase
{
    public int DamageAmount { get; private set; }

    /// <summary>Attacks of any such status are on their way.</summary>
    public static bool IsProcessingQueue => Shared.IsProcessingQueue;

    private static AttackQueue Shared => Session.Current.State<AttackQueue>();

    protected override object[] Numbers => [GetDisplayValue(), DamageAmount];

    public override bool Accepts(object? extraData) => extraData is int;

    /// <param name="extraData">The number of turns.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        ApplyData(value, extraData);
        ResetQueue();
        owner.OnHpLossToAnswer += OnHpDecreased;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        ApplyData(value, extraData);
    }

    public override void OnRemove()
    {
        Owner.OnHpLossToAnswer -= OnHpDecreased;
        ResetQueue();
    }

    private void ApplyData(int value, object? extraData)
    {
        DamageAmount = value;
        if (extraData is int turns) remainingTurns = BaseValue = turns;
    }

    private void OnHpDecreased(int lost)
    {
        if (lost <= 0 || Shared.IsFiring || Owner is not Player { IsOwnTurn: true, IsRunning: true } player) return;
        Shared.PendingAttacks.Add(DamageAmount);
        if (!IsProcessingQueue) player.Act(ProcessAttackQueue(player, player.BattleSystem!));
    }

    /// <summary>Waits until the ward that cost the HP has run and its shots have landed, then fires for all losses together.</summary>
    private Steps ProcessAttackQueue(Player player, BattleSystem battle)
    {
        Shared.IsProcessingQueue = true;
        battle.RegisterAutoAttack();
        try
        {
            while (GameDataManager.instance.Satchel.WardInUse is not null || Scenes.FindFirst<DeckProjectile>().Exists) yield return Wait.Frame;
            yield return Wait.Seconds(0.4f);
            Shared.IsFiring = true;
            var shots = Shared.PendingAttacks.CountBy(static damage => damage).ToList().ConvertAll(shot => Fire(player, battle, damage: shot.Key, targetCount: shot.Value));
            Shared.PendingAttacks.Clear();
            yield return Wait.Seconds(0.5f);
            while (shots.Exists(static shot => shot is { IsExcutedAction: false })) yield return Wait.Frame;
        }
        finally
        {
            Shared.IsProcessingQueue = Shared.IsFiring = false;
            battle.UnregisterAutoAttack();
        }
    }

    private RandomAttackEffect? Fire(Player player, BattleSystem battle, int damage, int targetCount)
    {
        var targets = battle.MainEnemies.FindAll(static enemy => !enemy.IsDead);
        if (targets.Count == 0) return null;
        player.ReleaseAnim();
        var attack = new RandomAttackEffect { value = damage, Damage = damage, targetCount = targetCount };
        attack.HitPattern.OnCompleteHit = () => attack.EndShot(hasHit: false); // nothing more comes after these hits
        player.ShootOfItself(attack, Rng.Pick(targets));
        PlayEffect();
        return attack;
    }

    private static void ResetQueue()
    {
        Shared.PendingAttacks.Clear();
        Shared.IsProcessingQueue = false;
    }

    /// <summary>All such statuses of a battle share one.</summary>
    private sealed class AttackQueue
    {
        public List<int> PendingAttacks { get; } = [];
        public bool IsProcessingQueue { get; set; }

        /// <summary>Shots are in the air.</summary>
        public bool IsFiring { get; set; }
    }
}
