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

    /// <summary>Runs the effects of wards that act when they are removed from the field.</summary>
    public Steps ProcessRemovedScrolls(Player user, List<DeckData> removedScrolls, bool isBattle)
    {
        foreach (var (_, scroll, effect) in EffectsOf(removedScrolls))
        {
            user.ResetStopAction();
            yield return user.Start(effect.Execute(new(user, scroll)));
            user.EffectExecuted();
            if (isBattle) yield return user.Decision;
            if (user.IsStopped) yield break;
        }
    }

    public Steps ProcessRemovedScrolls(Enemy enemy, List<DeckData> removedScrolls, bool isBattle)
    {
        var game = GameDataManager.instance;
        foreach (var (deck, scroll, effect) in EffectsOf(removedScrolls))
        {
            enemy.ResetStopAction();
            game.CurrentlyExecutingDeck = deck;
            try
            {
                enemy.EntityAnimator?.SetTrigger(enemy.attackAnimTrigger);
                yield return Start(effect.Execute(new(enemy, scroll)));
                yield return Wait.Seconds(0.5f);
                if (BattleSystem is { Player: var player }) yield return player.ActionsOver;
                enemy.EffectExecuted();
            }
            finally
            {
                game.CurrentlyExecutingDeck = null;
            }
            if (isBattle) yield return enemy.Decision;
            if (enemy.IsStopped) yield break;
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

    private static IEnumerable<(DeckData Deck, ScrollSO Scroll, BaseDeckEffect Effect)> EffectsOf(List<DeckData> removed) =>
        from deck in removed.ToArray()
        where deck.SO is ScrollSO
        from effect in ((ScrollSO)deck.SO).GetEffectsByLevel(deck.UpgradeLevel)
        select (deck, (ScrollSO)deck.SO, effect);

    private Steps LandDelayedAttacks(Template? particle)
    {
        while (delayedAttackQueue.TryDequeue(out var attack))
        {
            if (attack.Owner is Player player) RandomEnemyDamage.DealDamageToAllEnemies(player, attack.damage, particle);
            yield return Wait.Seconds(0.2f);
        }
    }
}
