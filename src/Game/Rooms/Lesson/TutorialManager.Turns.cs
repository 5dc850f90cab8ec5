namespace Game;

// The turns, which are those of a battle without all that comes later.
public sealed partial class TutorialManager
{
    /// <summary>The guide that has just said what to do is still fading. The turn begins without a word, so that whoever does it at once is heard.</summary>
    private bool IsGuided => guidePanel.Object.Active;

    private Steps PlayerTurn()
    {
        TurnState = eTurnState.PlayerTurn;
        if (successTurn)
        {
            if (!IsGuided)
            {
                uiTurnPanel!.OpenTurnPanel(TurnState);
                yield return Wait.Seconds(1.7f);
            }
            yield return Start(SetNewTurn());
        }
        Player.StartTurn();
        Player.PrepareForShot(isDisarrayed: false);
        yield return Wait.Until(() => !Player.CanAim);
        yield return Wait.Until(IsShotOver);
        CheckEntityStatus();

        var tray = Player.ScrollCollector!;
        yield return Wait.Until(() => tray.IsFinishedDeckMove);
        yield return Wait.Seconds(0.5f);
        ScrollSpawner.NotifyDeckStateChanged();
        Player.UseDeck();
        yield return Wait.Until(() => !tray.HasUsableScrolls);
        yield return Wait.Seconds(0.5f);
    }

    private Steps SetNewTurn()
    {
        Player.StatusMgr.OnTurnEnd();
        enemy.EnemyPatternSetup(Player);
        if (!IsGuided) yield return Wait.Seconds(0.5f);
        Player.StatusMgr.OnTurnStart();
        if (shouldSpawnDeck) NotifyNewTurn(isFirstTurn);
        yield return Wait.Frame;
    }

    private Steps EnemyTurn()
    {
        TurnState = eTurnState.EnemyTurn;
        uiTurnPanel!.OpenTurnPanel(TurnState);
        yield return Wait.Seconds(1.5f);
        enemy.StartTurn();
        yield return Wait.Seconds(0.5f);
        Start(enemy.EnemyPatternPlay(Player));
        yield return Wait.Until(() => enemy.isPatternEnd);
        yield return Wait.Seconds(1);
        enemy.StatusMgr.OnMyTurnEnd();
    }
}
