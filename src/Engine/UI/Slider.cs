namespace Engine;

/// <summary>Chooses a number by dragging a handle along its rectangle.</summary>
public sealed class Slider : Selectable
{
    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public bool IsWhole { get; set; }
    public bool IsVertical { get; set; }

    /// <summary>Setting it tells <see cref="Changed"/>.</summary>
    public float Value { get; set; }

    /// <summary>Moves along the rectangle with the value.</summary>
    public UIRect? Handle { get; set; }

    /// <summary>Shows the share of the way that lies behind the handle.</summary>
    public Image? FillImage { get; set; }

    /// <summary>Hears every change, by the player or by code. Add with <c>+=</c>, replace with <c>=</c>.</summary>
    public Action<float>? Changed { get; set; }

    /// <summary>Shows a value without telling anybody.</summary>
    public void SetSilently(float value) => throw new NotImplementedException();
}
