namespace Game;

// The player's turn: shots, and the use of what they collect.
public sealed partial class BattleSystem
{
    /// <summary>How much lay on the field when the current shot began.</summary>
    private int spawnedCount;

    /// <summary>The player ends its turn without a further shot.</summary>
    public void OnClickTurnoverButton()
    {
        if (TurnState != eTurnState.PlayerTurn || !Player.CanAim) return;
        playerRoutine?.StopWithAwaited();
        playerRoutine = Start(Cor_Turnover());
    }

    private Steps PlayerTurn()
    {
        yield return Wait.Seconds(0.5f);
        if (isPlayerFirst) yield return Start(SetNewTurn());
        ForgetDestroyedObstacles();
        yield return Wait.Seconds(0.2f);
        if (Player.StatusMgr.HasDebuffType(eDebuffType.Fainting))
        {
            CheckEntityStatus();
            AllowTurnover(false);
            TickStatusesAfterPlayer();
            Player.RelicMgr.Trigger(RelicEffectTrigger.PlayerTurnEnd, Player);
            BeforeEnemyTurn();
            yield break;
        }

        Player.StartTurn();
        comboSystem?.SetCurrentEntity(Player);
        var shots = Player.CharacterSO.DefaultStats.ShootCount;
        var extraShots = Player.RelicMgr.GetTotalExtraShots();
        for (var shot = 0; shot < shots + extraShots; shot++)
        {
            if (shot >= shots)
            {
                var isAnnounced = false;
                uiTurnPanel!.OpenExtraShotPanel(() => isAnnounced = true);
                yield return Wait.Until(() => isAnnounced);
            }
            yield return Start(ExecuteSingleShotPhase());
        }

        Player.TurnOver();
        OnMyTurnEnded?.Invoke();
        yield return Player.ActionsOver;
        TickStatusesAfterPlayer();
        Player.RelicMgr.Trigger(RelicEffectTrigger.PlayerTurnEnd, Player);
        AllowTurnover(false);
        yield return Start(HandleSummonedEntitiesTurn());
        BeforeEnemyTurn();
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>One shot, from the aim to the use of the last ward that it collected.</summary>
    private Steps ExecuteSingleShotPhase()
    {
        yield return Wait.Until(() => !HasPendingAutoAttacks);
        if (IsDecided) yield break;
        FitToWindow();
        spawnedCount = ScrollSpawner.SpawnedList.Count;
        OnShotStarted?.Invoke();
        var isDisarrayed = Player.StatusMgr.HasDebuffType(eDebuffType.Disarray);
        Player.PrepareForShot(isDisarrayed);
        if (isDisarrayed)
        {
            touchBlockPanel?.Active = true;
            yield return Wait.Seconds(0.2f);
            if (IsDecided) yield break;
            Player.StartAutoAiming();
        }
        AllowTurnover(true);
        yield return Wait.Until(() => !Player.CanAim);
        AllowTurnover(false);
        touchBlockPanel?.Active = false;
        if (IsDecided) yield break; // before anything was shot

        yield return Wait.Until(() => Player.IsShootingActionFinished);
        Player.StatusMgr.ExcuteDisarray();
        ClearCombo();
        CheckEntityStatus();
        Player.RelicMgr.Trigger(RelicEffectTrigger.AfterScrollCollectPhase, Player);

        var tray = Player.ScrollCollector!;
        yield return Wait.Until(() => tray.IsFinishedDeckMove);
        tray.SortCollectedScrolls();
        yield return Wait.Seconds(0.5f);
        Player.ConsumeShotRelatedBuffs();
        ScrollSpawner.NotifyDeckStateChanged();
        if (ScrollSpawner.SpawnedList.Count == 0) RewardCleanSweep(tray);
        yield return Player.ActionsOver;
        while (comboSystem is { IsComboOnItsWay: true }) yield return Wait.Frame;
        OnDeckCollectEnd?.Invoke();
        Player.UseDeck();
        yield return Wait.Until(() => IsDecided || !tray.HasUsableScrolls && Player.enemyActionTime == 0);
        Player.PlayerStateManager?.ResetStateForShot(isDisarrayed: false);
        yield return Wait.Seconds(1);
    }

    private Steps Cor_Turnover()
    {
        AllowTurnover(false);
        touchBlockPanel?.Active = false;
        Player.EndOfShoot();
        Player.TurnOver();
        Player.RelicMgr.Trigger(RelicEffectTrigger.PlayerTurnEnd, Player);
        OnMyTurnEnded?.Invoke();
        yield return Player.ActionsOver;
        TickStatusesAfterPlayer();
        yield return Start(HandleSummonedEntitiesTurn());
        BeforeEnemyTurn();
    }

    private void TickStatusesAfterPlayer()
    {
        Player.StatusMgr.OnMyTurnEnd();
        foreach (var enemy in AliveEnemies) enemy.StatusMgr.OnOpponentTurnEnd();
    }

    private void RewardCleanSweep(ScrollCollector tray)
    {
        var game = GameDataManager.instance;
        if (tray.TotalCollectCount > 0) game.stageProgressData.expQuestData.clearDeckCount++;
        AchievementManager.Unlock(eAchievement.Battle_Talisman_9);
        if (bonusGoldSystem is null) return;
        game.KeyManager.VibrationController(0.5f, 0.5f, 0.1f);
        game.AddGold(bonusGoldSystem.GetBonusGold(spawnedCount));
    }

    private void AllowTurnover(bool isAllowed) => turnoverBtn?.IsInteractable = isAllowed;
}
