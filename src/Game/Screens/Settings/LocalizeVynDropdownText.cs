namespace Game;

/// <summary>Writes the options of the dropdown beside it in the player's language.</summary>
public sealed class LocalizeVynDropdownText : Component
{
    /// <summary>One for each option.</summary>
    public required string[] optionTerms { get; init; }

    protected override void OnCreate()
    {
        Texts.LanguageChanged += UpdateDropdownOptions;
        UpdateDropdownOptions();
    }

    protected override void OnDestroy() => Texts.LanguageChanged -= UpdateDropdownOptions;

    private void UpdateDropdownOptions() => Object.Get<Dropdown>()!.Options = [.. optionTerms.Select(static term => Texts[term])];
}
