namespace Game;

/// <summary>
/// What ward effects leave behind in a battle. This file: counts of uses, delayed attacks, and wards that act when they are removed.
/// </summary>
public sealed partial class DeckEffectManager : Component
{
    private readonly Dictionary<DeckData, int> scrollUseCounts = [];
    private readonly Queue<BuffDelayAttack> delayedAttackQueue = [];
    private Routine? delayedAttacks;

    public BattleSystem? BattleSystem => BattleSystem.instance.Alive();
    public ScrollSpawner? ScrollSpawner => ScrollSpawner.instance.Alive();

    /// <summary>The player's turn begins.</summary>
    public void OnTurnStart()
    {
        splitcountOnTurn = 0;
        EndAttack();
    }

    /// <summary>How often a card was used in this battle.</summary>
    public int GetScrollUseCount(DeckData? deckData) => deckData is null ? 0 : scrollUseCounts.GetValueOrDefault(deckData);

    public void IncrementScrollUseCount(DeckData? deckData)
    {
        if (deckData is not null) scrollUseCounts[deckData] = GetScrollUseCount(deckData) + 1;
    }

    /// <summary>Lets the attack of a status that ended land in its turn.</summary>
    public void ExecuteDelayedAttack(BuffDelayAttack buff, Template? particle)
    {
        delayedAttackQueue.Enqueue(buff);
        if (delayedAttacks is not { IsRunning: true }) delayedAttacks = Start(LandDelayedAttacks(particle));
    }

    /// <summary>Lets wards act that were removed from the field.</summary>
    public Steps ProcessRemovedScrolls(Entity user, List<DeckData> removedScrolls)
    {
        foreach (var card in removedScrolls)
        {
            yield return user.Start(user.UseWard((ScrollSO)card.SO, card.UpgradeLevel, card));
            if (user.IsStopped) yield break;
        }
    }

    protected override void OnStart()
    {
        if (BattleSystem is not { } battle) return;
        battle.OnStageOverHandler += isOver =>
        {
            if (isOver) scrollUseCounts.Clear();
        };
        battle.Player.OnAiming += HandleOnAiming;
    }

    private Steps LandDelayedAttacks(Template? particle)
    {
        while (delayedAttackQueue.TryDequeue(out var attack))
        {
            if (!attack.Owner.CanAct) continue;
            attack.PlayEffect();
            foreach (var enemy in BattleSystem?.AliveEnemies ?? [])
                LightStroke.Show(LightStroke.Gold, enemy.Middle + new Vector2(0, 5), enemy.Middle);
            if (attack.Owner is Player player) RandomEnemyDamage.DealDamageToAllEnemies(player, attack.damage, particle);
            yield return Wait.Seconds(0.2f);
        }
    }
}
