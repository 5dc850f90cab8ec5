namespace Game;

/// <summary>A panel of the title. What it consists of slides in one after another, and leaves together.</summary>
public abstract class TitlePanel : Component
{
    private const float EntranceTime = 0.35f, LeaveTime = 0.16f;

    private readonly CanvasGroup group = new();
    private float enteredAt;

    /// <summary>How dark the night behind the panel is, 0 to 1.</summary>
    public abstract float Shade { get; }

    public virtual bool HasMoon => true;

    /// <summary>The panel has been there long enough for a press to be meant for it.</summary>
    public bool IsSettled => Time.RealNow >= enteredAt + EntranceTime;

    protected TitleManager Title => Object.GetInParents<TitleManager>()!;

    public void Enter()
    {
        enteredAt = Time.RealNow;
        group.Entrance?.Kill();
        group.Alpha = 1;
        Object.Active = false; // it may still be on its way out
        Object.Active = true;
        RefreshFocus();
    }

    public void Leave()
    {
        foreach (var part in Object.GetAllInChildren<SlideInUI>()) part.Leave();
        group.Entrance = group.FadeTo(0, LeaveTime).OnComplete(() => Object.Active = false);
    }

    /// <summary>Everything falls away but the one thing that counts now, and nothing can be pressed any more.</summary>
    public void MakeRoomFor(SlideInUI? star)
    {
        group.CatchesPointer = false;
        foreach (var part in Object.GetAllInChildren<SlideInUI>())
            if (part != star) part.Leave();
    }

    /// <summary>The panel is the top one: it shows what is true now, and keys and pad lead through it.</summary>
    public virtual void RefreshFocus()
    {
        if (UIFocusManager.Instance is not { } focus) return;
        focus.ClearFocus();
        foreach (var target in Object.GetAllInChildren<IFocusable>()) focus.Register(target);
        focus.SetDefaultFocus();
    }

    protected override void OnCreate() => Object.Add(group);
}
