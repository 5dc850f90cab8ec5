namespace Engine;

/// <summary>Is on or off. In a <see cref="ToggleGroup"/> at most one is on.</summary>
public sealed class Toggle : Selectable
{
    /// <summary>Setting it tells <see cref="Changed"/>.</summary>
    public bool IsOn { get; set; }

    public ToggleGroup? Group { get; set; }

    /// <summary>Shown while the toggle is on, and while it is off.</summary>
    public SceneObject? OnMark { get; set; }
    public SceneObject? OffMark { get; set; }

    /// <summary>Hears every change, by the player or by code. Add with <c>+=</c>, replace with <c>=</c>.</summary>
    public Action<bool>? Changed { get; set; }

    /// <summary>Shows a state without telling anybody.</summary>
    public void SetSilently(bool isOn) => throw new NotImplementedException();
}
