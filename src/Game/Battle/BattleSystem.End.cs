namespace Game;

// What follows when the battle is decided.
public sealed partial class BattleSystem
{
    /// <summary>More than any enemy can take.</summary>
    private const int Overkill = 999;

    /// <summary>How long a fallen pupil is alone with the night.</summary>
    private const float FallTime = 2;

    private bool isEndStage;

    /// <summary>The last lord has fallen, and the run is not booked yet.</summary>
    public bool HasWonRun { get; private set; }

    /// <summary>The words of a clean sweep stand there. The battle may go on behind them, but no reward covers them.</summary>
    private bool IsSweepShown => bonusGoldSystem?.uiCleanSweepPanel is { Object.Active: true };

    protected override Steps EndSceneFlow()
    {
        AudioController.SetEclipsingTerrorPitch(1);
        if (isEndStage) yield break;
        isEndStage = true;
        uiTurnPanel?.Close();
        var game = GameDataManager.instance;
        ScrollSpawner.ResetAllTemporaryBattleStats();
        Player.RelicMgr.Trigger(RelicEffectTrigger.OnBattleEnd, Player);
        Player.EndOfShoot();
        Player.TurnOver();
        UIFocusManager.Instance?.ClearFocus(eUIFocusType.Main);
        XeltAnalyticsManager.instance.RecordLog_FinishedStage(TurnState == eTurnState.Won ? eResultType.Clear : eResultType.Fail,
            game.Saves.Run, game.Run.Node, Player, EnemyGroup, game.Saves.Map?.preEnemyIndex ?? -1);
        yield return Start(TurnState == eTurnState.Won ? Win() : Lose());
    }

    /// <summary>
    /// Lets the enemies fade, and shows what was won. Behind a lord there is a tale first: it waits for the player, and many end the game there.
    /// So all that was won is counted before it begins, and a run that is over is booked. When the last lord falls, the run is won in that moment.
    /// </summary>
    private Steps Win()
    {
        var run = GameDataManager.instance.Run;
        var (isAtLord, isRunWon, act) = (run.IsAtLord, run.IsAtLord && run.IsInLastAct, GameDataManager.instance.Saves.Run.currentFloor);
        if (isAtLord) RewardForLord(isRunWon);
        if (isRunWon) WinRun();
        Player.SuccessAnim();
        yield return UntilFaded(MainEnemies);
        FellTheRest();
        yield return UntilFaded(Enemies);
        foreach (var enemy in Enemies) enemy.Alive()?.Object.Active = false;
        yield return Wait.Until(() => !isCollecting && !IsSweepShown && !Time.IsPaused); // a curtain that closed over the menu would never open
        ScrollSpawner.Clear();
        ClearTable();
        if (isAtLord) yield return Start(CloseCurtain());
        var (coins, result) = isRunWon ? (0, RunResult.Book(eResultType.Clear)) : (CountWin(), null);
        HasWonRun = false;
        if (isAtLord) yield return Start(TellTale(act));

        ClearScreen();
        if (isAtLord) endingCutsceneManager!.CloseCutscene(forceDisableBlackPanel: !isRunWon);
        CurrentResultState = isRunWon ? eResultState.Clear : eResultState.Won;
        if (result is not null)
        {
            uibattleResultPanel!.Open(result);
            yield break;
        }
        RewardUI!.brpGoldVal = coins;
        RewardUI.Object.Active = true;
    }

    private Steps Lose()
    {
        ClearTable();
        yield return Wait.Seconds(FallTime);
        ClearScreen();
        Log.Info("You Lost!");
        CurrentResultState = eResultState.Lost;
        uibattleResultPanel!.Open(RunResult.Book(eResultType.Fail));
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

    private Steps CloseCurtain()
    {
        CurrentResultState = eResultState.Cutscene;
        var isClosed = false;
        FadeSceneManager.Instance.FadeOut(0.5f, () => isClosed = true);
        yield return Wait.Until(() => isClosed);
    }

    /// <summary>Opens the curtain on the end of an act, until the player has seen it. The run may be over by then: nothing here asks it.</summary>
    private Steps TellTale(int act)
    {
        var isOver = false;
        endingCutsceneManager!.PlayCutscene(ActTales.Make(act, MainEnemies[0].EnemySO.Figure, Player.CharacterSO.Figure), () => isOver = true);
        FadeSceneManager.Instance.FadeIn(1);
        yield return Wait.Until(() => isOver);
    }

    /// <summary>What lies over the battle makes room for its result.</summary>
    private void ClearScreen()
    {
        GameDataManager.instance.DescManager.ClosePopup();
        UIFocusManager.Instance?.ClearFocus(eUIFocusType.Main);
        UiWaitingSpawnDeckManager?.Object.Active = false;
    }

    /// <summary>Counts the battle for the run, and answers its coins.</summary>
    private int CountWin()
    {
        var game = GameDataManager.instance;
        if (game.Run.IsEliteChallenge) WonChallenges++;
        Log.Info("You Won!");
        CountEncounter(game.Saves.Run, game.Run.Node);
        var coins = game.Purse.Raise(game.Run.Watch.DropGold(StageEnemyData.RewardGold), Player.RelicMgr);
        game.Saves.Run.expQuestData.NodeClearCheck();
        if (game.Run.IsAtLord) game.Run.EndAct();
        return coins;
    }

    /// <summary>Counts the last battle and with it the run, and saves that at once.</summary>
    private void WinRun()
    {
        GameDataManager.instance.Purse.Add(CountWin());
        Player.CharacterSO.UnlockClearAchievement();
        RunResult.Foresee(eResultType.Clear);
        HasWonRun = true;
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
