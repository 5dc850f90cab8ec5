using System.Numerics;

namespace Engine;

/// <summary>
/// Can be clicked. Shows its state on the image of the same object: the pictures are named after <paramref name="skin"/>,
/// with <c>-normal</c>, <c>-hover</c>, <c>-pressed</c> and <c>-disabled</c>; a state without a picture looks normal.
/// </summary>
public sealed class Button(string? skin = null) : Selectable
{
    private const float ShortestPress = 0.08f;

    /// <summary>How far the label goes down with the plate, in canvas units.</summary>
    private static readonly Vector2 Sinking = new(0, -6);

    private string shown = "";
    private bool isSunken;
    private float pressedUntil;

    public string? Skin
    {
        get;
        set
        {
            field = value;
            shown = "";
            Sink(false); // without a skin nothing would raise what the press has lowered
        }
    } = skin;

    /// <summary>What the button always does. Set by the template, and not touched by those who add or replace listeners.</summary>
    public Action? OnClick { get; init; }

    /// <summary>The listeners of the moment: add with <c>+=</c>, remove with <c>-=</c>, replace with <c>=</c>.</summary>
    public Action? Clicked { get; set; }

    private string State =>
        !CanInteract ? "-disabled"
        : IsPressed && IsHovered || Running.Time.RealNow < pressedUntil ? "-pressed"
        : IsHovered ? "-hover"
        : "-normal";

    /// <summary>Calls all listeners, whatever state the button is in.</summary>
    public void Click()
    {
        pressedUntil = Running.Time.RealNow + ShortestPress;
        if (OnClick is not null) Running.Log.Guard(OnClick, this);
        if (Clicked is not null) Running.Log.Guard(Clicked, this);
    }

    protected override void OnEnable() => Show(State);
    protected override void OnLateUpdate() => Show(State);

    protected override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (CanInteract) pressedUntil = Running.Time.RealNow + ShortestPress;
    }

    protected override void OnPointerClick(PointerEvent e)
    {
        if (CanInteract) Click();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        pressedUntil = 0;
        Show("-normal");
    }

    private void Show(string state)
    {
        if (state == shown || Skin is null) return;
        shown = state;
        Sink(state == "-pressed");
        if (Object.Get<Image>() is not { } plate) return;
        var name = Skin + state;
        plate.Picture = Running.Assets.Picture(Running.Assets.HasPicture(name) ? name : Skin + "-normal");
    }

    private void Sink(bool sinks)
    {
        if (sinks == isSunken) return;
        isSunken = sinks;
        foreach (var child in Object.Children)
            if (child.Rect is { } rect) rect.AnchoredPosition += sinks ? Sinking : -Sinking;
    }
}
