namespace Game;

/// <summary>A panel of the title. What it consists of slides in one after another, and leaves together.</summary>
public abstract class TitlePanel : Component
{
    private const float LeaveTime = 0.16f;

    private readonly CanvasGroup group = new();

    /// <summary>How dark the night behind the panel is, 0 to 1.</summary>
    public abstract float Shade { get; }

    public virtual bool HasMoon => true;

    /// <summary>Everything has arrived: from now on a press means what it meets.</summary>
    public bool IsSettled => Object.Active && !Object.GetAllInChildren<CanvasGroup>().Exists(static part => part.Entrance is { IsActive: true });

    protected TitleManager Title => Object.GetInParents<TitleManager>()!;

    public void Enter()
    {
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
