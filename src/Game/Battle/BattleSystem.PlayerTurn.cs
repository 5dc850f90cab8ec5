namespace Game;

// The player's turn: shots, and the use of what they collect.
public sealed partial class BattleSystem
{
    /// <summary>How much faster each further ward of a row is used, and the last ones of a long row.</summary>
    private const float HasteOfEach = 1f / 3, MostHaste = 2;

    /// <summary>How much lay on the field when the current shot began.</summary>
    private int spawnedCount;

    /// <summary>A shot is in the air, or what it took is on its way to the tray.</summary>
    private bool isCollecting;

    /// <summary>The player has shot in the current turn.</summary>
    private bool hasShot;

    /// <summary>The player is about to choose a way between the wards: nothing shall cover them.</summary>
    public bool IsAimAhead => TurnState == eTurnState.PlayerTurn && !hasShot;

    /// <summary>The player ends its turn without a further shot.</summary>
    public void OnClickTurnoverButton()
    {
        if (TurnState != eTurnState.PlayerTurn || !Player.CanAim) return;
        playerRoutine?.StopWithAwaited();
        playerRoutine = Play(Cor_Turnover());
    }

    private Steps PlayerTurn()
    {
        yield return Wait.Seconds(0.5f);
        if (isPlayerFirst) yield return Play(SetNewTurn());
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
            yield return Start(ExecuteSingleShotPhase().While(() => !Player.IsDead));
        }

        Player.TurnOver();
        IsPlayerDone = true;
        OnMyTurnEnded?.Invoke();
        yield return Player.ActionsOver;
        TickStatusesAfterPlayer();
        Player.RelicMgr.Trigger(RelicEffectTrigger.PlayerTurnEnd, Player);
        AllowTurnover(false);
        yield return Play(HandleSummonedEntitiesTurn());
        BeforeEnemyTurn();
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>
    /// One shot, from the aim to the use of the last ward that it collected. A shot that wins the battle still collects, and is paid for
    /// a clean sweep.
    /// </summary>
    private Steps ExecuteSingleShotPhase()
    {
        yield return Play(Aim());
        if (IsDecided) yield break; // before anything was shot

        hasShot = true;
        var tray = Player.ScrollCollector!;
        isCollecting = true;
        try
        {
            yield return Wait.Until(IsShotOver);
            Player.StatusMgr.ExcuteDisarray();
            ClearCombo();
            CheckEntityStatus();
            Player.RelicMgr.Trigger(RelicEffectTrigger.AfterScrollCollectPhase, Player);

            yield return Wait.Until(() => tray.IsFinishedDeckMove);
            tray.SortCollectedScrolls();
            tray.Ripple();
            yield return Wait.Seconds(0.5f);
            Player.ConsumeShotRelatedBuffs();
            ScrollSpawner.NotifyDeckStateChanged();
            if (ScrollSpawner.SpawnedList.Count == 0) RewardCleanSweep(tray);
        }
        finally
        {
            isCollecting = false;
        }
        yield return Play(UseWards(tray));
    }

    private Steps Aim()
    {
        yield return Wait.Until(() => !HasPendingAutoAttacks);
        spawnedCount = ScrollSpawner.SpawnedList.Count;
        OnShotStarted?.Invoke();
        var isDisarrayed = Player.StatusMgr.HasDebuffType(eDebuffType.Disarray);
        Player.PrepareForShot(isDisarrayed);
        try
        {
            if (isDisarrayed)
            {
                touchBlockPanel?.Active = true;
                yield return Wait.Seconds(0.2f);
                Player.StartAutoAiming();
            }
            AllowTurnover(true);
            yield return Wait.Until(() => !Player.CanAim);
        }
        finally
        {
            AllowTurnover(false);
            touchBlockPanel?.Active = false;
        }
    }

    private Steps UseWards(ScrollCollector tray)
    {
        yield return Player.ActionsOver;
        while (comboSystem is { IsComboOnItsWay: true } || bonusGoldSystem?.uiCleanSweepPanel is { IsInTheWay: true }) yield return Wait.Frame;
        OnDeckCollectEnd?.Invoke();
        yield return Play(UseRow(tray));
        Player.PlayerStateManager?.ResetStateForShot(isDisarrayed: false);
        if (AliveEnemies is { Count: > 0 } next)
            for (var i = 0; i < 3; i++) next[i % next.Count].TakeStance(0.05f + i * 0.3f);
        yield return Wait.Seconds(1);
    }

    /// <summary>A long row gathers speed, as one counts faster towards the end. The player may choose another speed meanwhile.</summary>
    private Steps UseRow(ScrollCollector tray)
    {
        var before = Player.ScrollUseCounter + 1;
        using var haste = Time.Claim(TimeRank.GameSpeed, GameSpeedBtn.Chosen, this);
        Player.UseDeck();
        while (!IsDecided && (tray.HasUsableScrolls || Player.enemyActionTime > 0))
        {
            yield return Wait.Frame;
            haste.Scale = GameSpeedBtn.Chosen * Math.Clamp(1 + HasteOfEach * (Player.ScrollUseCounter - before), 1, MostHaste);
        }
    }

    private Steps Cor_Turnover()
    {
        AllowTurnover(false);
        touchBlockPanel?.Active = false;
        Player.EndOfShoot();
        Player.TurnOver();
        Player.RelicMgr.Trigger(RelicEffectTrigger.PlayerTurnEnd, Player);
        IsPlayerDone = true;
        OnMyTurnEnded?.Invoke();
        yield return Player.ActionsOver;
        TickStatusesAfterPlayer();
        yield return Play(HandleSummonedEntitiesTurn());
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
        if (tray.TotalCollectCount > 0) game.Saves.Run.expQuestData.clearDeckCount++;
        AchievementManager.Unlock(eAchievement.Battle_Talisman_9);
        if (!bonusGoldSystem.Exists) return;
        game.KeyManager.VibrationController();
        game.Purse.Add(bonusGoldSystem.GetBonusGold(spawnedCount));
    }

    private void AllowTurnover(bool isAllowed) => turnoverBtn?.IsInteractable = isAllowed;
}
