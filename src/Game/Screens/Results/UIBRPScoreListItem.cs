/*
 * Builds a single line of the score sheet: icon with stars, title, points and a rule below.
 * ScoreSheet chooses the height from the number of lines, and sizes here follow from it up to a
 * cap. From HighLine upwards the reason is written under the title; below that the line gets a
 * tooltip and a place in the focus order instead.
 */
namespace Game;

/// <summary>A line on the paper that says what a run was worth. Where there is no room for the reason, its tooltip tells it.</summary>
public static class UIBRPScoreListItem
{
    /// <summary>
    /// Width is what the list of the ScoreSheet leaves inside its paper: 640 less 28 on both sides.
    /// </summary>
    private const float Width = 584, HighLine = 70;

    /// <summary>
    /// The count in the title writes the pale colour out again in its tag, so both have to change
    /// together.
    /// </summary>
    private static readonly Color pale = Color.Hex("#6d6076"), rule = Color.Hex("#dcc79c");

    /// <param name="height">A low line shows only the title.</param>
    public static SceneObject Make(QuestScore score, float height)
    {
        // The icon stops growing at 58: a line of 78 would give 70.2 and is capped, a line of 40
        // gives 36.
        var (hasReason, icon) = (height >= HighLine, Math.Min(58, 0.9f * height));
        // The count is added only for a quest without goal scores that was met more than once.
        var title = score.Title + (score.Quest.GoalScore.Count == 0 && score.Count > 1 ? $" <color=#6d6076>×{score.Count}</color>" : "");
        // The entrance moves this inner box and not the line, whose place belongs to the column
        // layout. The stars are centred on the icon's middle at 42: three of them with an icon of
        // 58 stand at 24.6, 42 and 59.4, and a Tier of 0 gives none.
        var box = new SceneObject("Box")
        {
            Rect = UIRect.Fill(),
            Components = [ResultScreen.RiseAfter(0)],
            Children =
            [
                new("Icon") { Rect = At(42, icon, icon), Components = [new Image(score.Quest.QuestIcon) { KeepsShape = true }] },
                .. Enumerable.Range(0, score.Tier).Select(star => new SceneObject("Star")
                {
                    Rect = new()
                    {
                        Anchor = Anchors.Left,
                        AnchoredPosition = new(42 + 0.3f * icon * (star - (score.Tier - 1) / 2f), -0.42f * icon),
                        SizeBeyondAnchors = new(0.36f * icon),
                    },
                    Components = [new Image("hud-star")],
                }),
                new("Title")
                {
                    Rect = Words(hasReason ? 13 : 0, 0.5f * height),
                    Components = [Text(title, TextStyles.OnPaper with { Size = Math.Min(27, 0.56f * height), IsBold = true })],
                },
                new("Points")
                {
                    Rect = new() { Anchor = Anchors.Right, Pivot = Anchors.Right, AnchoredPosition = new(-28, 0), SizeBeyondAnchors = new(110, height) },
                    Components = [new Label("+" + score.Points) { Style = TextStyles.CardName with { Size = Math.Min(32, 0.6f * height) }, Align = TextAlign.Right }],
                },
                new("Rule") { Rect = new() { Anchor = Anchors.Bottom, SizeBeyondAnchors = new(Width - 40, 2) }, Components = [new Image { Color = rule }] },
            ],
        };
        if (hasReason)
            box.Add(new SceneObject("Reason") { Rect = Words(-16, 0.4f * height), Components = [Text(score.Description, TextStyles.OnPaper with { Size = 20, Color = pale })] });
        var line = new SceneObject(score.Quest.QuestType.ToString()) { Rect = new() { SizeBeyondAnchors = new(Width, height) }, Children = [box] };
        if (hasReason) return line;
        var handler = line.Add(new DescriptionHandler());
        handler.Explain(() => [new(score.Title, score.Description)]);
        // Without a focus manager the argument is not evaluated either, so the line then gets no
        // FocusableDescription.
        UIFocusManager.Instance?.SubRegister(line.Add(new FocusableDescription()));
        return line;
    }

    private static UIRect At(float x, float width, float height) => new() { Anchor = Anchors.Left, AnchoredPosition = new(x, 0), SizeBeyondAnchors = new(width, height) };
    /// <summary>
    /// The words run from 92 to 442, and the points begin at 446 (584 - 28 - 110). Widening either
    /// makes them overlap.
    /// </summary>
    private static UIRect Words(float y, float height) =>
        new() { Anchor = Anchors.Left, Pivot = Anchors.Left, AnchoredPosition = new(92, y), SizeBeyondAnchors = new(350, height) };
    private static Label Text(string text, TextStyle style) => new(text) { Style = style, Align = TextAlign.Left, Wraps = false };
}
