/*
 * Builds the panel for choosing a control scheme and passes each choice on to the game's
 * ControlScheme. Make creates the entries and the board; OnCreate ties each button to the enum
 * value of its index; OnEnable shows the scheme in force each time the panel opens. A click either
 * is refused or goes through Select, which marks the entry, and then to Controls.Choose.
 * Confirming therefore only closes the panel and has nothing to store.
 */
namespace Game;

/// <summary>Asks what the player plays with. The answer counts at once.</summary>
public sealed class SettingControlsManager : Component
{
    /// <summary>In the order of <see cref="eSelectInputType"/>.</summary>
    public required SettingControlListItem[] scpListItems { get; init; }
    public required Button scpConfirmBtn { get; init; }
    public required SceneObject Board { get; init; }

    /// <summary>
    /// Fetched anew on each use, so no scheme of an earlier GameDataManager is held.
    /// </summary>
    private static ControlScheme Controls => GameDataManager.instance.Controls;

    public static SettingControlsManager Make()
    {
        var confirm = WordButton.Red("CommonUI/Btn_Confirm", UIRect.Box(800, 806, 320, 92));
        confirm.Object.Add(new FocusableButton());
        // The index of an entry is cast to eSelectInputType when it is clicked and compared with
        // it in Select, so an entry moved out of order would choose another scheme than it names.
        SettingControlListItem[] items =
        [
            SettingControlListItem.Make("Setting/Input_Mouse", Place(0), Icon(Picture("hud-mouse", 0, 72))),
            SettingControlListItem.Make("Setting/Input_Keyboard", Place(1), Icon(Picture("hud-key", 0, 72), Letter())),
            SettingControlListItem.Make("Setting/Input_Controller", Place(2), Icon(Picture("hud-pad-south", 0, 72))),
            SettingControlListItem.Make("Setting/Input_Auto", Place(3), Icon(Picture("hud-mouse", -24, 52), Picture("hud-pad-south", 26, 52))),
        ];
        // Apart from the root, so that it can grow from nothing while the dark image on the root
        // covers the screen at full size.
        var board = new SceneObject("Board")
        {
            Rect = UIRect.Fill(),
            Components = [new CanvasGroup()],
            Children =
            [
                new("Lacquer") { Rect = UIRect.Box(560, 130, 800, 800), Components = [new Image("hud-panel-lacquer"), new Catcher()] },
                new("Heading")
                {
                    Rect = UIRect.Box(660, 160, 600, 72),
                    Components = [new Label { Term = "Setting/Btn_Controls", Style = TextStyles.PanelHeading with { Size = 40 } }],
                },
                .. items.Select(static item => item.Object),
                confirm.Object,
            ],
        };
        var manager = new SettingControlsManager { scpListItems = items, scpConfirmBtn = confirm, Board = board };
        // Starts inactive, since enabling it opens the panel. It must hang below a SettingManager
        // before OnCreate runs, which looks for one among its parents.
        _ = new SceneObject("Controls")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [manager, new Image { Color = TextStyles.Night.WithAlpha(0.6f) }, new Catcher()],
            Children = [board],
        };
        return manager;

        static UIRect Place(int line) => UIRect.Box(630, 256 + 132 * line, 660, 120);
        // Measured against 660 by 120, the same size that SettingControlListItem.Make uses for its
        // other children.
        static SceneObject Icon(params ReadOnlySpan<SceneObject> pictures) => new("Icon") { Rect = UIRect.Box(new(660, 120), 34, 10, 100, 100), Children = pictures };
        static SceneObject Picture(string name, float x, float size) => new(name) { Rect = UIRect.At(x, 0, size, size), Components = [new Image(name)] };
        static SceneObject Letter() => new("Letter")
        {
            Rect = UIRect.At(0, 5, 0, 0),
            Components = [new Label("A") { Style = TextStyles.Badge with { Size = 26, Color = TextStyles.Ink, Edge = Color.Clear } }],
        };
    }

    protected override void OnCreate()
    {
        // Each pass of the loop has its own value, so each handler keeps the index of its own
        // entry.
        foreach (var (value, item) in scpListItems.Index()) item.scpItemBtn.Clicked = () => OnClickSelectControlListItem((eSelectInputType)value);
        scpConfirmBtn.Clicked = Object.GetInParents<SettingManager>()!.CloseSettingController;
    }

    protected override void OnEnable()
    {
        // Read at each opening, so the marks follow the scheme in force. At once, because nothing
        // has been chosen just now.
        Select(Controls.InForce, atOnce: true);
        // Set back to zero before the tween, or a second opening would start at full size and show
        // no growth.
        Board.LocalScale = Vector2.Zero;
        Board.Get<CanvasGroup>()!.Entrance = Board.ScaleTo(1, 0.3f).Ease(Ease.OutBack).OnRealTime();
    }

    private void OnClickSelectControlListItem(eSelectInputType scheme)
    {
        // The controller is the only scheme that needs a device to be there. Without a pad the
        // method ends before Select and Choose, so the earlier scheme stays both marked and in
        // force. Auto is accepted without a pad.
        if (scheme == eSelectInputType.Controller && Input.Pad == PadKind.None)
        {
            scpListItems[(int)scheme].Refuse();
            return;
        }
        Select(scheme, atOnce: false);
        Controls.Choose(scheme);
    }

    private void Select(eSelectInputType chosen, bool atOnce)
    {
        // Heard on both ways into this method, when the panel opens and when an entry is chosen.
        AudioController.PlaySound(AudioController.Sounds.rewardSelect);
        foreach (var (value, item) in scpListItems.Index())
        {
            // Goes through all entries and not only the new one, because the entry chosen before
            // has to lose its mark and its default focus. With Keyboard in second place, index 1
            // gets both and the others give them up.
            var isChosen = value == (int)chosen;
            item.SetSelected(isChosen, atOnce);
            item.Object.Get<FocusableButton>()!.SetDefaultFocus(isChosen);
        }
    }
}
