namespace Engine;

/// <summary>The game's texts in the language of the player.</summary>
public sealed class Localisation
{
    internal Localisation(Session session) { }

    /// <summary>All shown texts are to be made again.</summary>
    public event Action? LanguageChanged;

    /// <summary>The code of the language in use, as its file is named: en, ko, ja, zh-Hans, zh-Hant, de, th.</summary>
    public string Language { get; set { field = value; LanguageChanged?.Invoke(); } } = "en";

    /// <summary>The text of a term; English where the language lacks it.</summary>
    public string this[string term] => throw new NotImplementedException();

    public bool Has(string term) => throw new NotImplementedException();

    /// <summary>The text of a term with its numbered places filled. Never fails: a place without a value stays empty.</summary>
    public string Format(string term, params ReadOnlySpan<object?> values) => throw new NotImplementedException();
}
