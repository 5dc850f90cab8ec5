/*
 * Checks how places in a text are filled, which text a term yields when a language lacks it, and
 * which name belongs to a system language code. Filling needs no session. The other tests write
 * small JSON files into a temporary folder through TextFolder and open a Session on it. The using
 * declarations close each session before its folder is deleted.
 */
namespace Engine.Tests;

public class LocalisationTests
{
    /// <summary>
    /// Only a plain number in braces is a place: names, formats, negative and huge numbers stay as
    /// written. A value that is null or not given leaves nothing behind. Doubled braces are no
    /// escape, so "{{0}}" with 7 becomes "{7}".
    /// </summary>
    public static TheoryData<string, object?[], string> Fillings => new()
    {
        { "Hits {0} times.", [3], "Hits 3 times." },
        { "{1} then {0}, {1}", ["a", "b"], "b then a, b" },
        { "Power x{0}", [1.5f], "Power x1.5" },
        { "{0}", [2f], "2" },
        { "{0} and {1}", [1], "1 and " },
        { "{0}{1}", [null, ""], "" },
        { "Pay {HP_LOSS} of {0}", [9], "Pay {HP_LOSS} of 9" },
        { "a { b } {{0}} {", [7], "a { b } {7} {" },
        { "{-1} {0:N2} {99999999999}", [1], "{-1} {0:N2} {99999999999}" },
        { "", [1], "" },
    };

    [Theory, MemberData(nameof(Fillings))]
    public void PlacesAreFilledAndNothingElseIsTouched(string text, object?[] values, string expected) =>
        Assert.Equal(expected, Localisation.Fill(text, values));

    [Fact]
    public void WhatALanguageLacksIsEnglishAndWhatNobodyWroteIsToldOnce()
    {
        using var texts = new TextFolder(("en", """{ "A/Both": "both", "A/English": "only", "A/Empty": "" }"""), ("de", """{ "A/Both": "beide" }"""));
        using var game = texts.Open(isDevelopment: true);
        var heard = 0;
        game.Texts.LanguageChanged += () => heard++;

        game.Texts.Language = "de";
        // There is no file for "xx": German stays in force, the event is not raised a second time,
        // and a fault is noted.
        game.Texts.Language = "xx";

        // The search goes from German to English to the term itself. An empty text counts as
        // found, and asking twice for "A/None" leaves one fault.
        Assert.Equal(["beide", "only", "", "A/None", "A/None"], new[] { "A/Both", "A/English", "A/Empty", "A/None", "A/None" }.Select(t => game.Texts[t]));
        Assert.True(game.Texts.Has("A/Empty"));
        Assert.False(game.Texts.Has("A/None"));
        Assert.Equal(1, heard);
        Assert.Collection(game.Faults(), fault => Assert.Contains("xx", fault), fault => Assert.Contains("A/None", fault));
        // Outside development a missing term yields nothing instead of its own name.
        using var released = texts.Open(isDevelopment: false);
        Assert.Equal("", released.Texts["A/None"]);
    }

    [Theory]
    [InlineData("ko-KR", "Korean")]
    [InlineData("zh-TW", "ChineseTraditional")]
    [InlineData("zh-CN", "ChineseSimplified")]
    [InlineData("en-GB", "English")]
    [InlineData("fr", "fr")]
    public void TheMachinesLanguageIsKnownByName(string code, string name)
    {
        // Without text files the name can come from the code alone. The region decides only for
        // Chinese here, and an unlisted "fr" stays as it is.
        using var texts = new TextFolder();
        using var game = texts.Open(isDevelopment: true, code);
        Assert.Equal(name, game.Texts.SystemLanguage);
    }

    private sealed class TextFolder : IDisposable
    {
        private readonly string path = Directory.CreateTempSubdirectory("paper-ward-texts").FullName;

        public TextFolder(params (string Language, string Texts)[] files)
        {
            Directory.CreateDirectory(Path.Combine(path, "texts"));
            foreach (var (language, texts) in files) File.WriteAllText(Path.Combine(path, "texts", language + ".json"), texts);
        }

        /// <summary>
        /// Every session gets a store of its own, so two sessions on one folder do not share saved
        /// values.
        /// </summary>
        public Session Open(bool isDevelopment, string systemLanguage = "en") => new(new Platform
        {
            ContentFolder = path,
            Store = new KeyValueStore(Path.Combine(path, Guid.NewGuid().ToString("N"))),
            IsDevelopment = isDevelopment,
            SystemLanguage = systemLanguage,
        }, seed: 1);

        public void Dispose() => Directory.Delete(path, recursive: true);
    }
}
