namespace Game.Tests;

/// <summary>The first lesson of a new run, and somebody who reads all that is said and goes on.</summary>
internal sealed class PlayedLesson : IDisposable
{
    private int maps;

    public PlayedLesson()
    {
        Game = new PlayedGame(() =>
        {
            FirstRun.Begin();
            Scenes.Define(GameDataManager.MapScene, () =>
            {
                maps++;
                return [];
            });
            Scenes.Load(GameDataManager.TutorialScene);
        });
        Game.RunFrames(2);
        Lesson = Scenes.FindFirst<TutorialManager>()!;
    }

    public PlayedGame Game { get; }
    public TutorialManager Lesson { get; }
    public Player Player => Lesson.Player;
    public Enemy Broom => Lesson.Enemies[0];

    /// <summary>What the pupil has said, without the beginning that all terms share.</summary>
    public List<string> Said { get; } = [];

    /// <summary>How often the lesson has led to the map.</summary>
    public int Maps => maps;

    public bool IsLessonSaved => RecordText.Read<SlotSaveData>(Game.Session.Store.Text("Slot_0")).isClearTutorial;

    /// <summary>Reads on until the condition holds.</summary>
    public bool Until(Func<bool> condition, float limit = 60) => Game.RunUntil(() =>
    {
        if (!Lesson.Exists) return condition();
        Listen();
        if (condition()) return true;
        Press(Lesson.msgConfirmBtn);
        Press(Lesson.guidePanel.confrimBtn);
        return false;
    }, limit);

    public bool UntilSaid(string message) => Until(() => Said.Contains(message));
    public bool UntilAim() => Until(() => Player.CanAim);

    /// <summary>Shoots at the broom, or straight up.</summary>
    public void Shoot(bool hits = true)
    {
        Game.Run(0.2f); // the last words go
        Said.Clear();
        var aim = Player.GlobalClickHandler!;
        aim.StartAiming();
        aim.AimingKeyBoard(hits ? 180 + Angle.Of(Broom.EffectTrs!.Position - aim.shootTrs.Position) : 270, power: 1);
        aim.ReleaseAiming();
        Game.RunFrames(1);
    }

    public void Dispose()
    {
        Assert.Empty(Game.Faults);
        Game.Dispose();
    }

    private void Listen()
    {
        var speech = Player.entityMessage!;
        var words = speech.messageTxt.Term?.Replace("Tutorial/Phase_", "").Replace("_Player", "") ?? "";
        if (speech.messageObj.ActiveInTree && Said.LastOrDefault() != words) Said.Add(words);
    }

    private static void Press(Button button)
    {
        if (button is { Object.ActiveInTree: true, CanInteract: true }) button.Click();
    }
}
