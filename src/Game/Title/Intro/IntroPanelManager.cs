namespace Game;

/// <summary>Tells over the title how it all began. Who hears it for the first time goes on into the first run, all others come back.</summary>
public sealed class IntroPanelManager : Component
{
    private bool isNextAsked;

    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>Everybody comes back to the title.</summary>
    public required Action Closed { get; init; }

    /// <summary>The tale is being told.</summary>
    public bool IsIntro { get; private set; } = true;

    public static IntroPanelManager Make(Action closed)
    {
        var panel = new IntroPanelManager { Closed = closed };
        _ = new SceneObject("Intro")
        {
            Rect = UIRect.Fill(),
            Components = [panel, new Catcher(), new RestingPointer()],
            Children = [IntroSkipBtn.Make(() => panel.isNextAsked = true, panel.OnSkip)],
        };
        return panel;
    }

    /// <summary>Ends the tale, wherever it is.</summary>
    public void SkipIntro()
    {
        if (!IsIntro) return;
        IsIntro = false;
        if (!Game.Saves.Shared.isViewIntro && Game.Run.BeginFirst()) return;
        FadeSceneManager.Instance.FadeIn(1);
        Object.Destroy();
        Closed();
    }

    protected override void OnStart() => Start(TellAndEnd());

    private void OnSkip()
    {
        Log.Info("인트로 스킵!");
        SkipIntro();
    }

    /// <summary>Whatever may go wrong with the tale, it ends, and the game goes on.</summary>
    private Steps TellAndEnd()
    {
        yield return Start(Tell());
        SkipIntro();
    }

    private Steps Tell()
    {
        Assets.Preload(IntroTale.Pictures);
        while (Assets.PreloadProgress < 1) yield return Wait.Frame;
        var tale = IntroTale.Make();
        Object.Add(tale.Object);
        tale.Object.SiblingIndex = 0;
        AudioController.ChangeMusic(eMusicType.Intro);
        while (!tale.IsOver)
        {
            isNextAsked = false;
            var picture = Start(tale.ProcessNextBatch());
            yield return Wait.Until(() => isNextAsked || !picture.IsRunning);
            if (!picture.IsRunning) continue;
            picture.Stop();
            tale.SkipBatch();
        }
    }
}
