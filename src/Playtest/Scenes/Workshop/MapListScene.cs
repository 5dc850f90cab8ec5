/*
 * Builds a scene around one generated map that four arrow toggles show in four directions. Two
 * scroll lists, one lying and one standing, begin inactive and are handed to a MapViewUI, whose
 * ShowMap empties both and wakes the one that suits the orientation. The arrows share a toggle
 * group, and the one that is turned on calls ShowMap. Nothing is drawn until the Beginning turns
 * on the first arrow.
 */
namespace Playtest;

/// <summary>The whole map of an act to scroll through. The arrows turn it.</summary>
internal static class MapListScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var (config, group) = (GameDataManager.instance.Catalogue.Maps[0], new ToggleGroup());
        var (lying, standing) = (List(UIRect.Box(60, 140, 1560, 800), isHorizontal: true), List(UIRect.Box(400, 40, 880, 1000), isHorizontal: false));
        // Generated once for the scene, so turning it redraws the same places and the way walked
        // so far stays.
        var map = new MapViewUI { Map = MapGenerator.GetMap(config), Config = config, scrollRectHorizontal = lying, scrollRectVertical = standing };
        Toggle[] arrows =
        [
            Arrow(MapOrientation.LeftToRight, 0),
            Arrow(MapOrientation.BottomToTop, 90),
            Arrow(MapOrientation.RightToLeft, 180),
            Arrow(MapOrientation.TopToBottom, 270),
        ];
        return
        [
            new("Camera") { Components = [new Camera { Background = Color.Hex("#2a2145") }] },
            new("Map")
            {
                Rect = new(),
                Components = [new Canvas(CanvasKind.Camera), group, map, new Beginning(() => arrows[0].IsOn = true)],
                Children = [lying.Object, standing.Object, .. arrows.Select(static arrow => arrow.Object)],
            },
        ];

        Toggle Arrow(MapOrientation orientation, float angle)
        {
            var (chosen, way) = (new SceneObject("Chosen") { Rect = UIRect.Fill(-8), Components = [new Image("hud-card-chosen")] }, Angle.Direction(angle));
            // Changed reports off as well as on. Without the test, the arrow that loses its mark
            // would draw its own orientation too.
            var toggle = new Toggle { Group = group, OnMark = chosen, Changed = isOn => { if (isOn) map.ShowMap(orientation); } };
            _ = new SceneObject($"{orientation}")
            {
                Rect = UIRect.At(800 + 80 * way.X, 80 * way.Y, 90, 90),
                Components = [new Image("hud-tip"), toggle],
                Children = [new("Arrow") { Rect = UIRect.Fill(14), LocalRotation = angle, Components = [new Image("hud-arrow")] }, chosen],
            };
            return toggle;
        }
    }

    /// <summary>
    /// The new object is not returned itself: callers reach it through the Object of the view.
    /// </summary>
    private static ScrollView List(UIRect place, bool isHorizontal)
    {
        var paper = new SceneObject("Paper") { Rect = new(), Components = [new Image("hud-panel-paper")] };
        var view = new ScrollView { Content = paper.Rect!, IsHorizontal = isHorizontal };
        _ = new SceneObject("List") { Rect = place, Active = false, Components = [new Mask(), view], Children = [paper] };
        return view;
    }
}
