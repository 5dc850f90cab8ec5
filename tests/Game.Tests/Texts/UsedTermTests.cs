using System.Text.Json;
using System.Text.RegularExpressions;

namespace Game.Tests;

/// <summary>Finds texts that seven translators keep and no player will ever read.</summary>
public partial class UsedTermTests
{
    /// <summary>The names of the achievements. Whoever keeps count of them shows them too, and takes the texts from here.</summary>
    private const string ForOthers = "Achievement/";

    private static readonly string root = FindRoot();

    [Fact]
    public void EveryTextIsAskedForSomewhere()
    {
        var terms = JsonDocument.Parse(File.ReadAllText(Path.Combine(root, "content/texts/en.json"))).RootElement.EnumerateObject().Select(t => t.Name).ToList();
        var sources = Sources();
        var words = Word().Matches(sources).Select(m => m.Groups[1].Value).ToHashSet();
        var askedFor = words.Where(w => w.Contains('{') || w.EndsWith('_')).Select(AsPattern).ToList();
        Assert.DoesNotContain(terms, t => !t.StartsWith(ForOthers) && !IsAskedFor(t) && !IsAskedFor(t[(t.IndexOf('/') + 1)..]));

        bool IsAskedFor(string term) => words.Contains(term) || askedFor.Any(p => p.IsMatch(term));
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

    /// <summary>A term as it stands in code and data, with its category or without, and maybe with holes.</summary>
    [GeneratedRegex("\"(\\w(?:\\{[^{}\"\\n]*\\}|[^\"\\s{}])*)\"")]
    private static partial Regex Word();

    [GeneratedRegex(@"\{[^{}]*\}")]
    private static partial Regex Hole();
}
