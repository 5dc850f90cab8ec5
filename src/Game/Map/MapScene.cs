namespace Game;

/// <summary>The scene between all others of a run. The map itself is <see cref="PublicMapView"/>; here is what lies around it.</summary>
public static class MapScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var info = UIBattleInfoPanel.Make(new RelicManager(), speed: null);
        info.Object.Add(info.relicManager!);
        var (title, name) = (new CanvasGroup { CatchesPointer = false }, new Label { Style = TextStyles.Heading with { Size = 92, Color = TextStyles.BrightPaper }, Wraps = false });
        var tracker = new MapPlayerTracker();
        var manager = new MapManager
        {
            Tracker = tracker,
            mapTitlePanel = title,
            mapTitleText = name,
            focusableSubItems = [.. info.Object.GetAllInChildren<FocusableDescription>()],
            focusableMenuItems = [.. info.Object.GetAllInChildren<FocusableButton>()],
        };
        return
        [
            new("Camera") { Components = [new Camera { Background = Color.Hex("#2a2145") }] },
            new("Focus")
            {
                Components = [new UIFocusManager { SceneType = eSceneType.Map }, new MapUIFocusInputHandler { optionBtn = info.Object.GetInChildren<BIP_RightManager>()!.bip_SettingBtn }],
            },
            info.Object,
            new("Title")
            {
                Rect = UIRect.Fill(),
                Components = [new Canvas(CanvasKind.Camera) { Order = 3 }],
                Children =
                [
                    new("Banner")
                    {
                        Active = false,
                        Rect = new() { AnchorMin = Anchors.Left, AnchorMax = Anchors.Right, SizeBeyondAnchors = new(80, 220) },
                        Components = [title, new Image("hud-banner")],
                        Children = [new("Name") { Rect = UIRect.At(0, 0, 1300, 120), Components = [name] }],
                    },
                ],
            },
            new("Map") { Components = [manager, tracker] },
        ];
    }
}
