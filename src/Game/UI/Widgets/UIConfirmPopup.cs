/*
 * Builds a yes-or-no popup in code and runs it. Make creates the controls, wires the focus and
 * puts everything under one object; MakeNotice alters that result so that a single button is left.
 * Open shows the panel, binds the buttons to this question and starts the entrance, after which
 * Confirm or Close ends it. The component sits on the outer object, while only panel and bgPanel
 * are switched on and off.
 */
namespace Game;

/// <summary>Asks yes or no, or says why something cannot be.</summary>
public sealed class UIConfirmPopup : Component
{
    private const float offsetY = 20, animDuration = 0.3f, dimDuration = 0.15f;

    private float origY;
    /// <summary>
    /// Goes up by one with each Open, so that Confirm can tell whether its question is still the
    /// latest.
    /// </summary>
    private int questions;

    public required SceneObject panel { get; init; }

    /// <summary>Keeps the pointer from everything behind.</summary>
    public required SceneObject bgPanel { get; init; }

    /// <summary>Dims everything behind.</summary>
    public required Image Shade { get; init; }
    public required CanvasGroup canvasGroup { get; init; }
    public required Label messageText { get; init; }
    public required Button confirmBtn { get; init; }
    public required Button cancelBtn { get; init; }
    public required Button xCancelBtn { get; init; }
    public required FocusableButton confirmFocusBtn { get; init; }
    public required FocusableButton cancelFocusBtn { get; init; }

    public static UIConfirmPopup Make()
    {
        // Made ahead of the popup because each is needed twice: as a component in the tree, and
        // for a property or the wiring below.
        var (group, keys, message, cross) = (new CanvasGroup(), new PopupFocusManager(), new Label { Style = TextStyles.OnLacquer with { Size = 38, IsBold = true } }, new Button());
        var (yes, no) = (WordButton.Red("CommonUI/Btn_Yes", UIRect.Box(620, 588, 320, 100)), WordButton.Quiet("CommonUI/Btn_No", UIRect.Box(980, 588, 320, 100)));
        var popup = new UIConfirmPopup
        {
            canvasGroup = group,
            messageText = message,
            confirmBtn = yes,
            cancelBtn = no,
            xCancelBtn = cross,
            confirmFocusBtn = yes.Object.Add(new FocusableButton()),
            cancelFocusBtn = no.Object.Add(new FocusableButton()),
            Shade = new() { Color = TextStyles.Night.WithAlpha(0) },
            bgPanel = new("Behind") { Active = false, Rect = UIRect.Fill(), Components = [new Catcher()] },
            panel = new("Panel")
            {
                Active = false,
                Rect = UIRect.Fill(),
                Components = [group, keys],
                Children =
                [
                    new("Lacquer") { Rect = UIRect.Box(560, 330, 800, 400), Components = [new Image("hud-panel-lacquer")] },
                    new("Message") { Rect = UIRect.Box(640, 392, 640, 170), Components = [message] },
                    new("Cross")
                    {
                        Rect = UIRect.Box(1264, 356, 72, 72),
                        Components = [cross, new UIButtonAnimation()],
                        Children = [new("Picture") { Rect = new() { SizeBeyondAnchors = new(48) }, Components = [new Image("hud-cross")] }],
                    },
                    yes.Object,
                    no.Object,
                ],
            },
        };
        // The default focus and the cancel role both go to the cancel button, the one that
        // MakeNotice keeps.
        popup.cancelFocusBtn.SetDefaultFocus(true);
        keys.Register(popup.confirmFocusBtn);
        keys.Register(popup.cancelFocusBtn);
        keys.SetDefaultCancel(popup.cancelFocusBtn);
        // The new object needs no variable, as the caller reaches it through the Object of the
        // returned popup.
        _ = new SceneObject("Question") { Rect = UIRect.Fill(), Components = [popup], Children = [new("Dark") { Rect = UIRect.Fill(), Components = [popup.Shade] }, popup.bgPanel, popup.panel] };
        return popup;
    }

    /// <summary>Says something about which there is nothing to decide.</summary>
    /// <param name="picture">What it is about.</param>
    public static UIConfirmPopup MakeNotice(string picture)
    {
        var popup = Make();
        popup.confirmBtn.Object.Active = false;
        popup.cancelBtn.Object.Rect!.AnchoredPosition = popup.cancelBtn.Object.Rect.AnchoredPosition with { X = 0 };
        // Only the word changes. The button is still cancelBtn, so pressing it closes the notice
        // without calling onConfirm.
        popup.cancelBtn.Object.GetInChildren<Label>()!.Term = "CommonUI/Btn_Confirm";
        popup.messageText.Object.Rect!.AnchoredPosition -= new Vector2(0, 24); // two lines have room below the picture
        // The picture's middle is at 928 + 64 / 2 = 960, which is also the middle of the lacquer,
        // 560 + 800 / 2.
        popup.panel.Add(new SceneObject("Picture") { Rect = UIRect.Box(928, 374, 64, 64), Components = [new Image(picture) { KeepsShape = true }] });
        return popup;
    }

    /// <summary>
    /// With a null onConfirm, yes merely closes. Opening again while a question is shown replaces
    /// its message and handlers.
    /// </summary>
    public void Open(string message, Action? onConfirm)
    {
        // Suppose this is 1 and onConfirm opens another question: questions is then 2, the
        // comparison in Confirm fails, and the new question stays on screen.
        var question = ++questions;
        bgPanel.Active = panel.Active = true;
        Shade.FadeTo(0.66f, dimDuration).OnRealTime();
        messageText.Text = message;
        confirmBtn.Clicked = Confirm;
        cancelBtn.Clicked = xCancelBtn.Clicked = Close;

        var rect = panel.Rect!;
        // Starts from origY and not from the current Y, so reopening in the middle of the move
        // does not shift the panel for good. With origY at 0 it goes from -20 to 0.
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = origY - offsetY };
        canvasGroup.Alpha = 0;
        rect.MoveYTo(origY, animDuration).Ease(Ease.OutBack).OnRealTime();
        canvasGroup.Entrance = canvasGroup.FadeTo(1, animDuration).Ease(Ease.Linear).OnRealTime();

        void Confirm()
        {
            // A confirm that arrives after the panel has closed must not run the action.
            if (!panel.Active) return;
            onConfirm?.Invoke();
            if (question == questions) Close(); // the answer may have led to another question
        }
    }

    public void Close()
    {
        // The panel vanishes at once, whereas the shade lies outside both objects and can still
        // fade out.
        panel.Active = bgPanel.Active = false;
        Shade.FadeTo(0, dimDuration).OnRealTime();
    }

    protected override void OnCreate() => origY = panel.Rect!.AnchoredPosition.Y;
}
