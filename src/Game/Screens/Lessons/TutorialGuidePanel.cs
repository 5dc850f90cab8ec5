namespace Game;

/// <summary>Shows how something is done: page by page a film, and a sentence below it. It stays until the player confirms the last page.</summary>
public sealed class TutorialGuidePanel : Component
{
    private const float FadeTime = 0.3f, ClearFadeTime = 0.7f, Way = 60;

    /// <summary>How far the pointer is pulled before it means an aim, as a share of the screen's height.</summary>
    private const float Pull = 0.05f;

    /// <summary>Where the middle of the ground lies in every window: figures keep their distance to it.</summary>
    private static readonly Vector2 ground = new(0.5f, 0.2f);

    private readonly ListUIFocusManager focus = new();
    private IReadOnlyList<Atlas?> clips = [];
    private string messageKey = "";
    private int currentPage;
    private bool applyInputDevice;

    /// <summary>Where a press on the stage began that is still held.</summary>
    private Vector2? pressedAt;

    /// <summary>A film begins, for the first time or once more. Whoever listens is forgotten when the player has confirmed.</summary>
    public Action? OnVideoClipLoopEnd { get; set; }

    /// <summary>Called when the player has confirmed, and again when the guide has gone. Whoever listens is forgotten then.</summary>
    public Action? OnTutorialEnd { get; set; }

    public required FilmPlayer videoPlayer { get; init; }
    public required Label messageTMP { get; init; }
    public required Button confrimBtn { get; init; }
    public required Button prevBtn { get; init; }
    public required Button nextBtn { get; init; }
    public required CanvasGroup canvasGroup { get; init; }

    /// <summary>What the pages lie on.</summary>
    public required SceneObject sheet { get; init; }

    /// <summary>Says that the lesson is over.</summary>
    public required SceneObject tutorialClearPanel { get; init; }

    public GuidePlace Place { set => sheet.Rect!.AnchoredPosition = MiddleOf(value); }

    /// <summary>What the text asks the player to look at. Keys and pad find it beside the page.</summary>
    public IReadOnlyList<IFocusable> Subjects { get; set; } = [];

    /// <summary>The player has gone on from the last page, and the guide is on its way out.</summary>
    public bool IsConfirmed { get; private set; }

    public FocusableButton prevFocusBtn => prevBtn.Object.Get<FocusableButton>()!;
    public FocusableButton nextFocusBtn => nextBtn.Object.Get<FocusableButton>()!;
    public FocusableButton confirmFocusBtn => confrimBtn.Object.Get<FocusableButton>()!;

    private bool IsLastPage => currentPage >= clips.Count - 1;

    public static TutorialGuidePanel Make()
    {
        var (group, picture, text) = (new CanvasGroup(), new Image(), new Label { Style = TextStyles.OnLacquer with { Size = 30 } });
        var film = new FilmPlayer { image = picture };
        var confirm = WordButton.Red("CommonUI/Btn_Confirm", UIRect.Box(260, 440, 240, 88, Anchors.TopLeft), letters: 36);
        confirm.Object.Add(new FocusableButton());
        confirm.Object.Add(ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Space, new(186, 0)));
        var (previous, next) = (Arrow("Previous", 156, eControllerKey.EastButton, eKeyboardKey.A), Arrow("Next", 532, eControllerKey.SouthButton, eKeyboardKey.D));
        SceneObject sheet = new("Sheet")
        {
            Rect = new() { Anchor = ground, AnchoredPosition = MiddleOf(GuidePlace.BesidePupil), SizeBeyondAnchors = new(760, 560) },
            Components = [new Image("hud-panel-lacquer"), new Catcher()],
            Children =
            [
                new("Film")
                {
                    Rect = UIRect.Box(40, 36, 680, 290, Anchors.TopLeft),
                    Components = [picture, film],
                    Children = [Edge(-4, -4, 688, 4), Edge(-4, 290, 688, 4), Edge(-4, 0, 4, 290), Edge(680, 0, 4, 290)],
                },
                new("Text") { Rect = UIRect.Box(50, 330, 660, 96, Anchors.TopLeft), Components = [text] },
                previous.Object, next.Object, confirm.Object,
            ],
        };
        SceneObject clear = new("Clear")
        {
            Active = false,
            Rect = UIRect.At(0, 170, 1300, 210),
            Components = [new Image("hud-brush"), new BrushStroke()],
            Children =
            [
                new("Word") { Rect = UIRect.Fill(170, 0, 170, 0), Components = [new Label { Term = "Tutorial/Clear_Title", Style = TextStyles.Heading with { Size = 66 } }] },
            ],
        };
        var guide = new TutorialGuidePanel
        {
            videoPlayer = film, messageTMP = text, confrimBtn = confirm, prevBtn = previous, nextBtn = next, canvasGroup = group, sheet = sheet, tutorialClearPanel = clear,
        };
        film.LoopPoint = () => guide.OnVideoClipLoopEnd?.Invoke();
        _ = new SceneObject("Guide") { Active = false, Rect = UIRect.Fill(), Components = [group, guide], Children = [sheet, clear] };
        return guide;

        static SceneObject Edge(float left, float top, float width, float height) =>
            new("Edge") { Rect = UIRect.Box(left, top, width, height, Anchors.TopLeft), Components = [new Image { Color = Color.Hex("#e0a33f") }] };

        static Button Arrow(string name, float left, eControllerKey pad, eKeyboardKey key)
        {
            var (button, group, look) = (new Button(), new CanvasGroup(), new Image("hud-arrow") { FlipX = name == "Previous" });
            _ = new SceneObject(name)
            {
                Rect = UIRect.Box(left, 448, 72, 72, Anchors.TopLeft),
                Components = [look, button, new FocusableButton(), group, new TutorialGuideBtn { alphaTarget = group }],
                Children = [ShortcutIcon.Make(pad, key, new(look.FlipX ? -84 : 84, 0))],
            };
            return button;
        }
    }

    /// <summary>Shows the guide, and ends when it has closed.</summary>
    /// <param name="clips">One a page. Without a film there is only the text.</param>
    /// <param name="msgKey">The term of the text; with several pages each has its number behind it.</param>
    /// <param name="applyInput">The text tells how to shoot, which is something else with the mouse, with keys and with a pad.</param>
    public Steps StartGuide(IReadOnlyList<Atlas?> clips, string msgKey, bool applyInput)
    {
        (this.clips, messageKey, applyInputDevice, currentPage, IsConfirmed) = (clips, msgKey, applyInput, 0, false);
        ListUIFocusManager.CloseLists();
        Object.Active = canvasGroup.CatchesPointer = true;
        Object.Rect!.AnchoredPosition = Vector2.Zero; // the page asks what it will cover
        ShowPage();
        Move(from: 0, to: 1);
        yield return Wait.Until(() => IsConfirmed);

        Move(from: 1, to: 0);
        yield return Wait.RealSeconds(FadeTime);
        Object.Active = false;
        OnTutorialEnd?.Invoke();
        OnTutorialEnd = null;
    }

    /// <summary>Says that the lesson is over, and stays.</summary>
    public void ShowTutorialClear()
    {
        sheet.Active = false;
        tutorialClearPanel.Active = Object.Active = true;
        canvasGroup.Alpha = 0;
        canvasGroup.FadeTo(1, ClearFadeTime).OnRealTime();
    }

    protected override void OnCreate()
    {
        focus.SetPopupType(eListUIType.Tutorial);
        sheet.Add(focus);
        prevBtn.Clicked = () => Turn(-1);
        nextBtn.Clicked = () => Turn(1);
        confrimBtn.Clicked = Confirm;
    }

    /// <summary>Who already does what the film shows has understood it, and is led on. After the last page the aim goes on when the player's turn has come.</summary>
    protected override void OnUpdate()
    {
        if (!Input.PointerHeld || Time.IsPaused) pressedAt = null;
        else if (Input.PointerDown) pressedAt = GlobalClickHandler.IsPressOnUI ? null : Input.Pointer;
        if (pressedAt is not { } start || Vector2.Distance(start, Input.Pointer) <= Pull * Screen.Size.Y) return;
        pressedAt = null; // one pull, one page
        if (IsLastPage) Confirm();
        else Turn(1);
    }

    protected override void OnEnable() => GameDataManager.OnChangedInputDevice += ShowMessage;
    protected override void OnDisable() => GameDataManager.OnChangedInputDevice -= ShowMessage;

    /// <summary>The middle of the sheet, from that of the ground.</summary>
    private static Vector2 MiddleOf(GuidePlace place) => place switch
    {
        GuidePlace.AboveFigures => new(0, 570),
        GuidePlace.AbovePupil => new(-380, 502),
        _ => new(510, 164),
    };

    private void Turn(int by)
    {
        if (currentPage + by < 0 || currentPage + by >= clips.Count) return;
        AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap);
        currentPage += by;
        ShowPage();
    }

    private void Confirm()
    {
        if (IsConfirmed) return;
        AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap);
        OnTutorialEnd?.Invoke();
        IsConfirmed = true;
        canvasGroup.CatchesPointer = false; // a pull may begin where OK was
        focus.ClearFocus(); // who aims already looks at no ward
        OnVideoClipLoopEnd = null; // the film still runs while it fades
    }

    private void ShowPage()
    {
        prevBtn.Object.Active = currentPage > 0;
        nextBtn.Object.Active = !IsLastPage;
        confrimBtn.Object.Active = IsLastPage;
        LeadFocus();
        ShowMessage();
        var film = clips.ElementAtOrDefault(currentPage);
        videoPlayer.Object.Active = film is not null;
        if (film is not null) videoPlayer.Play(film);
        else Log.Warning($"VideoClip is null, skip this. ({messageTMP.Term})");
    }

    private void ShowMessage()
    {
        var way = GameDataManager.instance.Controls.Device switch
        {
            eInputDevice.Null or eInputDevice.Mouse => "_Drag",
            eInputDevice.Keyboard => "_Keys",
            _ => "_Press",
        };
        messageTMP.Term = messageKey + (clips.Count > 1 ? $"_{currentPage}" : "") + (applyInputDevice ? way : "");
    }

    /// <summary>What leads on comes first.</summary>
    private void LeadFocus()
    {
        focus.ClearFocus();
        focus.Register(IsLastPage ? confirmFocusBtn : nextFocusBtn);
        if (currentPage > 0) focus.Register(prevFocusBtn);
        foreach (var subject in Subjects)
            if (!sheet.Rect!.PixelBounds.Contains(subject.GetRectTransform()!.PixelBounds.Center)) focus.Register(subject);
        focus.SetDefaultFocus();
    }

    /// <summary>Rises and appears, or the same backwards.</summary>
    private void Move(float from, float to)
    {
        var rect = Object.Rect!;
        canvasGroup.Entrance?.Kill();
        canvasGroup.Alpha = from;
        rect.AnchoredPosition = new(0, Way * (from - 1));
        canvasGroup.Entrance = new Sequence(this)
            .Append(rect.MoveYTo(Way * (to - 1), FadeTime).Ease(to > from ? Ease.OutCubic : Ease.InCubic))
            .Join(canvasGroup.FadeTo(to, FadeTime))
            .OnRealTime();
    }
}

/// <summary>A guide covers nothing that it speaks of.</summary>
public enum GuidePlace
{
    /// <summary>The wards hang in the fog, and the pupil shows how to reach them.</summary>
    BesidePupil,

    /// <summary>There is no field yet.</summary>
    AboveFigures,

    /// <summary>The fog is still empty, and the foes are looked at.</summary>
    AbovePupil,
}
