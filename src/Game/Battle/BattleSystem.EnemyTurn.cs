namespace Game;

// The turns of the summons and the enemies. Everybody may die, join or leave meanwhile, so copies of the lists are walked.
public sealed partial class BattleSystem
{
    /// <summary>Enough for every encounter that can keep its limit.</summary>
    private const int MostPlannings = 100;

    /// <summary>Lets every living enemy plan its coming turn.</summary>
    public void SetEnemyPattern()
    {
        if (isEnemyChangedPos) SortEnemiesByPlace();
        var planned = AliveEnemies;
        foreach (var enemy in planned)
        {
            enemy.HidePatternGroup(true);
            if (!isFirstTurn) enemy.StatusMgr.OnTurnEnd();
            enemy.EnemyPatternSetup(Player);
        }
        if (StageEnemyData.IsAttackLimit) LimitAttackers(planned);
        ComputeEnemyState(); // once everybody knows what comes before
        foreach (var enemy in AliveEnemies) enemy.HidePatternGroup(false);
    }

    /// <summary>No more than two may attack in one turn.</summary>
    private void LimitAttackers(List<Enemy> planned)
    {
        for (var i = 0; planned.Count(static enemy => enemy.attackCount > 0) > 2; i++)
        {
            if (i == MostPlannings)
            {
                Log.Warning($"[BattleSystem] The enemies of {StageEnemyData.CodeName} can only attack, so more than two do.");
                return;
            }
            foreach (var enemy in planned)
            {
                if (enemy.AbilityBase.Exists) continue; // some count their turns by what they plan
                enemy.PatternDelete();
                enemy.EnemyPatternSetup(Player);
            }
        }
    }

    private Steps HandleSummonedEntitiesTurn()
    {
        if (Player.DeckEffectManager is not { ActiveSummons: { Count: > 0 } summons } effects) yield break;
        foreach (var summon in summons.ToArray())
        {
            summon.Alive()?.SummonTurn();
            yield return Wait.Seconds(0.2f);
        }
        yield return Wait.Seconds(0.3f);
        yield return Player.ActionsOver;
        foreach (var enemy in AliveEnemies) yield return enemy.ActionsOver;
        effects.EndAttack();
        yield return Wait.Seconds(1);
    }

    private Steps EnemyTurn()
    {
        AliveEnemies.FirstOrDefault()?.TakeStance();
        yield return Wait.Seconds(0.2f);
        if (!isPlayerFirst) yield return Play(SetNewTurn());
        ForgetDestroyedObstacles();
        OnEnemyStartHandler?.Invoke();

        var enemies = Enemies.ToArray();
        foreach (var enemy in enemies)
        {
            enemy.StartTurn();
            yield return enemy.ActionsOver;
        }
        GetNextReady(0, 0.5f);
        yield return Wait.Seconds(Array.Exists(enemies, HasPlan) ? 0.5f : 1); // what poison has done is read before the next banner
        for (var i = 0; i < enemies.Length; i++)
        {
            var enemy = enemies[i];
            if (!enemy.IsDead)
            {
                if (IsDecided) yield break;
                var isPlaying = HasPlan(enemy);
                if (enemy.ScrollCollector.Exists) comboSystem?.SetCurrentEntity(enemy);
                Start(enemy.EnemyPatternPlay(Player));
                yield return Wait.While(() => !enemy.isPatternEnd && !IsDecided);
                yield return enemy.ActionsOver;
                if (isPlaying)
                {
                    GetNextReady(i + 1, 1);
                    yield return Wait.Seconds(1);
                }
            }
            enemy.StatusMgr.OnMyTurnEnd();
        }
        Player.StatusMgr.OnOpponentTurnEnd();
        IsTurnEndAhead = true;
        CheckEntityStatus();
        BeforePlayerTurn();

        // Who has just joined, or can do nothing, has its turn too, but keeps nobody waiting.
        static bool HasPlan(Enemy enemy) => enemy is { IsDead: false, SetPatternList.Count: > 0 };

        void GetNextReady(int first, float pause)
        {
            if (Array.Find(enemies[first..], HasPlan) is { } next) next.GetReady(pause);
            else Player.TakeStance(0.3f);
        }
    }
}
