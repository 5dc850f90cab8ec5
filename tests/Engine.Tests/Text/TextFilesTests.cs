using System.Text.Json;
using System.Text.RegularExpressions;

namespace Engine.Tests;

/// <summary>Reads every text of the game, so that a slip of a translator is found here and not by a player.</summary>
public partial class TextFilesTests
{
    private static readonly Dictionary<string, string> english = Read("en");

    public static TheoryData<string> Codes => [.. Localisation.Languages.Select(l => l.Code)];

    [Theory, MemberData(nameof(Codes))]
    public void EveryLanguageHasTheSameTermsPlacesAndLinks(string language)
    {
        var texts = Read(language);
        Assert.Equal(english.Keys, texts.Keys);

        var faults = texts.Where(t => Signs(t.Value) != Signs(english[t.Key]) || IsMissing(t.Key, t.Value)).Select(t => $"{t.Key}: {t.Value}");
        Assert.Empty(faults);
    }

    [Theory, MemberData(nameof(Codes))]
    public void NoTagIsBroken(string language) =>
        Assert.Empty(Read(language).Where(t => Markup.Plain(t.Value).AsSpan().IndexOfAny('<', '>') >= 0 || Opened().Count(t.Value) != Closed().Count(t.Value)).Select(t => t.Key));

    [Fact]
    public void EveryThaiWordIsListedSoThatLinesCanEndBehindIt()
    {
        using var session = TestSession.New();
        var breaks = new WordBreaks();
        var unknown = Read("th").Where(t => ThaiStretch().Matches(Markup.Plain(t.Value)).SelectMany(m => breaks.CutThai(m.Value)).Any(w => w.Length == 1 && w != "ก"));
        Assert.Empty(unknown.Select(t => $"{t.Key}: {t.Value}"));
    }

    /// <summary>Only what stands between two texts may be nothing in one language and something in another.</summary>
    private static bool IsMissing(string term, string text) => text == "" && english[term] != "" && !term.StartsWith("CommonUI/Separator_");

    /// <summary>What has to be the same in every language, in any order.</summary>
    private static string Signs(string text) => string.Join(' ', Sign().Matches(text).Select(m => m.Value).Order());

    private static Dictionary<string, string> Read(string language) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "content", "texts", language + ".json")))!;

    [GeneratedRegex(@"\{\w+\}|<link=""\w+"">")]
    private static partial Regex Sign();

    [GeneratedRegex("<link=")]
    private static partial Regex Opened();

    [GeneratedRegex("</link>")]
    private static partial Regex Closed();

    [GeneratedRegex(@"[\u0e01-\u0e4e]+")]
    private static partial Regex ThaiStretch();
}
