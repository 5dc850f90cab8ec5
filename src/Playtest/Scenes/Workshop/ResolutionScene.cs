/*
 * Builds a stage for trying out window shapes, with buttons for fixed sizes, a label for the
 * present size and an outline around the stage zone. A button applies its size in windowed mode.
 * ResolutionTest runs the stage and rewrites the label on each update, so it also follows a window
 * resized by hand.
 */
namespace Playtest;

/// <summary>A stage in windows of any shape: those of the buttons, and whatever the window is pulled to. What lies within the dabs must always be in view.</summary>
internal static class ResolutionScene
{
    private static readonly Vector2[] windows = [new(1600, 900), new(1280, 800), new(1024, 768), new(960, 960), new(1680, 720), new(1920, 540)];

    public static IEnumerable<SceneObject> Build()
    {
        var (stage, measure) = (StageScene.MakeStage(), new Label { Style = TextStyles.Heading, Wraps = false });
        stage.Hud.Add(new SceneObject("Measure") { Rect = UIRect.Box(1300, 960, 600, 90, Anchors.BottomRight), Components = [measure] });
        // Lays the buttons in rows of three. For i = 4 the column is 1 and the row 1, which gives
        // X 220 and Y 994.
        for (var i = 0; i < windows.Length; i++) stage.Hud.Add(ButtonFor(windows[i], UIRect.Box(20 + 200 * (i % 3), 914 + 80 * (i / 3), 196, 76, Anchors.BottomLeft)));
        return [.. stage.Objects, Frame(stage.Field.StageZone), new("Resolution") { Components = [new ResolutionTest { Stage = stage, Measure = measure }] }];
    }

    private static SceneObject ButtonFor(Vector2 window, UIRect place) => new("Window")
    {
        Rect = place,
        Components = [new Image(), new Button("hud-quiet") { OnClick = () => Session.Current.Platform.Window.Apply(window, WindowMode.Windowed, verticalSync: true) }],
        Children = [new("Size") { Rect = UIRect.Fill(0, 0, 0, 6), Components = [new Label($"{window.X} x {window.Y}") { Style = TextStyles.QuietButton with { Size = 24 } }] }],
    };

    private static SceneObject Frame(StageZone zone)
    {
        // The corners are measured from the zone's middle and drawn in by 0.1: a zone 10 wide has
        // them at -4.9 and 4.9.
        var (line, corner) = (new Line { Picture = Assets.Picture("fx-dab"), Width = 0.3f, SortingLayer = SortingLayers.UI }, zone.Size / 2 - new Vector2(0.1f));
        // The first corner comes again as a fifth point, which closes the outline.
        line.Points.AddRange([-corner, new(corner.X, -corner.Y), corner, new(-corner.X, corner.Y), -corner]);
        return new("Frame") { LocalPosition = zone.Middle, Components = [line] };
    }
}
