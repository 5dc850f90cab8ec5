namespace Engine;

/// <summary>Lets at most one of its toggles be on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>The one that is on can be switched off. Otherwise one always stays on, once it has been chosen.</summary>
    public bool MayBeAllOff { get; set; }

    public Toggle? Chosen => Members.Find(static t => t.IsOn);

    internal List<Toggle> Members { get; } = [];

    /// <summary>Also where one has to stay on for the player.</summary>
    public void SwitchAllOff() => SwitchOffOthers(null, isSilent: false);

    internal void SwitchOffOthers(Toggle? chosen, bool isSilent)
    {
        foreach (var other in Members.ToArray())
            if (other != chosen) other.Set(false, isSilent);
    }
}
