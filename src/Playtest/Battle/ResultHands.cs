namespace Playtest;

/// <summary>Goes through the end of a run.</summary>
public static class ResultHands
{
    /// <summary>Sees all that the run has opened, and then sets out again, or goes to the other pupils. False when the screen does not end.</summary>
    public static bool LeaveResult(this PlayedGame game, bool again)
    {
        var result = Scenes.FindFirst<UIBattleResultPanel>()!;
        return game.RunUntil(() =>
        {
            if (!result.Exists) return true;
            var exit = again ? result.brpResultReplayBtn : result.brpResultSelectCharacterBtn;
            foreach (var button in new[] { result.brpResultConfirmBtn, result.NewThings.ConfirmBtn, result.brpNCPanel.brpNCConfirmBtn, exit })
                if (button is { Object.ActiveInTree: true, CanInteract: true }) button.Click();
            return false;
        });
    }
}
