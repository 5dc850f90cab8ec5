/*
 * Builds the object tree for the map scene: camera, focus handling, info strip, title banner and
 * the object that runs the map. Build makes the parts that others refer to first, then hands the
 * same instances to MapManager and to the tree, so the manager works on what is shown. The run
 * must already have a pupil with a weapon, because the strip takes its icon from there.
 */
namespace Game;

/// <summary>The scene between all others of a run. The map itself is <see cref="PublicMapView"/>; here is what lies around it.</summary>
public static class MapScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var (relics, weapon) = (new RelicManager(), Weapon());
        var info = UIBattleInfoPanel.Make(relics);
        info.Object.Add(relics);
        // The weapon has to hang in the strip before the manager is made, since the focus lists
        // below are filled once from what the strip holds by then.
        info.canvasGroup[0].Object.Add(weapon.Object);
        var title = new CanvasGroup { CatchesPointer = false };
        var name = new Label { Style = TextStyles.Heading with { Size = 72, Color = TextStyles.BrightPaper }, Wraps = false };
        var manager = new MapManager
        {
            charDescObj = weapon,
            mapTitlePanel = title,
            mapTitleText = name,
            focusableSubItems = [.. info.Object.GetAllInChildren<FocusableDescription>()],
            focusableMenuItems = [.. info.Object.GetAllInChildren<FocusableButton>()],
        };
        return
        [
            new("Camera") { Components = [new Camera { Background = Color.Hex("#2a2145") }] },
            UIFocusManager.Make(eSceneType.Map, new MapUIFocusInputHandler()),
            info.Object,
            new("Title")
            {
                Rect = UIRect.Fill(),
                Components = [new Canvas(CanvasKind.Camera) { Order = 3 }],
                Children =
                [
                    new("Banner")
                    {
                        // Stays hidden unless MapManager finds an empty path and shows the act;
                        // its pauses and fades take 0.5 + 0.5 + 1.5 + 0.5 = 3 seconds, as long as
                        // the map's journey, and then hide it again.
                        Active = false,
                        Rect = new() { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, AnchoredPosition = new(0, -158), SizeBeyondAnchors = new(80, 160) },
                        Components = [title, new Image("hud-banner")],
                        Children = [new("Name") { Rect = UIRect.At(0, 0, 1300, 100), Components = [name] }],
                    },
                    UnsavedNote.Make(UIRect.Box(260, 160, 1400, 40, Anchors.Top), TextStyles.OnPaper with { IsBold = true, Color = TextStyles.Red, Edge = TextStyles.Paper }),
                ],
            },
            new("Map") { Components = [manager, new MapPlayerTracker()] },
        ];
    }

    /// <summary>Who is on the way, in the strip.</summary>
    private static DescriptionObject Weapon()
    {
        var tooltip = new DescriptionObject();
        // The new object is reached later through the tooltip's Object, so no variable keeps it.
        // The tooltip has no text until MapManager.Describe sets it.
        _ = new SceneObject("Weapon")
        {
            Rect = UIRect.Box(new(1920, 80), 1458, 2, 44, 44, Anchors.TopRight),
            Components =
            [
                new Image(GameDataManager.instance.Run.Pupil!.WeaponSO!.Icon) { KeepsShape = true },
                new DescriptionHandler(), tooltip, new FocusableDescription(), new UIButtonAnimation(),
            ],
        };
        return tooltip;
    }
}
