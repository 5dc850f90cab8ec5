namespace Game;

/// <summary>Tells how an act ends: a tale begins by itself, every press leads on, and the last one back to whoever asked for the tale.</summary>
public sealed class EndingCutsceneManager : Component
{
    private const float CurtainTime = 0.3f;

    private ActCutsceneController? currentController;
    private Action? onCutsceneEndCallback;

    public required Button nextStepBtn { get; init; }

    /// <summary>Hides the scene from the end of the tale until it is closed.</summary>
    public required Image transitionBlackImg { get; init; }

    public static EndingCutsceneManager Make()
    {
        var (next, anywhere, black) = (new Button(), new Button(), new Image { Color = Color.Black });
        var manager = new EndingCutsceneManager { nextStepBtn = next, transitionBlackImg = black };
        next.Clicked = manager.OnClickNext;
        anywhere.Clicked = manager.OnClickNext;
        _ = new SceneObject("Tale")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Overlay), manager, anywhere],
            Children =
            [
                new("Next")
                {
                    Active = false,
                    Rect = UIRect.Box(1600, 936, 80, 80, Anchors.Bottom),
                    Components = [new Image("hud-arrow"), next, new FocusableButton(), new UIButtonAnimation()],
                    Children = [ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Space, new(100, 0))],
                },
                new("Black") { Active = false, Rect = UIRect.Fill(), Components = [black, new Catcher()] },
            ],
        };
        return manager;
    }

    /// <summary>A press leads on only when all that belongs together has come.</summary>
    private bool isAnimating
    {
        get => !nextStepBtn.IsInteractable;
        set => nextStepBtn.IsInteractable = !value;
    }

    /// <summary>Tells a tale. Where there is none, it goes on at once.</summary>
    public void PlayCutscene(ActCutsceneController? tale, Action onComplete)
    {
        if (tale is not { Exists: true, IsOver: false })
        {
            onComplete();
            return;
        }
        (currentController, onCutsceneEndCallback) = (tale, onComplete);
        ListUIFocusManager.CloseLists();
        Object.Active = true;
        transitionBlackImg.Object.Active = false;
        Object.Add(tale.Object);
        tale.Object.SiblingIndex = 0;
        AudioController.ChangeMusic(eMusicType.ActCutscene);
        Start(RunSequence());
    }

    /// <param name="forceDisableBlackPanel">The scene is seen again. Otherwise something else will lie over it.</param>
    public void CloseCutscene(bool forceDisableBlackPanel)
    {
        currentController.Alive()?.Object.Destroy();
        currentController = null;
        if (forceDisableBlackPanel) transitionBlackImg.FadeTo(0, CurtainTime).OnRealTime().OnComplete(() => Object.Active = false);
    }

    private void OnClickNext()
    {
        if (isAnimating || !currentController.Exists) return;
        AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap);
        Start(RunSequence());
    }

    private Steps RunSequence()
    {
        var tale = currentController!;
        isAnimating = true;
        if (tale.IsOver)
        {
            EndCutscene();
            yield break;
        }
        if (!tale.HasBegun)
        {
            yield return Wait.RealSeconds(tale.startDelay);
            ShowNextButton();
        }
        for (var batch = tale.ProcessNextBatch(); batch.MoveNext();) yield return batch.Current; // a routine of its own would wait for game time
        isAnimating = false;
    }

    private void ShowNextButton()
    {
        nextStepBtn.Object.Active = true;
        UIFocusManager.Instance?.LeadTo(nextStepBtn);
    }

    private void EndCutscene()
    {
        nextStepBtn.Object.Active = false;
        transitionBlackImg.Color = Color.Black.WithAlpha(0);
        transitionBlackImg.Object.Active = true;
        transitionBlackImg.FadeTo(1, CurtainTime).OnRealTime().OnComplete(onCutsceneEndCallback);
    }
}
