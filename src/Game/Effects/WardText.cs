namespace Game;

/// <summary>Puts the texts of effects together, each of which is only a part of a sentence.</summary>
internal static class WardText
{
    /// <summary>All that a ward does. Each effect is a sentence of its own, so everybody sees where a condition ends.</summary>
    public static string Sentences(IEnumerable<string> parts)
    {
        var text = string.Join(Texts["CommonUI/Separator_Effects"], Once(parts).Select(Capitalised).Where(static sentence => sentence.Length > 0));
        return text.Length == 0 ? "" : text + Texts["CommonUI/Separator_End"];
    }

    /// <summary>What belongs together within a sentence: what an attack brings, or all that hangs on one condition.</summary>
    public static string Join(IEnumerable<string> parts) => string.Join(Texts["CommonUI/Separator_Parts"], Once(parts));

    /// <summary>What a ward does, and behind it what the field adds once.</summary>
    public static string WithGain(string part, int gained) => gained == 0 ? part : $"{part} ({gained:+0;-0})";

    /// <summary>When or for whom, and then what: "at turn start:" and "gain 5 shield".</summary>
    public static string Lead(params IEnumerable<string> parts) => string.Join(Texts["CommonUI/Separator_Prefix"], parts.Where(static part => part.Length > 0));

    /// <summary>With a capital behind its marks; empty when it has nothing else.</summary>
    public static string Capitalised(string text)
    {
        var first = 0;
        while (text.AsSpan(first) is ['<', ..] && text.IndexOf('>', first) is >= 0 and var end) first = end + 1;
        return first == text.Length ? "" : $"{text[..first]}{char.ToUpperInvariant(text[first])}{text[(first + 1)..]}";
    }

    /// <summary>What happens several times is told once, with its number.</summary>
    private static IEnumerable<string> Once(IEnumerable<string> parts) =>
        parts.Where(static part => part.Length > 0).CountBy(static part => part)
            .Select(static part => part.Value == 1 ? part.Key : Texts.Format("DeckDesc/Deck_Repeated", part.Key, part.Value));
}
