using System.Globalization;

namespace Game;

/// <summary>A sheet on which somebody tells something, word by word.</summary>
public sealed class TalePaper : Component
{
    /// <summary>How many letters a comma and the end of a sentence last.</summary>
    private const int Comma = 5, Stop = 9;

    /// <summary>From here on there are scripts without spaces between words.</summary>
    private const char Unspaced = '\u0e00';

    private Routine? telling;

    public required CanvasGroup Group { get; init; }
    public required Label Text { get; init; }

    /// <param name="below">What lies under the text, side by side.</param>
    public static TalePaper Make(params SceneObject[] below)
    {
        const float Height = 330, RowHeight = 96, Margin = 44, Both = RowHeight + 2 * Margin;
        var hasRow = below.Length > 0;
        var (group, text) = (new CanvasGroup { Alpha = 0, CatchesPointer = hasRow }, new Label { Style = TextStyles.Tale });
        var paper = new TalePaper { Group = group, Text = text };
        _ = new SceneObject("Paper")
        {
            Rect = UIRect.Box(1150, 130, 720, hasRow ? Height + 70 : Height),
            Components = [group, new Image("hud-panel-paper"), paper],
            Children = [new("Tale") { Rect = UIRect.Fill(56, 40, 56, hasRow ? Both : 40), Components = [text] }],
        };
        if (!hasRow) return paper;
        paper.Object.Add(new SceneObject("Line") { Rect = Row(Both - Margin / 2, 3, 100), Components = [new Image { Color = Color.Hex("#cdb78c") }] });
        paper.Object.Add(new SceneObject("Row") { Rect = Row(Margin, RowHeight, 56), Components = [new RowLayout(below.Length > 3 ? 16 : 40)], Children = [.. below] });
        return paper;
    }

    /// <summary>Rises into sight, and begins to tell.</summary>
    /// <param name="time">In which everything is told.</param>
    public void Tell(string text, float time)
    {
        Rise(0.5f);
        telling?.Stop();
        telling = Start(Speak(text, time));
    }

    /// <summary>Writes something else in the place of what was told, at once.</summary>
    public void Write(string text)
    {
        telling?.Stop();
        Text.Text = text;
    }

    public void Sink()
    {
        Group.FadeTo(0, 0.3f);
        var rect = Object.Rect!;
        rect.MoveYTo(rect.AnchoredPosition.Y - 20, 0.3f);
    }

    private void Rise(float time)
    {
        const float Way = 10;
        var rect = Object.Rect!;
        var home = rect.AnchoredPosition.Y;
        rect.AnchoredPosition -= new Vector2(0, Way);
        rect.MoveYTo(home, time).Ease(Ease.OutCubic);
        Group.FadeTo(1, time);
    }

    /// <summary>What is not told yet has its place already, but no colour.</summary>
    private Steps Speak(string text, float time)
    {
        var words = Words(text);
        var letter = time / words.Sum(static word => word.Length);
        foreach (var (end, length) in words)
        {
            Text.Text = end < text.Length ? $"{text[..end]}<color=#00000000>{text[end..]}</color>" : text;
            yield return Wait.Seconds(letter * length);
        }
    }

    /// <summary>Where each word ends, and how long it lasts, in letters.</summary>
    private static List<(int End, int Length)> Words(string text)
    {
        List<(int End, int Length)> words = [];
        var length = 0;
        var letters = StringInfo.GetTextElementEnumerator(text);
        while (letters.MoveNext())
        {
            var (letter, end) = (letters.GetTextElement()[0], letters.ElementIndex + letters.GetTextElement().Length);
            length += letter switch { ',' or ';' or ':' or '\u3001' or '\uff0c' => Comma, '.' or '!' or '?' or '\u3002' or '\uff01' or '\uff1f' => Stop, _ => 1 };
            if (end < text.Length && !char.IsWhiteSpace(letter) && letter < Unspaced) continue;
            words.Add((end, length));
            length = 0;
        }
        return words;
    }

    private static UIRect Row(float bottom, float height, float side) =>
        new()
        {
            AnchorMin = Anchors.BottomLeft, AnchorMax = Anchors.BottomRight, Pivot = Anchors.Bottom,
            AnchoredPosition = new(0, bottom), SizeBeyondAnchors = new(-2 * side, height),
        };
}
