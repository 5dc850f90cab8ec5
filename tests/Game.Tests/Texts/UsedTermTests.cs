using System.Text.Json;
using System.Text.RegularExpressions;

namespace Game.Tests;

/// <summary>Finds texts that seven translators keep and no player will ever read.</summary>
public partial class UsedTermTests
{
    /// <summary>Texts of screens that are on their way. A line goes when its screen arrives.</summary>
    private static readonly string[] onTheirWay =
    [
        "Achievement/", "CommonUI/Btn_Previous", "DeckDesc/", "Setting/", "WeaponSO/",
    ];

    private static readonly string root = FindRoot();

    [Fact]
    public void EveryTextIsAskedForSomewhere()
    {
        var terms = JsonDocument.Parse(File.ReadAllText(Path.Combine(root, "content/texts/en.json"))).RootElement.EnumerateObject().Select(t => t.Name).ToList();
        var sources = Sources();
        var words = Quoted().Matches(sources).Select(m => m.Groups[1].Value).ToHashSet();
        var askedFor = words.Where(w => Term().IsMatch(w)).Select(AsPattern).ToList();
        var unused = terms.Where(t => !sources.Contains(t) && !askedFor.Any(p => p.IsMatch(t)) && !words.Contains(t[(t.IndexOf('/') + 1)..])).ToList();

        var forgotten = unused.Where(t => !onTheirWay.Any(t.StartsWith)).ToList();
        var arrived = onTheirWay.Where(o => !unused.Any(t => t.StartsWith(o))).ToList();
        Assert.Empty(forgotten);
        Assert.Empty(arrived);
    }

    /// <summary>All code and data in one piece.</summary>
    private static string Sources()
    {
        string[] code = ["src/Game", "src/PaperWard"];
        var files = code.SelectMany(folder => Directory.EnumerateFiles(Path.Combine(root, folder), "*.cs", SearchOption.AllDirectories)).Where(f => !f.Contains("/obj/"))
            .Concat(Directory.EnumerateFiles(Path.Combine(root, "content/data"), "*.json", SearchOption.AllDirectories));
        return string.Join('\n', files.Select(File.ReadAllText));
    }

    /// <summary><c>"EnemyName/Name_{id}"</c> asks for every name; so does <c>"EnemyName/Name_" + id</c>.</summary>
    private static Regex AsPattern(string word)
    {
        var parts = Hole().Split(word).Select(Regex.Escape);
        return new Regex("^" + string.Join(".+", parts) + (word.EndsWith('_') ? ".+$" : "$"));
    }

    private static string FindRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "PaperWard.slnx"))) folder = folder.Parent!;
        return folder.FullName;
    }

    [GeneratedRegex("\"([^\"\\n]+)\"")]
    private static partial Regex Quoted();

    [GeneratedRegex("^[A-Z][A-Za-z]+/")]
    private static partial Regex Term();

    [GeneratedRegex(@"\{[^{}]*\}")]
    private static partial Regex Hole();
}
