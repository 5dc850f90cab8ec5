namespace Engine;

/// <summary>Chooses a number by dragging a handle along its rectangle.</summary>
public sealed class Slider(float min = 0, float max = 1) : Selectable
{
    private float value = min;

    public float Min { get; } = min;
    public float Max { get; } = max;

    /// <summary>Knows whole numbers only.</summary>
    public bool IsWhole { get; set; }

    /// <summary>Setting it tells <see cref="Changed"/>.</summary>
    public float Value
    {
        get => value;
        set
        {
            if (!Take(value)) return;
            if (Changed is { } changed) Running.Log.Guard(() => changed(this.value), this);
        }
    }

    /// <summary>Moves along its parent with the value.</summary>
    public UIRect? Handle { get; set; }

    /// <summary>Shows the share of the way that lies behind the handle.</summary>
    public Image? FillImage { get; set; }

    /// <summary>Hears every change, by the player or by code. Add with <c>+=</c>, replace with <c>=</c>.</summary>
    public Action<float>? Changed { get; set; }

    private float Share => Max > Min ? (value - Min) / (Max - Min) : 0;

    /// <summary>Shows a value without telling anybody.</summary>
    public void SetSilently(float value) => Take(value);

    protected override void OnCreate() => Show();

    protected override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        Follow(e);
    }

    protected override void OnPointerDrag(PointerEvent e) => Follow(e);

    private void Follow(PointerEvent e)
    {
        if (!CanInteract) return;
        var rect = Object.Rect!;
        var share = (rect.ToLocal(e.Pixels).X - rect.Area.Min.X) / rect.Size.X;
        Value = float.Lerp(Min, Max, Math.Clamp(share, 0, 1));
    }

    private bool Take(float wanted)
    {
        wanted = Math.Clamp(IsWhole ? MathF.Round(wanted) : wanted, Min, Max);
        if (wanted == value) return false;
        value = wanted;
        Show();
        return true;
    }

    private void Show()
    {
        FillImage?.Fill = Share;
        if (Handle is null) return;
        Handle.AnchorMin = Handle.AnchorMin with { X = Share };
        Handle.AnchorMax = Handle.AnchorMax with { X = Share };
    }
}
