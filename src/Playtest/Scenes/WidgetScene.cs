namespace Playtest;

/// <summary>Every control of the interface, ready to be clicked, dragged and led through with keys.</summary>
internal static class WidgetScene
{
    public static IEnumerable<SceneObject> Build() =>
    [
        new("Camera") { Components = [new Camera { Background = Color.Hex("#131b3a") }] },
        new("Controls")
        {
            Rect = new(),
            Components = [new Canvas(CanvasKind.Camera)],
            Children =
            [
                new("Panel") { Rect = UIRect.Box(80, 60, 1760, 960), Components = [new Image("hud-panel-lacquer"), new Catcher()] },
                .. Buttons(),
                Slider(),
                .. Toggles(),
                Fills(),
                List(),
                Choice(),
            ],
        },
        new("Focus")
        {
            Rect = new(),
            Components = [new Canvas(CanvasKind.Overlay)],
            Children = [new("Mark") { Rect = new(), Components = [new Image("hud-focus"), new FocusMark()] }],
        },
    ];

    private static SceneObject[] Buttons()
    {
        var shut = WordButton.Red("Setting/Btn_Reset", UIRect.Box(872, 130, 320, 104));
        shut.IsInteractable = false;
        return
        [
            WordButton.Red("Setting/Btn_Apply", UIRect.Box(160, 130, 320, 104)).Object,
            WordButton.Quiet("Setting/Btn_Cancel", UIRect.Box(516, 130, 320, 104)).Object,
            shut.Object,
        ];
    }

    private static SceneObject Slider()
    {
        var bead = new SceneObject("Bead") { Rect = new() { Size = new(46, 46) }, Components = [new Image("hud-slider-bead")] };
        var fill = new Image("hud-slider-fill");
        var number = new Label("60") { Style = TextStyles.Figure };
        return new("Slider")
        {
            Rect = UIRect.Box(160, 290, 480, 40),
            Components = [new Image("hud-slider"), new Slider(0, 100) { IsWhole = true, Value = 60, Handle = bead.Rect, FillImage = fill, Changed = v => number.Text = $"{v}" }],
            Children =
            [
                new("Fill") { Rect = UIRect.Fill(), Components = [fill] },
                bead,
                new("Number") { Rect = new() { Anchor = Anchors.Right, AnchoredPosition = new(70, 0), Size = new(0, 0) }, Components = [number] },
            ],
        };
    }

    private static SceneObject[] Toggles()
    {
        var group = new ToggleGroup();
        return
        [
            Toggle("hud-toggle", UIRect.Box(160, 380, 100, 62), null),
            new("Group") { Rect = new(), Components = [group] },
            Toggle("hud-checkbox", UIRect.Box(330, 380, 62, 62), group),
            Toggle("hud-checkbox", UIRect.Box(420, 380, 62, 62), group),
            Toggle("hud-checkbox", UIRect.Box(510, 380, 62, 62), group),
        ];
    }

    private static SceneObject Toggle(string skin, UIRect place, ToggleGroup? group)
    {
        var on = new SceneObject("On") { Rect = UIRect.Fill(), Components = [new Image(skin + "-on") { KeepsShape = true }] };
        var off = new SceneObject("Off") { Rect = UIRect.Fill(), Components = [new Image(skin + "-off") { KeepsShape = true }] };
        return new("Toggle") { Rect = place, Components = [new Toggle { OnMark = on, OffMark = off, Group = group }], Children = [on, off] };
    }

    /// <summary>A coin that fills from every side.</summary>
    private static SceneObject Fills() => new("Fills")
    {
        Rect = UIRect.Box(160, 500, 700, 110),
        Components = [new RowLayout(12) { Align = Anchors.Left }],
        Children = [.. Enum.GetValues<FillFrom>().Select(side => new SceneObject($"{side}") { Rect = new() { Size = new(96, 96) }, Components = [new Image("hud-coin") { FillFrom = side, Fill = 0.7f }] })],
    };

    private static SceneObject List()
    {
        var content = new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top };
        var view = new ScrollView { Content = content };
        return new("List")
        {
            Rect = UIRect.Box(160, 660, 700, 300),
            Children =
            [
                new("View")
                {
                    Rect = UIRect.Fill(0, 0, 50, 0),
                    Components = [new Mask(), view],
                    Children =
                    [
                        new("Content")
                        {
                            Rect = content,
                            Components = [new GridLayout(new(205, 84), new(10, 10)) { Columns = 3, FitsHeight = true }],
                            Children = [.. Enumerable.Range(1, 40).Select(i => Numbered(i))],
                        },
                    ],
                },
                ScrollRod.Make(view, right: 18, top: 0, bottom: 0),
            ],
        };

        static SceneObject Numbered(int number) => new($"{number}")
        {
            Rect = new() { Size = new(205, 84) },
            Components = [new Image(), new Button("hud-quiet")],
            Children = [new("Label") { Rect = UIRect.Fill(0, 0, 0, 8), Components = [new Label($"{number}") { Style = TextStyles.QuietButton }] }],
        };
    }

    /// <summary>Changes the language of everything in sight.</summary>
    private static SceneObject Choice()
    {
        var caption = new Label { Style = TextStyles.OnLacquer, Align = TextAlign.Left };
        var list = new SceneObject("List")
        {
            Rect = new() { AnchorMin = Anchors.BottomLeft, AnchorMax = Anchors.BottomRight, Pivot = Anchors.Top },
            Components = [new Image("hud-panel-lacquer"), new Catcher(), new ColumnLayout { FitsHeight = true, Padding = new(0, 20) }],
        };
        return new("Language")
        {
            Rect = UIRect.Box(1300, 140, 440, 72),
            Components =
            [
                new Image("hud-dropdown-normal"),
                new Dropdown
                {
                    Entry = Entry,
                    List = list,
                    Caption = caption,
                    Options = [.. Localisation.Languages.Select(l => Texts["Setting/Language_" + l.Name])],
                    Value = Array.FindIndex(Localisation.Languages, l => l.Code == Texts.Language),
                    Changed = i => Texts.Language = Localisation.Languages[i].Code,
                },
            ],
            Children = [new("Caption") { Rect = UIRect.Fill(24, 0, 80, 0), Components = [caption] }, list],
        };

        static SceneObject Entry() => new("Entry")
        {
            Rect = new() { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, SizeBeyondAnchors = new(-72, 56) },
            Components = [new Toggle(), new Label { Style = TextStyles.OnLacquer, Align = TextAlign.Left }],
        };
    }
}
