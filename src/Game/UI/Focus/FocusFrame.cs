namespace Game;

/// <summary>
/// The one mark around whatever has the focus of keys and pad, on whichever screen or panel. With the mouse it shows what can be read where the
/// pointer rests, and whose tooltip is open.
/// </summary>
public sealed class FocusFrame : Component
{
    /// <summary>Seconds until a pointer rests: what it only passes over stays unmarked.</summary>
    private const float RestTime = 0.12f;

    private IFocusable? shown;
    private SceneObject? readable;
    private float rested;

    public required FocusMark Mark { get; init; }

    public static SceneObject Make()
    {
        var mark = new FocusMark();
        return new("Focus")
        {
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Overlay) { Order = 890 }, new FocusFrame { Mark = mark }],
            Children = [new("Mark") { Rect = new(), Components = [new Image("hud-focus"), mark] }],
        };
    }

    /// <summary>False for what has been scrolled away.</summary>
    public static bool IsInSight(IFocusable focus) =>
        focus.GetRectTransform() is { } rect && (rect.Object.GetInParents<Mask>() is not { } frame || frame.Object.Rect!.PixelBounds.Contains(rect.PixelBounds.Center));

    protected override void OnLateUpdate()
    {
        FocusOrder.Current.Settle();
        var focus = FocusOrder.Current.Top?.CurrentFocus.Alive();
        var isInOpenList = focus is FocusableDropdown { TargetDropdown.IsOpen: true } && Pointer.Selected.Exists; // the mouse may have opened it
        if (focus is not null && !isInOpenList && (focus != shown || !Pointer.Selected.Exists)) Pointer.Selected = focus.GetRectTransform()?.Object; // what wore the mark in its place may have gone
        if (focus is null && Pointer.Selected == shown.Alive()?.GetRectTransform()?.Object) Pointer.Selected = null; // the mouse has taken over
        shown = focus;
        Mark.IsWanted = focus is { HasAppeared: true } || GameDataManager.instance.DescManager.Object.Active;
        Mark.Hinted = FindReadable();
    }

    private SceneObject? FindReadable()
    {
        var before = readable;
        var isBusy = GameDataManager.instance.DescManager.HideDesc || UIFocusManager.Instance is { IsBusy: true };
        readable = !isBusy && Pointer.Hovered?.GetInParents<DescriptionHandler>() is { CanBeClicked: true } handler ? handler.Marked : null;
        rested = readable == before ? rested + Time.RealDelta : 0;
        return rested > RestTime ? readable : null;
    }
}
