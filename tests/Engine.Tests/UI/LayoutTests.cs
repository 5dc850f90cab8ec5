/*
 * Checks where rows, columns and grids put their children, and that sizes and places are right as
 * soon as they are read. Panel builds a canvas with a 600 x 400 rectangle whose layout arranges
 * what Item makes. Most assertions follow a change directly, without a frame in between, so
 * reading a place has to bring the layout up to date. Local places are in canvas units, world
 * places in hundredths of them.
 */
namespace Engine.Tests;

public class LayoutTests
{
    private readonly Session session = TestSession.New();

    /// <summary>A canvas with one rectangle of 600 x 400 in its middle, which a layout fills with these children.</summary>
    private static SceneObject Panel(LayoutGroup layout, params SceneObject[] children)
    {
        var panel = new SceneObject("Panel") { Rect = new() { Size = new(600, 400) }, Components = [layout], Children = children };
        Running.Scenes.Add(new("Canvas") { Rect = new(), Components = [new Canvas(CanvasKind.Camera)], Children = [panel] });
        return panel;
    }

    private static SceneObject Item(float width, float height) => new($"{width}x{height}") { Rect = new() { Size = new(width, height) } };

    /// <summary>
    /// The numbers are x and y of each child's middle, seen from the middle of the panel. The first
    /// row is 3 * 100 + 2 * 10 = 320 wide, so it begins at -160 and its first child stands at -110.
    /// In the columns of limited height, 50 + 10 + 50 just fits into 110 and the third child opens
    /// a new column. The last grid has room for two cells of 250 in 600.
    /// </summary>
    public static TheoryData<string, Func<LayoutGroup>, float[]> Arrangements => new()
    {
        { "row in the middle", () => new RowLayout(10), [-110, 0, 0, 0, 110, 0] },
        { "row from the left", () => new RowLayout(10) { Align = Anchors.Left }, [-250, 0, -140, 0, -30, 0] },
        { "row at the lower right, with padding", () => new RowLayout { Align = Anchors.BottomRight, Padding = new(20, 5) }, [30, -170, 130, -170, 230, -170] },
        { "column from the top", () => new ColumnLayout(10) { Align = Anchors.Top }, [0, 175, 0, 115, 0, 55] },
        { "column in the middle", () => new ColumnLayout(), [0, 50, 0, 0, 0, -50] },
        { "columns of a limited height", () => new ColumnsLayout(110, 10) { Align = Anchors.TopLeft }, [-250, 175, -250, 115, -140, 175] },
        { "grid of two columns", () => new GridLayout(new(120, 60), new(10, 20)) { Columns = 2, Align = Anchors.TopLeft }, [-240, 170, -110, 170, -240, 90] },
        { "grid as wide as the panel", () => new GridLayout(new(250, 60)) { Align = Anchors.Top }, [-125, 170, 125, 170, -125, 110] },
    };

    [Theory, MemberData(nameof(Arrangements))]
    public void ChildrenStandWhereTheLayoutSays(string name, Func<LayoutGroup> layout, float[] expected)
    {
        var panel = Panel(layout(), Item(100, 50), Item(100, 50), Item(100, 50));

        var places = new List<float>();
        foreach (var child in panel.Children) places.AddRange([child.LocalPosition.X, child.LocalPosition.Y]);

        // Compared without tolerance; the name tells which arrangement failed.
        Assert.True(expected.SequenceEqual(places), $"{name}: {string.Join(", ", places)}");
    }

    [Fact]
    public void PlacesAreFinalRightAfterEveryChange()
    {
        var (a, b, c) = (Item(100, 50), Item(100, 50), Item(100, 50));
        var row = new RowLayout { Align = Anchors.Left };
        var panel = Panel(row, a, b, c);

        // From the left edge at -300 the three end at -200, -100 and 0, so the middle of c is at
        // -50.
        Assert.Equal(-0.5f, c.Position.X, 4);
        // An inactive child gives up its room, and c moves 100 to the left.
        a.Active = false;
        Assert.Equal(-1.5f, c.Position.X, 4);
        b.Rect!.Size = new(200, 50);
        Assert.Equal(-0.5f, c.Position.X, 4);
        // Now c comes first among the active ones, with its middle at -300 + 50.
        c.SiblingIndex = 0;
        Assert.Equal(-2.5f, c.Position.X, 4);
        // c ends at -200, the gap at -170, and half of b's 200 leads to -70.
        row.Spacing = 30;
        Assert.Equal(-0.7f, b.Position.X, 4);
        // c stays a child but takes no room, so b begins at the edge: -300 + 100.
        c.Rect!.IgnoresLayout = true;
        Assert.Equal(-2f, b.Position.X, 4);
        // Once b has left for the canvas, a is the only one the row still places.
        b.SetParent(panel.Parent, keepPlace: true);
        a.Active = true;
        Assert.Equal(-2.5f, a.Position.X, 4);
        Assert.Empty(session.Faults());
    }

    [Fact]
    public void NeighboursOfDifferentSizeShareTheVerySameNumber()
    {
        var row = Panel(new RowLayout(7.3f), Item(31, 17.7f), Item(90.1f, 33.3f), Item(12, 101));
        // Distinct compares exactly, so different heights may not lead to different rounding of
        // the shared middle line.
        Assert.Single(row.Children.ToArray().Select(c => c.Position.Y).Distinct());

        var column = Panel(new ColumnLayout(7.3f), Item(31, 17.7f), Item(90.1f, 33.3f), Item(12, 101));
        Assert.Single(column.Children.ToArray().Select(c => c.Position.X).Distinct());
    }

    /// <summary>Whichever of the two is asked first.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APanelGrowsWithWhatIsDeepInsideIt(bool isInnerAskedFirst)
    {
        // With a padding of 10 on each side the inner column is 50 + 20 = 70 high.
        var inner = new SceneObject("Inner")
        {
            Rect = new(),
            Components = [new ColumnLayout { FitsHeight = true, FitsWidth = true, Padding = new(10) }],
            Children = [Item(100, 50)],
        };
        var panel = Panel(new ColumnLayout(5) { FitsHeight = true }, Item(100, 50), inner);
        Assert.Equal(50 + 5 + 70, panel.Rect!.Size.Y);

        // The inner column grows to 10 + 50 + 30 + 10 = 100 and a width of 300 + 20. The outer one
        // has to notice this too.
        inner.Add(Item(300, 30));
        // Asking the inner panel first brings it up to date; the outer one must still learn that
        // its own size is old.
        if (isInnerAskedFirst) Assert.Equal(100, inner.Rect!.Size.Y);

        Assert.Equal(50 + 5 + 100, panel.Rect!.Size.Y);
        Assert.Equal(320, inner.Rect!.Size.X);
        // The panel is 155 high around its middle, so the first child stands at 77.5 - 25 = 52.5.
        Assert.Equal(0.525f, panel.Children[0].Position.Y, 4);
    }

    [Theory]
    [InlineData(0, 1, 50, -25, -75)]
    [InlineData(1, 0, -50, 75, 25)]
    public void ATipThatHangsFromAnotherCornerTakesItsRowsAlong(float pivotX, float pivotY, float x, float firstY, float secondY)
    {
        var tip = Panel(new ColumnLayout { FitsWidth = true, FitsHeight = true }, Item(100, 50), Item(100, 50));
        // Reading a place settles the layout around the central pivot, so the change below has to
        // move rows that were already placed.
        Assert.Equal(0.25f, tip.Children[0].Position.Y, 4);

        tip.Rect!.Pivot = new(pivotX, pivotY);

        // Local places count from the pivot. With the upper left corner of the 100 x 100 tip as
        // origin, the rows stand at x = 50 and at -25 and -75.
        Assert.Equal([new(x, firstY), new(x, secondY)], tip.Children.ToArray().Select(c => c.LocalPosition));
    }

    [Fact]
    public void ASteadyScreenIsNotLaidOutAgain()
    {
        var panel = Panel(new RowLayout(), Item(100, 50), Item(100, 50));
        session.Run(2);
        // Places are worked out when they are read, so this makes sure that the version taken next
        // belongs to a finished layout.
        _ = panel.Children[1].Position;
        var version = panel.Children[1].PlaceVersion;

        // Sixty frames without a change may neither allocate nor give the child a new place
        // version.
        Assert.Equal(0, Garbage.Of(() => session.Run(60)));
        Assert.Equal(version, panel.Children[1].PlaceVersion);
    }
}
