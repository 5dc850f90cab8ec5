namespace Game;

/// <summary>Fills texts whose places have names. No text of the game has any yet.</summary>
public static class TextReplacer
{
    /// <summary>Puts texts into the places <c>$[key]</c>; with a prefix or suffix, into <c>$[prefix.key.suffix]</c>.</summary>
    public static string Replace(string text, IReadOnlyDictionary<string, string>? texts, string prefix = "", string suffix = "")
    {
        if (prefix != "") prefix += ".";
        if (suffix != "") suffix = "." + suffix;
        return texts is null ? text : texts.Aggregate(text, (result, entry) => result.Replace($"$[{prefix}{entry.Key}{suffix}]", entry.Value));
    }
}
