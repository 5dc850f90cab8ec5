/*
 * Builds the map screen once, inactive, and fills it anew whenever it is activated. OnEnable reads
 * the saved map and its stage, finds out whether another scene lies below, and has the MapView
 * draw; over another scene LieOverScene adds the fade, the unrolling and the focus list. Close
 * only deactivates the object, and OnDisable then gives back the strip and the focus. IsOverlay is
 * settled early in OnEnable, because the steps after it depend on it.
 */
namespace Game;

/// <summary>The map on its paper, under the strip of the scene. In its own scene one walks on it; over every other scene it can be laid to be looked at.</summary>
public sealed class PublicMapView : Component
{
    private const float UnrollTime = 0.35f, DimAlpha = 0.7f;

    /// <summary>
    /// Starts disabled and is opened only for an overlay.
    /// </summary>
    private readonly ListUIFocusManager focus = new() { Enabled = false };

    public required MapView View { get; init; }
    public required Button MapBackBtn { get; init; }
    public required Label FloorNameText { get; init; }

    /// <summary>The act's own sheet, and what darkens the scene behind it.</summary>
    public required Image Sheet { get; init; }
    public required Image Background { get; init; }

    /// <summary>What keys and pad can ask about.</summary>
    public required List<FocusableBase> FirstFocusItems { get; init; }

    /// <summary>It lies over another scene.</summary>
    public bool IsOverlay { get; private set; }

    public ScrollNonUI ScrollNonUi => View.Scroller;

    public static PublicMapView Make(IReadOnlyList<NodeBlueprint> looks)
    {
        var (sheet, background) = (new Image(), new Image { Color = TextStyles.Night });
        var floorName = new Label { Style = TextStyles.PanelHeading with { Size = 28 } };
        var back = WordButton.Edge("CommonUI/Btn_Back", 1020);
        back.Object.Add(ShortcutIcon.Make(eControllerKey.EastButton, eKeyboardKey.Backspace, new(84, 50)));
        var legend = MapNodeInfoDescriptionManager.Make(looks);
        // MapView destroys all children of this object before it draws, so nothing that should
        // last may be put under it.
        var drawing = new SceneObject("Drawing") { Rect = new() { AnchoredPosition = new(0, -32), SizeBeyondAnchors = Vector2.Zero } };
        // Sits on the paper and moves the drawing inside it. Pointer places are measured against
        // the paper, which stays still; measured against the drawing they would shift with every
        // drag.
        var scroller = new ScrollNonUI { Content = drawing.Rect! };
        var view = drawing.Add(new MapView { Scroller = scroller });
        var map = new PublicMapView
        {
            View = view, MapBackBtn = back, FloorNameText = floorName, Sheet = sheet, Background = background,
            FirstFocusItems = [.. legend.GetAllInChildren<FocusableBase>()],
        };
        _ = new SceneObject("Map")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Camera) { Order = 1 }, map, map.focus],
            Children =
            [
                new("Dark") { Rect = UIRect.Fill(), Components = [background, new Catcher()] },
                new("Scroll")
                {
                    Rect = UIRect.Fill(),
                    Children =
                    [
                        new("Sheet") { Rect = UIRect.Fill(-80, -45, -80, -45), Components = [sheet] },
                        new("Paper") { Rect = UIRect.Fill(64, 84, 64, 122), Components = [new Mask(), scroller], Children = [drawing] },
                        new("Floor name") { Rect = UIRect.Box(460, 102, 1000, 40, Anchors.Top), Components = [floorName] },
                        legend,
                        back.Object,
                    ],
                },
            ],
        };
        return map;
    }

    /// <summary>The button of the strip: opens the map, and in its own scene leads back to the pupil.</summary>
    public void Press()
    {
        // An open map glides back to the pupil and is not closed. A closed one needs no scrolling,
        // since activating it draws the map and sets it to Home at once.
        if (Object.Active) ScrollNonUi.ScrollTo(View.Home);
        else Object.Active = true;
    }

    protected override void OnEnable()
    {
        var game = GameDataManager.instance;
        var stage = game.Catalogue.StageOf(game.Saves.Map, game.Run.Stage!);
        // The stage needs at least one picture in its first list, or the index throws.
        Sheet.Picture = stage.BackgroundSpriteList[0][0];
        Sheet.Color = stage.MapColor;
        FloorNameText.Term = "MapInfo/" + stage.FloorName;
        IsOverlay = Scenes.Active.Name != GameDataManager.MapScene;
        // An overlay starts clear, because LieOverScene fades it in; the last opening may have
        // left it at 0.7. In its own scene the map has nothing to show behind it, so the ground is
        // opaque.
        Background.Color = Background.Color.WithAlpha(IsOverlay ? 0 : 1);
        MapBackBtn.Object.GetInChildren<Label>()!.Term = IsOverlay ? "CommonUI/Btn_Back" : "Setting/Menu_Main"; // there it leads out of the run
        // Over another scene no place becomes attainable, so the map can only be looked at.
        View.ShowMap(game.Saves.Map, stage, isForWalking: !IsOverlay);
        (MapBackBtn.Clicked, MapBackBtn.IsInteractable) = (Close, true);
        // The map's canvas has order 1: 2 lifts the strip above it, and the -1 in OnDisable puts
        // it below again.
        PutStrip(order: 2);
        if (IsOverlay) LieOverScene();
    }

    protected override void OnDisable()
    {
        PutStrip(order: -1);
        focus.CloseListUI();
        IsOverlay = false;
    }

    private void Close() => Object.Active = false;

    private void LieOverScene()
    {
        Background.FadeTo(DimAlpha, UnrollTime).OnRealTime();
        var scroll = Sheet.Object.Parent!;
        // The parent holds sheet, paper, legend and button, so they all unroll together from a
        // fifth of their width, while the dark ground only fades.
        scroll.LocalScale = new(0.2f, 1);
        scroll.ScaleXTo(1, UnrollTime).Ease(Ease.OutCubic).OnRealTime();
        focus.OpenListUI(eListUIType.Map, MapBackBtn);
        foreach (var item in FirstFocusItems) focus.Register(item);
    }

    /// <summary>HP, coins and buttons stay above the map.</summary>
    private static void PutStrip(int order) => Scenes.FindFirst<UIBattleInfoPanel>()?.Object.Get<Canvas>()!.Order = order;
}
