namespace Game;

/// <summary>An answer to choose: what the pupil does, and what it costs and brings.</summary>
public sealed class MysteryAnswerBtn : Component
{
    private static readonly Vector2 size = new(560, 170);

    public required Button Button { get; init; }
    public required CanvasGroup Group { get; init; }
    public required Image Plate { get; init; }
    public required Label Text { get; init; }

    /// <summary>The button of the pad that takes it from wherever the focus is.</summary>
    public required eControllerKey Key { get; init; }

    /// <param name="sign">The picture of what it is about.</param>
    /// <param name="place">Of so many answers the how-manieth it is, from 0.</param>
    public static MysteryAnswerBtn Make(string sign, int place, int count)
    {
        const float Pitch = 590, Top = 880;
        var button = new Button { IsInteractable = false };
        var group = new CanvasGroup { Alpha = 0, CatchesPointer = false };
        var plate = new Image("hud-panel-lacquer");
        var words = new CanvasGroup();
        var text = new Label { Style = TextStyles.OnLacquer with { Size = 28, IsBold = true }, Align = TextAlign.Left, Icons = "hud-", MinSize = 20 };
        var (pad, key) = Shortcut(place, count);
        var answer = new MysteryAnswerBtn { Button = button, Group = group, Plate = plate, Text = text, Key = pad };
        _ = new SceneObject($"Answer {place}")
        {
            Rect = UIRect.Box(960 - size.X / 2 + Pitch * (place - (count - 1) / 2f), Top, size.X, size.Y, Anchors.Bottom),
            Components =
            [
                plate, button, group, answer, new FocusableButton(),
                new HoverEffectButton { hoverScale = 1.04f, alphaTarget = words, normalAlpha = 0.8f },
            ],
            Children =
            [
                new("Words")
                {
                    Rect = UIRect.Fill(),
                    Components = [words],
                    Children =
                    [
                        new("Sign") { Rect = UIRect.Box(size, 43, 44, 82, 82), Components = [new Image(sign) { KeepsShape = true }] },
                        new("Text") { Rect = UIRect.Box(size, 144, 20, 380, 130), Components = [text] },
                    ],
                },
                ShortcutIcon.Make(pad, key, new(-size.X / 2 + 92, size.Y / 2 - 6)),
            ],
        };
        return answer;
    }

    public void Appear()
    {
        Plate.Fill = 0;
        Plate.FillTo(1, 0.5f);
        Group.FadeTo(1, 1);
    }

    /// <summary>From now on it can be chosen, or no more.</summary>
    public void Open(bool isOpen) => (Button.IsInteractable, Group.CatchesPointer) = (isOpen, isOpen);

    public void Sink()
    {
        Open(false);
        Group.FadeTo(0, 0.3f);
        var rect = Object.Rect!;
        rect.MoveYTo(rect.AnchoredPosition.Y - 20, 0.3f);
    }

    /// <summary>Left, middle and right have keys of their own.</summary>
    private static (eControllerKey, eKeyboardKey) Shortcut(int place, int count) =>
        place == 0 ? (eControllerKey.WestButton, eKeyboardKey.A)
        : place == count - 1 ? (eControllerKey.EastButton, eKeyboardKey.D)
        : (eControllerKey.NorthButton, eKeyboardKey.S);
}
