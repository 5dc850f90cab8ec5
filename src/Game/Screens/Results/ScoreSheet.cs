/*
 * Builds the paper for a run's scores and fills it as a timed sequence. Make wires up the objects
 * and hands back the component, whose list, total panel and number Write needs later. Write adds a
 * line per score with UIBRPScoreListItem, then brings in the total and counts it up from zero.
 * UIBattleResultPanel waits for Write to end before it shows the experience, so the pauses in here
 * also hold back the rest of the page.
 */
namespace Game;

/// <summary>The paper on which the quests of a run are added up.</summary>
public sealed class ScoreSheet : Component
{
    private const float HighestLine = 78, CountTime = 0.5f, LinePause = 0.14f;

    /// <summary>Each line sounds a step higher: d f g a c, in semitones.</summary>
    private static readonly int[] ladder = [0, 3, 5, 7, 10];

    /// <summary>Where the lines stand below each other.</summary>
    public required SceneObject brpResultScoreListPanel { get; init; }
    public required SlideInUI brpResultAllScorePanel { get; init; }
    public required Label brpResultAllScoreValTxt { get; init; }

    public static ScoreSheet Make()
    {
        var list = new SceneObject("Lines") { Rect = UIRect.Fill(28, 27, 28, 70), Components = [new ColumnLayout { Align = Anchors.Top }] };
        var rise = ResultScreen.Rise(60);
        var total = new Label("+0") { Style = TextStyles.Button with { Size = 44, Color = TextStyles.PaleGold }, Align = TextAlign.Right, Wraps = false };
        var sheet = new ScoreSheet { brpResultScoreListPanel = list, brpResultAllScorePanel = rise, brpResultAllScoreValTxt = total };
        _ = new SceneObject("Scores")
        {
            Rect = UIRect.Box(720, 184, 640, 656),
            Components = [new Image("hud-panel-paper"), sheet, ResultScreen.RiseAfter(1.2f)],
            Children =
            [
                list,
                new("Total")
                {
                    Rect = new() { Anchor = Anchors.Bottom, SizeBeyondAnchors = new(680, 112) },
                    Components = [new Image("hud-button-normal"), rise],
                    Children =
                    [
                        new("Word")
                        {
                            Rect = UIRect.Fill(58, 0, 250, 6),
                            Components = [new Label { Term = "Battle/Result_Total", Style = TextStyles.Button with { Size = 44 }, Align = TextAlign.Left }],
                        },
                        new("Number") { Rect = UIRect.Fill(440, 0, 58, 6), Components = [total] },
                    ],
                },
            ],
        };
        return sheet;
    }

    /// <summary>Writes line after line, and the total below them.</summary>
    public Steps Write(RunResult result)
    {
        // Without scores a notice takes the place of the lines, and the sequence ends before the
        // total is brought in or counted.
        if (result.Scores.Count == 0)
        {
            Object.Add(new SceneObject("Nothing yet")
            {
                Rect = UIRect.Fill(90, 90, 90, 120),
                Components = [new Label { Term = "Battle/Result_Empty", Style = TextStyles.Tale }, ResultScreen.RiseAfter(0)],
            });
            yield return Wait.Seconds(1);
            yield break;
        }
        // The height is shared out once, before the first line, so that all lines are equally
        // high. In a list 559 high, seven lines get the full 78, while eight get about 69.9 and so
        // lose their written reason.
        var (scores, height) = (result.Scores, brpResultScoreListPanel.Rect!.Size.Y);
        for (var i = 0; i < scores.Count; i++)
        {
            brpResultScoreListPanel.Add(UIBRPScoreListItem.Make(scores[i], Math.Min(HighestLine, height / scores.Count)));
            // The whole-number division adds an octave after every five lines: line index 6 takes
            // ladder[1], so the pitch is 2^(3/12 + 1), about 2.38.
            AudioController.PlayUISound(new("count"), pitch: MathF.Pow(2, ladder[i % ladder.Length] / 12f + i / ladder.Length));
            yield return Wait.Seconds(LinePause);
        }
        yield return Wait.Seconds(0.3f);

        brpResultAllScorePanel.PlayAnimation();
        AudioController.PlaySound(AudioController.Sounds.nodeSelect);
        yield return Wait.Seconds(brpResultAllScorePanel.duration);
        var shown = 0f;
        // The tween reads and writes its progress through shown. The wait below lasts as long, so
        // the caller goes on only when the number stands.
        TweenKinds.Number(this, CountTime, () => shown, Show, result.Total).Ease(Ease.Linear);
        yield return Wait.Seconds(CountTime);

        void Show(float points)
        {
            shown = points;
            // The cast drops the fraction, so 41.9 still reads +41.
            brpResultAllScoreValTxt.Text = "+" + (int)points;
        }
    }
}
