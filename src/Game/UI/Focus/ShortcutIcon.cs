namespace Game;

/// <summary>
/// Shows which key or which button of the pad does what stands beside it, as long as it does. Who plays with the mouse mostly sees nothing.
/// </summary>
public sealed class ShortcutIcon : Component
{
    private const float KeySize = 72, KeyEnds = 36, LetterWidth = 20;

    private bool isUseful;

    public eControllerKey controllerKey { get; init; } = eControllerKey.Null;
    public eKeyboardKey keyboardKey { get; init; }

    /// <summary>What those see who play with the mouse.</summary>
    public string mousePicture { get; init; } = "";
    public required Image iconImage { get; init; }
    public required Label letter { get; init; }

    /// <summary>Whether the key does anything now. Left out, it does while nothing covers the screen that it belongs to.</summary>
    public Func<bool>? isHeard { get; init; }

    private bool IsUseful => (isHeard?.Invoke() ?? HasKeys) && !(GoesBack && FocusOrder.Current.IsJustBack) && !Object.Rect!.IsComingIn && Object.GetInParents<Selectable>() is not { CanInteract: false };

    private bool HasKeys
    {
        get
        {
            for (var at = Object; at.Exists; at = at.Parent)
                if (at.Get<FocusManagerBase>() is { IsRunning: true } manager) return manager.IsInFront;
            return UIFocusManager.IsHeard && !(Confirms && UIFocusManager.Instance!.CurrentFocusType is eUIFocusType.Sub or eUIFocusType.Menu);
        }
    }

    private bool GoesBack => GameDataManager.instance.Controls.Device == eInputDevice.Keyboard ? keyboardKey == eKeyboardKey.Backspace : controllerKey == eControllerKey.EastButton;

    /// <summary>The key presses what has the focus, and that may be something in the strip.</summary>
    private bool Confirms => GameDataManager.instance.Controls.Device == eInputDevice.Keyboard ? keyboardKey is eKeyboardKey.Space or eKeyboardKey.Enter : controllerKey == eControllerKey.SouthButton;

    /// <param name="place">The middle of the icon, from the middle of its parent, or from another anchor there.</param>
    public static SceneObject Make(eControllerKey pad, eKeyboardKey key, Vector2 place, Func<bool>? isHeard = null, string mouse = "", Vector2? anchor = null)
    {
        var (image, letter) = (new Image(), new Label { Style = TextStyles.Badge with { Size = 26, Color = TextStyles.Ink, Edge = Color.Clear }, Wraps = false });
        var icon = new ShortcutIcon { controllerKey = pad, keyboardKey = key, iconImage = image, letter = letter, isHeard = isHeard, mousePicture = mouse };
        return new("Shortcut")
        {
            Rect = new() { Anchor = anchor ?? Anchors.Middle, AnchoredPosition = place },
            LocalScale = new(0.7f),
            Components = [icon],
            Children = [new("Icon") { Rect = new(), Components = [image] }, new("Letter") { Rect = new() { SizeBeyondAnchors = Vector2.Zero }, Components = [letter] }],
        };
    }

    /// <summary>How wide a key with these letters is.</summary>
    public static float WidthOf(string name) => Math.Max(KeySize, KeyEnds + LetterWidth * name.Length);

    protected override void OnEnable()
    {
        GameDataManager.OnChangedInputDevice += InputDeviceChanged;
        InputDeviceChanged();
    }

    protected override void OnDisable() => GameDataManager.OnChangedInputDevice -= InputDeviceChanged;

    protected override void OnLateUpdate()
    {
        if (isUseful != IsUseful) InputDeviceChanged();
    }

    private void InputDeviceChanged()
    {
        isUseful = IsUseful;
        var (picture, name) = GameDataManager.instance.Controls.Device switch
        {
            eInputDevice.Null or eInputDevice.Mouse => (mousePicture, ""),
            eInputDevice.Keyboard => Glyph(keyboardKey),
            var pad => Glyph(controllerKey, pad == eInputDevice.XboxController),
        };
        iconImage.Object.Active = letter.Object.Active = isUseful && picture != "";
        if (!iconImage.Object.Active) return;
        letter.Text = name;
        letter.Object.Rect!.AnchoredPosition = new(0, picture == "hud-key" ? 5 : -5);
        iconImage.Picture = Assets.Picture(picture);
        iconImage.Object.LocalScale = new(picture.StartsWith("hud-pad") && name.StartsWith('R') ? -1 : 1, 1); // the right ones are the left ones mirrored
        iconImage.Object.Rect!.Size = picture == "hud-key" ? new(WidthOf(name), KeySize) : iconImage.Picture.Size;
    }

    private static (string Picture, string Letter) Glyph(eKeyboardKey key) => key switch
    {
        eKeyboardKey.Arrow => ("hud-key-arrows", ""),
        eKeyboardKey.Backspace => ("hud-key-back", ""),
        >= eKeyboardKey.A => ("hud-key", Input.LetterOn(Enum.Parse<Key>(key.ToString())).ToString()),
        _ => ("hud-key", key.ToString()),
    };

    /// <summary>The four round buttons are told by their place, the others by what is printed on them.</summary>
    private static (string Picture, string Letter) Glyph(eControllerKey button, bool isXbox) => button switch
    {
        eControllerKey.SouthButton => ("hud-pad-south", ""),
        eControllerKey.EastButton => ("hud-pad-east", ""),
        eControllerKey.WestButton => ("hud-pad-west", ""),
        eControllerKey.NorthButton => ("hud-pad-north", ""),
        eControllerKey.LeftSoulder => ("hud-pad-shoulder", isXbox ? "LB" : "L1"),
        eControllerKey.RightSoulder => ("hud-pad-shoulder", isXbox ? "RB" : "R1"),
        eControllerKey.LeftTrigger => ("hud-pad-trigger", isXbox ? "LT" : "L2"),
        eControllerKey.RightTrigger => ("hud-pad-trigger", isXbox ? "RT" : "R2"),
        eControllerKey.LeftStickButton or eControllerKey.RightStickButton => ("hud-pad-stick", ""),
        eControllerKey.OptionsButton or eControllerKey.SelectButton => ("hud-pad-menu", ""),
        _ => ("", ""),
    };
}

/// <summary>The buttons of a pad that have a picture.</summary>
public enum eControllerKey
{
    SouthButton, EastButton, WestButton, NorthButton, LeftSoulder, RightSoulder, LeftTrigger, RightTrigger, LeftStickButton, RightStickButton, OptionsButton, SelectButton, Null,
}
