using System.Text;

namespace Game;

/// <summary>Makes one sentence of what the effects of a ward say, each of which is only a part of it.</summary>
public static class WardText
{
    public static string Join(IEnumerable<string> parts)
    {
        var sentence = new StringBuilder();
        foreach (var part in parts)
        {
            if (part.Length == 0) continue;
            if (sentence.Length > 0) sentence.Append(Texts[sentence[^1] is ':' or '：' ? "CommonUI/Separator_Prefix" : "CommonUI/Separator_Effects"]);
            sentence.Append(part);
        }
        if (sentence.Length == 0) return "";
        var first = FirstLetter(sentence);
        sentence[first] = char.ToUpperInvariant(sentence[first]);
        return sentence.Append(Texts["CommonUI/Separator_End"]).ToString();
    }

    /// <summary>The first one behind any tags.</summary>
    private static int FirstLetter(StringBuilder text)
    {
        var at = 0;
        while (at < text.Length - 1 && text[at] == '<')
        {
            while (at < text.Length - 1 && text[at] != '>') at++;
            if (at < text.Length - 1) at++;
        }
        return at;
    }
}
