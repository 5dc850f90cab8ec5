namespace Engine;

/// <summary>Lets at most one of its toggles be on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Clicking the one that is on switches it off.</summary>
    public bool MayBeAllOff { get; set; }

    public Toggle? Chosen => throw new NotImplementedException();

    public void SwitchAllOff() => throw new NotImplementedException();
}
