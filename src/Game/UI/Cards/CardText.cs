using System.Text.RegularExpressions;

namespace Game;

/// <summary>Dresses the text of a ward for paper: figures are bold, and what an upgrade changes is green.</summary>
public static partial class CardText
{
    public static string Of(string text) => Figure.Replace(text.Replace("#00FF00", "#2c7a50"), "<b>$0</b>");

    /// <summary>A number outside of tags.</summary>
    [GeneratedRegex(@"[+-]?\d+([.,]\d+)?%?(?![^<]*>)")]
    private static partial Regex Figure { get; }
}
