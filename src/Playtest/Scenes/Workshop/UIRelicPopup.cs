/*
 * Presents one relic over a darkened view until the confirm button is clicked. Make builds the
 * popup inactive, with a heading only if a term is given; each Show then replaces the relic card
 * and the click handler, so one popup can serve many relics.
 */
namespace Playtest;

/// <summary>Shows a relic that somebody has come by, until it has been looked at.</summary>
internal sealed class UIRelicPopup : Component
{
    public required SceneObject Row { get; init; }
    public required Button ConfirmBtn { get; init; }

    /// <param name="heading">The term above the relic, if there is one.</param>
    public static UIRelicPopup Make(string heading = "")
    {
        var (row, confirm) = (new SceneObject("Row") { Rect = UIRect.At(0, 40, 0, 0) }, WordButton.Red("CommonUI/Btn_Confirm", UIRect.Box(800, 800, 320, 100)));
        var popup = new UIRelicPopup { Row = row, ConfirmBtn = confirm };
        _ = new SceneObject("Relic popup")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [popup, new Image { Color = TextStyles.Night.WithAlpha(0.66f) }, new Catcher()],
            Children =
            [
                new("Heading") { Rect = UIRect.Box(460, 120, 1000, 90), Components = heading == "" ? [] : [new Label { Term = heading, Style = TextStyles.CardName with { Size = 56, Color = TextStyles.BrightPaper } }] },
                row,
                confirm.Object,
            ],
        };
        return popup;
    }

    public void Show(RelicSO relic, Action? onConfirm = null)
    {
        Object.Active = true;
        // Walks a copy, so that destroying a card cannot disturb the list being walked.
        foreach (var old in Row.Children.ToArray()) old.Destroy();
        Row.Add(RelicCard.Shown(relic));
        ConfirmBtn.Clicked = () =>
        {
            // Hidden before the callback runs, so a callback that shows the next relic in this
            // same popup is not undone.
            Object.Active = false;
            onConfirm?.Invoke();
        };
    }
}
