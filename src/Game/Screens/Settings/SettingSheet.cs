/*
 * Builds the object tree of the settings page and returns its SettingPC, through which the
 * controls are reached later. Make first creates the controls with Sound, Switch and List, each of
 * which also builds the scene objects around its control, and then hangs everything below one
 * inactive "Sheet". The helpers return the control and not the outer object, so Make gets the row
 * through Object, or through the parent of Object for a list. Places are fixed numbers, and rows
 * follow from a start and a pitch.
 */
namespace Game;

/// <summary>The template of the settings: sound on the left, picture and language on the right.</summary>
public static class SettingSheet
{
    /// <summary>
    /// The distance from one row to the next. The right-hand switches have their middles at 520,
    /// 608 and 696; the streaming switch on the left is written as 696 to stand level with the last
    /// of them, so a new SwitchPitch means a new number there too.
    /// </summary>
    private const float LinePitch = 112, ListPitch = 92, SwitchPitch = 88;

    public static SettingPC Make()
    {
        // Each line gets two accessors that return a reference into SettingData, so SoundLine can
        // read and write its channel without knowing which one it is. A wrong pair would compile
        // and move another channel's setting.
        SoundLine[] sounds =
        [
            Sound(0, "Setting/Volume_Master", static data => ref data.volumeToggleIsOn, static data => ref data.volumeValue),
            Sound(1, "Setting/Volume_Music", static data => ref data.backgroundVolumeToggleIsOn, static data => ref data.backgroundVolumeValue),
            Sound(2, "Setting/Volume_Effect", static data => ref data.effectVolumeToggleIsOn, static data => ref data.effectVolumeValue),
            Sound(3, "Setting/Volume_Button", static data => ref data.buttonVolumeToggleIsOn, static data => ref data.buttonVolumeValue),
        ];
        // SettingPC keeps the Value of a list as the setting, so the order of the languages and of
        // the screen terms gives the kept numbers their meaning. Moving an entry changes what is
        // already saved.
        var page = new SettingPC
        {
            Sounds = sounds,
            streamingModeToggle = Switch("Setting/StreamingMode", 230, 696),
            languageDropdown = List("Setting/Language", 0, [.. Localisation.Languages.Select(static language => "Setting/Language_" + language.Name)]),
            resolutionDropdown = List("Setting/Resolution", 1),
            screenDropdown = List("Setting/Screen", 2, ["Setting/Screen_Full", "Setting/Screen_Borderless", "Setting/Screen_Window"]),
            verticalSynchronizationToggle = Switch("Setting/VerticalSync", 1010, 520),
            screenShakeToggle = Switch("Setting/ScreenShake", 1010, 520 + SwitchPitch),
            backgroundMuteToggle = Switch("Setting/BackgroundMute", 1010, 520 + 2 * SwitchPitch),
            initializeBtn = WordButton.Quiet("Setting/Btn_Reset", UIRect.Box(226, 830, 290, 92), letters: 27),
            controllerBtn = WordButton.Quiet("Setting/Btn_Controls", UIRect.Box(546, 830, 330, 92), letters: 27),
            cancelBtn = WordButton.Quiet("Setting/Btn_Cancel", UIRect.Box(1050, 830, 290, 92), letters: 27),
            applyBtn = WordButton.Red("Setting/Btn_Apply", UIRect.Box(1370, 830, 320, 92), letters: 27),
        };
        // Sizes are figures and need no translation, so this list is made without terms and filled
        // with plain text: 1920 by 1080 reads "1920 x 1080".
        page.resolutionDropdown.Options = [.. GameSettingManager.Resolutions.Select(static size => $"{size.Width} x {size.Height}")];
        // SettingFocusManager registers the IFocusable components it finds in the page, so keys
        // and pad need one on each button. Sound, Switch and List add their own.
        foreach (var button in new[] { page.initializeBtn, page.controllerBtn, page.cancelBtn, page.applyBtn }) button.Object.Add(new FocusableButton());
        (page.backgroundMuteToggle.Navigation, page.backgroundMuteToggle.Down) = (Navigation.Explicit, page.applyBtn); // what forgets the changes is nearer
        _ = new SceneObject("Sheet")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [page, new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f }],
            Children =
            [
                new("Lacquer") { Rect = UIRect.Box(160, 70, 1600, 900), Components = [new Image("hud-panel-lacquer"), new Catcher()] },
                new("Heading")
                {
                    Rect = UIRect.Box(660, 90, 600, 76),
                    Components = [new Label { Term = "Setting/Menu_Settings", Style = TextStyles.PanelHeading with { Size = 44 } }],
                },
                Inlay(UIRect.Box(958, 190, 3, 600)), Inlay(UIRect.Box(222, 800, 1476, 3)),
                .. sounds.Select(static line => line.Object),
                page.streamingModeToggle.Object, page.verticalSynchronizationToggle.Object, page.screenShakeToggle.Object, page.backgroundMuteToggle.Object,
                page.initializeBtn.Object, page.controllerBtn.Object, page.cancelBtn.Object, page.applyBtn.Object,
                page.screenDropdown.Object.Parent!, page.resolutionDropdown.Object.Parent!, page.languageDropdown.Object.Parent!, // an open one covers those below it
            ],
        };
        return page;
    }

    /// <summary>
    /// A plain strip of colour whose place gives its direction: 3 wide it parts left from right, 3
    /// high it parts the settings from the buttons.
    /// </summary>
    private static SceneObject Inlay(UIRect place) => new("Inlay") { Rect = place, Components = [new Image { Color = Color.Hex("#a86a2c") }] };

    /// <summary>
    /// Rows count from 0, so place 2 lies at 198 + 2 * 112 = 422.
    /// </summary>
    private static SoundLine Sound(int place, string term, SoundLine.Setting<bool> isMuted, SoundLine.Setting<float> volume)
    {
        // The size of the row. The children are placed within it, so they move along when the row
        // does.
        Vector2 page = new(712, 82);
        var ringing = new SceneObject("Ringing") { Rect = UIRect.Fill(), Components = [new Image("hud-sound")] };
        var tied = new SceneObject("Tied up") { Rect = UIRect.Fill(), Components = [new Image("hud-mute")] };
        var (fill, percent) = (new Image("hud-slider-fill"), new Label { Style = TextStyles.Figure with { Size = 26 }, Align = TextAlign.Right, Wraps = false });
        var bead = new SceneObject("Bead") { Rect = new() { SizeBeyondAnchors = new(46) }, Components = [new Image("hud-slider-bead")] };
        // The switch is on while the channel is muted, so the tied bell is its on mark. The marks,
        // the bead and the fill exist before the tree because the controls and the tree both need
        // them.
        var (slider, mute) = (new Slider { Handle = bead.Rect, FillImage = fill }, new Toggle { OnMark = tied, OffMark = ringing });
        var line = new SoundLine { IsMuted = isMuted, Volume = volume, Slider = slider, Mute = mute, Percent = percent };
        // The focus and the hover effect sit on the whole row, though only the bead grows, from 46
        // to 54. Groove and fill reach 16 beyond the cord at both ends, 480 against 448, so they
        // run on past the ends of the slider's own rect.
        _ = new SceneObject(term)
        {
            Rect = UIRect.Box(214, 198 + LinePitch * place, page.X, page.Y),
            Components = [line, new FocusableSlider(), new HoverEffectButton { targetScale = bead, hoverScale = 54f / 46 }],
            Children =
            [
                new("Bell") { Rect = UIRect.Box(page, 15, 7, 66, 66), Components = [mute], Children = [ringing, tied] },
                new("Name")
                {
                    Rect = UIRect.Box(page, 108, 2, 460, 38),
                    Components = [new Label { Term = term, Style = TextStyles.Caption, Align = TextAlign.Left, Wraps = false }],
                },
                new("Cord")
                {
                    Rect = UIRect.Box(page, 114, 38, 448, 44),
                    Components = [slider],
                    Children =
                    [
                        new("Groove") { Rect = UIRect.Fill(-16, 0, -16, 0), Components = [new Image("hud-slider")] },
                        new("Fill") { Rect = UIRect.Fill(-16, 0, -16, 0), Components = [fill] },
                        bead,
                    ],
                },
                new("Percent") { Rect = UIRect.Box(page, 586, 38, 100, 44), Components = [percent] },
            ],
        };
        return line;
    }

    /// <summary>A switch with its name; a click on either turns it.</summary>
    /// <param name="middle">How far its middle lies below the upper edge.</param>
    private static Toggle Switch(string term, float left, float middle)
    {
        Vector2 page = new(690, 72);
        SceneObject on = new("On") { Rect = Bolt(), Components = [new Image("hud-toggle-on")] }, off = new("Off") { Rect = Bolt(), Components = [new Image("hud-toggle-off")] };
        var toggle = new Toggle { OnMark = on, OffMark = off };
        // The name begins 9 inside the row, so the row starts 9 further left and the text stands
        // exactly at left. With 1010 and 520 the row begins at 1001 and reaches from 484 to 556.
        _ = new SceneObject(term)
        {
            Rect = UIRect.Box(left - 9, middle - page.Y / 2, page.X, page.Y),
            Components = [toggle, new FocusableToggle()],
            Children =
            [
                new("Name") { Rect = UIRect.Box(page, 9, 0, 520, page.Y), Components = [new Label { Term = term, Style = TextStyles.Caption, Align = TextAlign.Left }] },
                on, off,
            ],
        };
        return toggle;

        // Both marks get the same place, so the switch does not jump when it turns. 5 above and 5
        // below the height of 62 make up the row's 72.
        UIRect Bolt() => UIRect.Box(page, 578, 5, 105, 62);
    }

    /// <summary>A choice with its name. Its list opens below it.</summary>
    private static Dropdown List(string term, int place, string[]? options = null)
    {
        // Used for the name and the box alike, which keeps them level. Place 2 gives 196 + 2 * 92
        // = 380.
        var top = 196 + ListPitch * place;
        var caption = new Label { Style = TextStyles.OnLacquer with { Size = 26 }, Align = TextAlign.Left, Wraps = false };
        // Anchored to the lower edge of the box with its pivot on top, the list hangs below the
        // box and takes its width. FitsHeight lets the height follow the entries.
        var list = new SceneObject("List")
        {
            Rect = new() { AnchorMin = Anchors.BottomLeft, AnchorMax = Anchors.BottomRight, Pivot = Anchors.Top, SizeBeyondAnchors = Vector2.Zero },
            Components = [new Image("hud-panel-lacquer"), new Catcher(), new ColumnLayout { FitsHeight = true, Padding = new(0, 28) }, new Unfolding()],
        };
        // Entry is handed over as a method and not as a finished object, so the dropdown can make
        // entries for options that are set only later, as with the resolutions.
        var dropdown = new Dropdown { Entry = Entry, List = list, Caption = caption };
        var box = new SceneObject("Box")
        {
            Rect = UIRect.Box(1290, top, 400, 72),
            Components = [new Image(), dropdown, new Button("hud-dropdown"), new FocusableDropdown()],
            Children = [new("Chosen") { Rect = UIRect.Fill(24, 0, 84, 4), Components = [caption] }, list],
        };
        if (options is not null) box.Add(new LocalizeVynDropdownText { optionTerms = options });
        // This outer object shows nothing itself. It must stay the direct parent of the box,
        // because Make takes dropdown.Object.Parent to hang name, box and list into the page as
        // one and to order them.
        _ = new SceneObject(term)
        {
            Rect = UIRect.Fill(),
            Children = [new("Name") { Rect = UIRect.Box(1010, top, 270, 72), Components = [new Label { Term = term, Style = TextStyles.Caption, Align = TextAlign.Left }] }, box],
        };
        return dropdown;
    }

    /// <summary>
    /// Makes one blank row of a list. Its label has neither term nor text, since the entry knows
    /// nothing of the option it will show.
    /// </summary>
    private static SceneObject Entry()
    {
        var check = new SceneObject("Check")
        {
            Rect = new() { Anchor = Anchors.Right, AnchoredPosition = new(-24, 0), SizeBeyondAnchors = new(40) },
            Components = [new Image("hud-check")],
        };
        // Made ahead because the hover effect fades it and the "Light" child carries it. It is
        // unseen at alpha 0 until the entry is hovered, and a hoverScale of 1 keeps the entry at
        // its size.
        var light = new CanvasGroup();
        // Stretched between the upper corners of the list and 48 narrower, so a list of 400 has
        // entries of 352.
        return new("Entry")
        {
            Rect = new() { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, SizeBeyondAnchors = new(-48, 56) },
            Components = [new Toggle { OnMark = check }, new HoverEffectButton { alphaTarget = light, normalAlpha = 0, hoverScale = 1, duration = 0.1f }],
            Children =
            [
                new("Light") { Rect = UIRect.Fill(), Components = [light, new Image { Color = Color.Hex("#43345c") }] },
                new("Name")
                {
                    Rect = UIRect.Fill(16, 0, 60, 0),
                    Components = [new Label { Style = TextStyles.OnLacquer with { Size = 26 }, Align = TextAlign.Left, Wraps = false }],
                },
                check,
            ],
        };
    }
}
