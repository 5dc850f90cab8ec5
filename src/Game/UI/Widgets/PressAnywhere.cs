namespace Game;

/// <summary>Lies over something that the player may look at for as long as they like. A press anywhere leads on, and a sign says so.</summary>
public sealed class PressAnywhere : Component
{
    private const float SignScale = 0.7f;

    public required Button Button { get; init; }
    public required SceneObject Sign { get; init; }

    public static PressAnywhere Make()
    {
        var sign = ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Enter, new(0, -360), mouse: "hud-mouse");
        sign.Rect!.SizeBeyondAnchors = new(150, 100); // as wide as the widest key
        sign.Add(new FocusableButton());
        var press = new PressAnywhere { Button = new(), Sign = sign };
        _ = new SceneObject("Press") { Active = false, Rect = UIRect.Fill(0, InfoStrip.Height, 0, 0), Components = [press.Button, press], Children = [sign] };
        return press;
    }

    /// <summary>Waits until the player has seen enough.</summary>
    public Steps WaitForPress()
    {
        var isSeen = false;
        Button.Clicked = () => isSeen = true;
        Object.Active = true;
        Sign.LocalScale = new(SignScale);
        var pulse = Sign.ScaleTo(1.1f * SignScale, 0.6f).Ease(Ease.InOutSine).Loop(backAndForth: true);
        UIFocusManager.Instance?.LeadTo(Button);
        yield return Wait.Until(() => isSeen);
        pulse.Kill();
        UIFocusManager.Instance?.ClearFocus(eUIFocusType.Main);
        Object.Active = false;
    }
}
