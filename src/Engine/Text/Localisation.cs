using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>The game's texts in the language of the player. A term is a category and a key: <c>"Battle/Turn_Panel_Player"</c>.</summary>
public sealed class Localisation
{
    /// <summary>The languages of the game: the code, which is also the name of the file, and the English name.</summary>
    public static readonly (string Code, string Name)[] Languages =
    [
        ("ko", "Korean"), ("en", "English"), ("ja", "Japanese"), ("zh-Hans", "ChineseSimplified"),
        ("zh-Hant", "ChineseTraditional"), ("de", "German"), ("th", "Thai"),
    ];

    private static readonly NumberFormatInfo withComma = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "." };

    private readonly Session session;
    private readonly HashSet<string> missing = [];
    private readonly Lazy<Dictionary<string, string>> english;
    private Lazy<Dictionary<string, string>> texts;

    internal Localisation(Session session)
    {
        this.session = session;
        english = texts = new(() => Read("en"));
    }

    /// <summary>All shown texts are to be made again. Labels that show a term have done so.</summary>
    public event Action? LanguageChanged;

    /// <summary>The code of the language in use. An unknown one is logged and changes nothing.</summary>
    public string Language
    {
        get;
        set
        {
            if (value == field) return;
            if (!Languages.Any(l => l.Code == value))
            {
                session.Log.Error($"[Localisation] There is no language \"{value}\".");
                return;
            }
            field = value;
            texts = value == "en" ? english : new(() => Read(value));
            foreach (var label in session.Scenes.FindAll<Label>(includeInactive: true)) label.LanguageChanged();
            if (LanguageChanged is not null) session.Log.Guard(LanguageChanged);
        }
    } = "en";

    /// <summary>How the language in use writes numbers: "1.5" in English, "1,5" in German.</summary>
    public NumberFormatInfo Numbers => Language == "de" ? withComma : NumberFormatInfo.InvariantInfo;

    /// <summary>The English name of the machine's language, as in <see cref="Languages"/>; its code when the game does not speak it.</summary>
    public string SystemLanguage
    {
        get
        {
            var code = session.Platform.SystemLanguage;
            if (code is "zh-TW" or "zh-HK" or "zh-MO") code = "zh-Hant";
            else if (code.StartsWith("zh") && !code.StartsWith("zh-Hant")) code = "zh-Hans";
            foreach (var (known, name) in Languages)
                if (code.StartsWith(known, StringComparison.OrdinalIgnoreCase)) return name;
            return code;
        }
    }

    /// <summary>Speaks the machine's language, or English where the game does not know it.</summary>
    public void FollowMachine() => Language = Array.Find(Languages, language => language.Name == SystemLanguage).Code ?? "en";

    /// <summary>
    /// The text of a term; English where the language lacks it. A term that nobody wrote is logged once and shows itself while
    /// the game is being made, and nothing to players.
    /// </summary>
    public string this[string term]
    {
        get
        {
            if (texts.Value.TryGetValue(term, out var text) || english.Value.TryGetValue(term, out text)) return text;
            if (missing.Add(term)) session.Log.Error($"[Localisation] Nobody wrote \"{term}\".");
            return session.Platform.IsDevelopment ? term : "";
        }
    }

    /// <summary>True for a term that somebody wrote, also when its text is empty.</summary>
    public bool Has(string term) => english.Value.ContainsKey(term) || texts.Value.ContainsKey(term);

    /// <summary>The text of a term with its numbered places filled, as <see cref="Fill"/> does it.</summary>
    public string Format(string term, params ReadOnlySpan<object?> values) => Fill(this[term], Numbers, values);

    /// <summary>
    /// Puts values into the places <c>{0}</c>, <c>{1}</c> of a text. Never fails: a place without a value stays empty, and any other
    /// brace is left as it stands. Numbers are written as short as they can be.
    /// </summary>
    public static string Fill(string text, params ReadOnlySpan<object?> values) => Fill(text, NumberFormatInfo.InvariantInfo, values);

    private static string Fill(string text, NumberFormatInfo numbers, ReadOnlySpan<object?> values)
    {
        if (!text.Contains('{')) return text;
        var filled = new StringBuilder(text.Length + 16);
        for (var at = 0; at < text.Length; at++)
        {
            var end = text[at] == '{' ? text.IndexOf('}', at) : -1;
            if (end < 0 || !int.TryParse(text.AsSpan(at + 1, end - at - 1), NumberStyles.None, null, out var place))
            {
                filled.Append(text[at]);
                continue;
            }
            if (place < values.Length) filled.Append(numbers, $"{values[place]}");
            at = end;
        }
        return filled.ToString();
    }

    /// <summary>What keeps the texts of a language from being read, or null.</summary>
    public ContentFault? FaultOf(string language) => Read(language, out _);

    private Dictionary<string, string> Read(string language)
    {
        if (Read(language, out var found) is { } fault) session.Log.Error($"[Localisation] The texts of \"{language}\" cannot be read: {fault.Message}");
        return found;
    }

    private ContentFault? Read(string language, out Dictionary<string, string> found)
    {
        var path = Path.Combine(session.Platform.ContentFolder, "texts", language + ".json");
        byte[] content = [];
        found = [];
        try
        {
            content = File.ReadAllBytes(path);
            found = JsonSerializer.Deserialize<Dictionary<string, string>>(content) ?? [];
            return null;
        }
        catch (JsonException fault)
        {
            return ContentFault.In(path, content, fault);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return new ContentFault(path, 1, 1, fault.Message);
        }
    }
}
