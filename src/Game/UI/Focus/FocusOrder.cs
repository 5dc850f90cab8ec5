namespace Game;

/// <summary>
/// Knows who leads keys and pad: of all screens, lists and questions that are open, the one in front. A focus manager lies on what it leads through and belongs to
/// the order as long as that is there, so nobody has to hand anything back.
/// </summary>
public sealed class FocusOrder
{
    /// <summary>Seconds in which a second press belongs to the first one.</summary>
    private const float DoublePressTime = 0.35f;

    /// <summary>From the back to the front.</summary>
    private readonly List<FocusManagerBase> open = [];
    private float wentBackAt = float.MinValue;

    public static FocusOrder Current => Session.Current.State<FocusOrder>();

    /// <summary>Has the mark, the tooltip, and the signs of its keys.</summary>
    public FocusManagerBase? Top => open.LastOrDefault();

    /// <summary>Reads keys and pad. Behind the curtain nobody does.</summary>
    public FocusManagerBase? Listener => FadeSceneManager.Instance.IsShut ? null : Top;

    /// <summary>Whose focus has been told so.</summary>
    public FocusManagerBase? Greeted { get; private set; }

    /// <summary>False for the rest of the frame in which something has opened or closed: the press that did it means nothing else.</summary>
    public bool IsSettled => Top == Greeted;

    /// <summary>Somebody has just gone back to a screen of a run. A second press was meant for that too, and does not leave it. Lists and the title always hear it.</summary>
    public bool IsJustBack => Top is UIFocusManager { SceneType: not eSceneType.Title } && Time.RealNow < wentBackAt + DoublePressTime;

    public IEnumerable<T> Open<T>() where T : FocusManagerBase => open.OfType<T>();

    public void Enter(FocusManagerBase manager) => open.Insert(open.FindLastIndex(other => manager.Object.IsInFrontOf(other.Object)) + 1, manager);
    public void Leave(FocusManagerBase manager) => open.Remove(manager);
    public void NoteWayBack() => wentBackAt = Time.RealNow;

    /// <summary>Once a frame, when everybody has acted: what was covered lets go of its focus, and what has come to the front takes it up where it was.</summary>
    public void Settle()
    {
        if (IsSettled) return;
        var last = Greeted;
        Greeted = null;
        last?.CurrentFocus.Alive()?.OnFocusExit();
        GameDataManager.instance.DescManager.ClosePopup();
        Greeted = Top;
        Greeted?.CurrentFocus.Alive()?.OnFocusEnter();
    }
}
