/*
 * One row of the watch panel, with the number and text of a single watch's rule. Make builds it at
 * its place in one of two columns, and SetInForce later shows whether the chosen watch includes
 * it. The row remembers its last state, so stepping by one watch repaints just the rows that
 * change.
 */
namespace Game;

/// <summary>What a watch makes harder.</summary>
public sealed class DifficultyListItem : Component
{
    private static readonly Color lit = Color.Hex("#43345c"), dark = Color.Hex("#1b1636").WithAlpha(0.7f), grey = Color.Hex("#8b86a8");

    /// <summary>
    /// Null until the first call of SetInForce. Null equals neither true nor false, so that first
    /// call paints the row either way.
    /// </summary>
    private bool? isInForce;

    public required Image dlpItemBgImg { get; init; }
    public required Image Edge { get; init; }
    public required Label Number { get; init; }
    public required Label dlpItemTxt { get; init; }

    /// <param name="watch">1 to 20; the first ten stand on the left.</param>
    public static DifficultyListItem Make(int watch)
    {
        // Watch 1 is row 0 on the left and watch 10 row 9; watch 11 starts again at row 0 on the
        // right, and watch 20 ends at row 9.
        var (isLeft, row) = (watch <= 10, (watch - 1) % 10);
        var (ground, edge) = (new Image(), new Image { Color = Color.Hex("#eeb145") });
        var number = new Label(watch.ToString()) { Style = TextStyles.Figure with { Size = 22 }, Wraps = false };
        var text = new Label { Term = "Title/AbyssLevel_" + watch, Style = TextStyles.OnLacquer with { Size = 24 }, Align = TextAlign.Left };
        var item = new DifficultyListItem { dlpItemBgImg = ground, Edge = edge, Number = number, dlpItemTxt = text };
        // Rows lie 66 apart from 206 on, so row 9 is at 800. The delay grows by 0.02 a row, and
        // the column comes in from row 0 on.
        _ = new SceneObject("Rule " + watch)
        {
            Rect = UIRect.Box(isLeft ? 70 : 1330, 206 + 66 * row, 520, 58, isLeft ? Anchors.Left : Anchors.Right),
            Components =
            [
                item, ground,
                new SlideInUI { direction = isLeft ? SlideDirection.LeftToRight : SlideDirection.RightToLeft, slideDistance = 60, duration = 0.3f, delay = 0.02f * row },
            ],
            Children =
            [
                new("Edge") { Rect = UIRect.Box(new(520, 58), 0, 0, 6, 58), Components = [edge] },
                new("Number") { Rect = UIRect.Box(new(520, 58), 14, 0, 56, 58), Components = [number] },
                new("Text") { Rect = UIRect.Fill(74, 0, 10, 0), Components = [text] },
            ],
        };
        return item;
    }

    public void SetInForce(bool isOn)
    {
        if (isInForce == isOn) return;
        isInForce = isOn;
        // The ground fades over, while edge, number and text switch at once.
        dlpItemBgImg.ColorTo(isOn ? lit : dark, 0.2f);
        Edge.Enabled = isOn;
        Number.Color = isOn ? TextStyles.PaleGold : grey;
        dlpItemTxt.Color = isOn ? TextStyles.Paper : grey;
    }
}
