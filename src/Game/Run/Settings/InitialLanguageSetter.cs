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
            ? $"[언어 설정] 시스템 언어 '{system}'(으)로 자동 설정"
            : $"[언어 설정] 시스템 언어 '{system}'을 지원하지 않아, 'English'로 기본 설정");
        Store.Set(HasRunFlagKey, 1);
        Store.Flush();
    }
}
