using System.Text.RegularExpressions;

namespace Game;

/// <summary>Dresses the text of a ward for paper: figures and the words that are explained are bold, and what an upgrade changes is green.</summary>
public static partial class CardText
{
    public static string Of(string text) => Keyword.Replace(Figure.Replace(text.Replace("#00FF00", "#2c7a50"), "<b>$0</b>"), "$1<b>$2</b>$3");

    /// <summary>A number outside of tags.</summary>
    [GeneratedRegex(@"[+-]?\d+([.,]\d+)?%?(?![^<]*>)")]
    private static partial Regex Figure { get; }

    /// <summary>Its colour alone would not be seen by everybody.</summary>
    [GeneratedRegex("(<link=[^>]*>)(.*?)(</link>)")]
    private static partial Regex Keyword { get; }
}
