namespace Game;

// What follows when the battle is decided.
public sealed partial class BattleSystem
{
    /// <summary>More than any enemy can take.</summary>
    private const int Overkill = 999;

    /// <summary>How long a fallen pupil is alone with the night.</summary>
    private const float FallTime = 2;

    private bool isEndStage;

    protected override Steps EndSceneFlow()
    {
        AudioController.SetEclipsingTerrorPitch(1);
        if (isEndStage) yield break;
        isEndStage = true;
        uiTurnPanel?.Close();
        var game = GameDataManager.instance;
        var isRunWon = game.Run.IsInLastAct && game.Run.IsAtLord;
        ScrollSpawner.ResetAllTemporaryBattleStats();
        Player.RelicMgr.Trigger(RelicEffectTrigger.OnBattleEnd, Player);
        Player.EndOfShoot();
        UIFocusManager.Instance?.ClearFocus(eUIFocusType.Main);
        XeltAnalyticsManager.instance.RecordLog_FinishedStage(TurnState == eTurnState.Won ? eResultType.Clear : eResultType.Fail,
            game.Saves.Run, game.Run.Node, Player, EnemyGroup, game.Saves.Map?.preEnemyIndex ?? -1);

        if (TurnState == eTurnState.Won)
        {
            if (game.Run.IsAtLord) RewardForLord(isRunWon);
            Player.SuccessAnim();
            yield return UntilFaded(MainEnemies);
            FellTheRest();
            yield return UntilFaded(Enemies);
            foreach (var enemy in Enemies) enemy.Alive()?.Object.Active = false;
            yield return Wait.Until(() => !isCollecting);
            ScrollSpawner.RemoveSpawnedObjects(-1);
            ClearTable();
            if (game.Run.IsAtLord && endingCutsceneManager is { Exists: true })
            {
                var isOver = false;
                PlayCutscene(endingCutsceneManager, () => isOver = true);
                yield return Wait.Until(() => isOver);
            }
        }
        else
        {
            ClearTable();
            yield return Wait.Seconds(FallTime);
        }

        game.DescManager.ClosePopup();
        uiInfoPanel?.Object.GetInChildren<BIP_RightManager>()?.CloseScreens();
        UIFocusManager.Instance?.ClearFocus(eUIFocusType.Main);
        UiWaitingSpawnDeckManager?.Object.Active = false;
        if (TurnState == eTurnState.Won) Win(isRunWon);
        else Lose();
    }

    /// <summary>Nobody plays any more: what one plays with sinks out of sight.</summary>
    private void ClearTable()
    {
        const float Depth = 200, SinkTime = 0.3f;
        Player.uiCanvasGroup!.FadeTo(0, SinkTime);
        foreach (var piece in new[] { turnoverBtn?.Object.Rect, UiWaitingSpawnDeckManager?.BSDPBtn.Object.Rect, Player.ScrollCollector?.layout.Object.Rect })
            piece?.MoveYTo(piece.AnchoredPosition.Y - Depth, SinkTime).Ease(Ease.InQuad);
    }

    private void RewardForLord(bool isRunWon)
    {
        if (Player.CurrentHp == 1) AchievementManager.Unlock(eAchievement.Battle_HP_6);
        if (!Player.HasTakenDamage) AchievementManager.Unlock(eAchievement.Battle_Defeat_5);
        if (isRunWon) AchievementManager.CheckAbyssClearAchievement(GameDataManager.instance.Saves.Run.selectLevel);
        Player.Heal(Player, GameDataManager.instance.Run.Watch.FloorHeal());
    }

    /// <summary>Whoever is left falls with the main enemies. Some can save themselves once or twice.</summary>
    private void FellTheRest()
    {
        for (var blow = 0; blow < 3; blow++)
            foreach (var enemy in AliveEnemies) enemy.TakeDamage(Overkill, Player);
    }

    /// <summary>Until the objects of all these have gone, or will not.</summary>
    private static Wait UntilFaded(List<Enemy> enemies)
    {
        const float Patience = 5;
        var end = Time.Now + Patience;
        return Wait.Until(() => Time.Now > end || !enemies.Exists(static enemy => enemy is { Exists: true, Object.Active: true }));
    }

    private void PlayCutscene(EndingCutsceneManager cutscene, Action onEnd)
    {
        CurrentResultState = eResultState.Cutscene;
        FadeSceneManager.Instance.FadeOut(0.5f, () =>
        {
            var tale = ActTales.Make(GameDataManager.instance.Saves.Run.currentFloor, MainEnemies[0].EnemySO.Figure, Player.CharacterSO.Figure);
            cutscene.PlayCutscene(tale, onEnd);
            FadeSceneManager.Instance.FadeIn(1);
        });
    }

    private void Lose()
    {
        Log.Info("You Lost!");
        CurrentResultState = eResultState.Lost;
        ShowResult(eResultType.Fail);
    }

    private void Win(bool isRunWon)
    {
        Log.Info("You Won!");
        var game = GameDataManager.instance;
        var run = game.Saves.Run;
        if (game.Run.IsEliteChallenge) isChallengeSuccessful = true;
        CountEncounter(run, game.Run.Node);

        var gold = game.Purse.Raise(game.Run.Watch.DropGold(StageEnemyData.RewardGold), Player.RelicMgr);
        run.expQuestData.NodeClearCheck();

        if (game.Run.IsAtLord)
        {
            game.Run.EndAct();
            endingCutsceneManager?.CloseCutscene(forceDisableBlackPanel: !isRunWon);
        }
        CurrentResultState = isRunWon ? eResultState.Clear : eResultState.Won;
        if (isRunWon)
        {
            game.Purse.Add(gold);
            ShowResult(eResultType.Clear);
            Player.CharacterSO.UnlockClearAchievement();
        }
        else
        {
            RewardUI!.brpGoldVal = gold;
            RewardUI.Object.Active = true;
        }
    }

    private void ShowResult(eResultType result)
    {
        uibattleResultPanel?.brpType = result;
        uibattleResultPanel?.Object.Active = true;
    }

    /// <summary>The weak encounters of an act come first, then the normal ones.</summary>
    private static void CountEncounter(StageProgressData run, NodeType node)
    {
        var isOrdinary = node is NodeType.Enemy or NodeType.Event;
        if (run.weaklyEnemyCount > 0)
        {
            if (isOrdinary || node == NodeType.WeaklyEnemy) run.weaklyEnemyCount--;
        }
        else if (run.normalEnemyCount > 0 && (isOrdinary || node == NodeType.NormalEnemy))
        {
            run.normalEnemyCount--;
        }
    }
}
