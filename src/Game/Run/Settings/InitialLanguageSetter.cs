namespace Game;

/// <summary>Lets the game speak the machine's language from its first start on, if it can.</summary>
public static class InitialLanguageSetter
{
    private const string HasRunFlagKey = "InitialLanguageHasBeenSet";
    private const string LanguageNameKey = "InitialLanguage";

    /// <summary>The English name of the language of the first start.</summary>
    public static string Chosen => Store.Text(LanguageNameKey, "English");

    /// <summary>Chooses the language, once in the life of an installation.</summary>
    public static void SetInitialLanguage()
    {
        if (Store.Has(HasRunFlagKey)) return;
        var system = Texts.SystemLanguage;
        var language = Array.Find(Localisation.Languages, language => language.Name == system);
        var isSpoken = language.Code is not null;
        Texts.Language = isSpoken ? language.Code! : "en";
        Store.Set(LanguageNameKey, isSpoken ? system : "English");
        Log.Info(isSpoken
            ? $"[Language] The system speaks '{system}', and so does the game."
            : $"[Language] The system speaks '{system}', which the game does not: it speaks English.");
        Store.Set(HasRunFlagKey, 1);
        Store.Flush();
    }
}
