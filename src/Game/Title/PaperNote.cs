/*
 * Makes a sheet that lies over the whole screen and starts out inactive. Open and Close do no more
 * than switch its scene object on and off, so the same note with its writing can be shown again
 * and again. The cross, the ground behind the paper and the cancel key all lead to Close.
 */
namespace Game;

/// <summary>A sheet of paper with something to read. A press anywhere puts it away.</summary>
public sealed class PaperNote : Component
{
    public required FocusableButton CloseBtn { get; init; }

    /// <param name="dark">How much the paper hides of what lies behind it.</param>
    public static PaperNote Make(string name, UIRect place, float dark, params ReadOnlySpan<SceneObject> writing)
    {
        var (keys, cross, anywhere) = (new PopupFocusManager(), new Button(), new Button());
        var note = new PaperNote { CloseBtn = new FocusableButton() };
        // Two buttons share one handler: the cross on the paper, and the one on the ground that
        // fills the screen.
        cross.Clicked = anywhere.Clicked = note.Close;
        keys.Register(note.CloseBtn);
        // Cancel goes to the close button, which has to be registered with the same focus manager.
        keys.SetDefaultCancel(note.CloseBtn);
        _ = new SceneObject(name)
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [new Image { Color = TextStyles.Night.WithAlpha(dark) }, anywhere, note, keys],
            Children =
            [
                new("Paper")
                {
                    Rect = place,
                    Components = [new Image("hud-panel-paper"), new SlideInUI { slideDistance = 40, direction = SlideDirection.BottomToTop, duration = 0.3f }],
                    Children =
                    [
                        .. writing,
                        new("Close")
                        {
                            Rect = new() { Anchor = Anchors.TopRight, AnchoredPosition = new(-46, -46), SizeBeyondAnchors = new(72) },
                            Components = [cross, note.CloseBtn, new UIButtonAnimation()],
                            Children = [new("Cross") { Rect = new() { SizeBeyondAnchors = new(44) }, Components = [new Image("hud-cross")] }],
                        },
                    ],
                },
            ],
        };
        return note;
    }

    public void Open()
    {
        AudioController.PlayUISound(AudioController.Sounds.messageOpen);
        Object.Active = true;
    }

    /// <summary>
    /// Does no harm to a note that is already closed; the pupils' panel calls it at each choice
    /// without asking.
    /// </summary>
    public void Close() => Object.Active = false;
}
