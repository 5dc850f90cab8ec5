namespace Game;

/// <summary>The ways out of a run and of the game. Where they would cost something, they say so first, and the game stands still until the player has answered.</summary>
public sealed class WaysOut : Component
{
    private string warning = "";
    private bool closesSoon;

    public required UIConfirmPopup Question { get; init; }

    /// <summary>It is this question that the player sees, not another one.</summary>
    private bool IsAsking => Question.panel.Active && Question.messageText.Text == warning;

    /// <summary>What a battle costs those who leave it.</summary>
    private static string? Battle => GameDataManager.instance.Run.IsFighting && !HasFallen && !HasWon ? "Setting/Leave_Battle" : null;

    /// <summary>The pupil has fallen, and the result is not there yet.</summary>
    private static bool HasFallen => GameDataManager.instance.Saves is var saves && saves.Runs.GetValueOrDefault(saves.Selected) is { saveStats.CurrentHp: 0 };

    /// <summary>The last lord has fallen, and the result is not there yet.</summary>
    private static bool HasWon => BattleSystem.instance.Alive()?.HasWonRun == true;

    /// <summary>Back to the title. What the disk did not take is still known there.</summary>
    public void LeaveRun(Action leave) => Leave(Battle, leave);

    public void Quit() => Leave(Store.Flush() ? Battle : "Setting/Quit_Unsaved", Session.Current.Quit);

    protected override void OnCreate() => Session.Current.CloseRequested = CloseWindow;

    /// <summary>Behind the curtain nobody sees a question, and the game has to go on for it to open again. By then there may be nothing left to ask.</summary>
    protected override void OnUpdate()
    {
        if (!closesSoon || FadeSceneManager.Instance.IsShut) return;
        closesSoon = false;
        Quit();
    }

    /// <summary>Whoever does not wait for the result has lost, or won, all the same.</summary>
    protected override void OnQuit()
    {
        if (HasFallen) RunResult.Book(eResultType.Fail);
        if (HasWon) RunResult.Book(eResultType.Clear);
    }

    /// <summary>Who closes the window a second time means it, and a machine that is being shut down need not wait.</summary>
    private void CloseWindow()
    {
        if (IsAsking || closesSoon) Session.Current.Quit();
        else if (FadeSceneManager.Instance.IsShut) closesSoon = true;
        else Quit();
    }

    private void Leave(string? term, Action leave)
    {
        if (term is null)
        {
            leave();
            return;
        }
        warning = Texts[term];
        Question.Open(warning, leave);
        Time.Claim(TimeRank.Settings, 0, Question.canvasGroup);
    }
}
