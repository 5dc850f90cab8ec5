namespace Engine;

/// <summary>The game's texts in the language of the player.</summary>
public sealed class Localisation
{
    internal Localisation(Session session) { }

    /// <summary>The languages of the game: the code, which is also the name of the file, and the English name.</summary>
    public static readonly (string Code, string Name)[] Languages =
    [
        ("ko", "Korean"), ("en", "English"), ("ja", "Japanese"), ("zh-Hans", "ChineseSimplified"),
        ("zh-Hant", "ChineseTraditional"), ("de", "German"), ("th", "Thai"),
    ];

    /// <summary>All shown texts are to be made again.</summary>
    public event Action? LanguageChanged;

    /// <summary>The code of the language in use. An unknown one is logged and changes nothing.</summary>
    public string Language { get; set { field = value; LanguageChanged?.Invoke(); } } = "en";

    /// <summary>The English name of the machine's language, as in <see cref="Languages"/>; its code when the game does not speak it.</summary>
    public string SystemLanguage => throw new NotImplementedException();

    /// <summary>The text of a term; English where the language lacks it.</summary>
    public string this[string term] => throw new NotImplementedException();

    /// <summary>True for every term of the English file, also when its text is empty.</summary>
    public bool Has(string term) => throw new NotImplementedException();

    /// <summary>The text of a term with its numbered places filled. Never fails: a place without a value stays empty.</summary>
    public string Format(string term, params ReadOnlySpan<object?> values) => throw new NotImplementedException();
}
