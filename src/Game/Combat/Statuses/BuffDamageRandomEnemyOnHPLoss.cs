namespace Game;

/// <summary>Fires at random enemies when the player loses HP in its own turn.</summary>
public sealed class BuffDamageRandomEnemyOnHPLoss : StatusBase
{
    public int DamageAmount { get; private set; }

    /// <summary>Attacks of any such status are on their way.</summary>
    public static bool IsProcessingQueue => Shared.IsProcessingQueue;

    private static AttackQueue Shared => Session.Current.State<AttackQueue>();

    protected override object[] Numbers => [GetDisplayValue(), DamageAmount];

    /// <param name="extraData">The number of turns.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        ApplyData(value, extraData);
        ResetQueue();
        owner.OnHpDamagedHandler += OnHpDecreased;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        ApplyData(value, extraData);
    }

    public override void OnRemove()
    {
        Owner.OnHpDamagedHandler -= OnHpDecreased;
        ResetQueue();
    }

    private void ApplyData(int value, object? extraData)
    {
        DamageAmount = value;
        if (extraData is int turns) remainingTurns = BaseValue = turns;
    }

    private void OnHpDecreased(int lost)
    {
        if (lost <= 0 || Owner is not Player { IsOwnTurn: true, IsRunning: true } player) return;
        Shared.PendingAttacks.Add(DamageAmount);
        if (!IsProcessingQueue) player.Start(ProcessAttackQueue(player, player.BattleSystem!));
    }

    /// <summary>Waits until the ward that cost the HP has run and its shots have landed, then fires for all losses together.</summary>
    private Steps ProcessAttackQueue(Player player, BattleSystem battle)
    {
        Shared.IsProcessingQueue = true;
        battle.RegisterAutoAttack();
        try
        {
            while (!player.IsStopped && (GameDataManager.instance.CurrentlyExecutingDeck is not null || Scenes.FindFirst<DeckProjectile>() is not null))
                yield return Wait.Frame;
            yield return Wait.Seconds(0.4f);
            var attacks = Shared.PendingAttacks.GroupBy(static damage => damage).ToArray();
            Shared.PendingAttacks.Clear();
            foreach (var attack in attacks) PerformRandomProjectileAttack(player, battle, attack.Key, attack.Count());
            yield return Wait.Seconds(0.5f);
        }
        finally
        {
            Shared.IsProcessingQueue = false;
            battle.UnregisterAutoAttack();
        }
    }

    private void PerformRandomProjectileAttack(Player player, BattleSystem battle, int damage, int targetCount)
    {
        var targets = battle.MainEnemies.FindAll(static enemy => !enemy.IsDead);
        if (targets.Count == 0) return;
        player.ReleaseAnim();
        var attack = new RandomAttackEffect { value = damage, Damage = damage, targetCount = targetCount };
        player.DeckShoot(attack, Rng.Pick(targets), new NoPassThrough());
        PlayEffect();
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
    }
}
