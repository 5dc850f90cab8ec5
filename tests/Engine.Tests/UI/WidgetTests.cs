/*
 * Drives interface widgets through a session with scripted input and checks what they report and
 * where they end up. The test framework builds a new instance for each test, so the session, the
 * canvas and the list of heard calls start fresh. Show puts a component on an object of its own
 * under the canvas, offset from the middle; Click moves the pointer, then presses and releases
 * with a frame for each. Callbacks write to the list, so its order shows who was told and when.
 * Positions count from the middle of the window at (960, 540), with y growing upwards.
 */
namespace Engine.Tests;

public class WidgetTests
{
    private readonly ScriptedInput input = new();
    private readonly Session session;
    private readonly SceneObject canvas;
    private readonly List<string> heard = [];

    public WidgetTests()
    {
        session = TestSession.New(input: input);
        canvas = session.Scenes.Add(new("Canvas") { Rect = new(), Components = [new Canvas(CanvasKind.Camera)] });
    }

    [Fact]
    public void ListenersCanBeReplacedButNotWhatTheTemplateSet()
    {
        var button = Show(new Button { OnClick = () => heard.Add("own") });
        button.Clicked += () => heard.Add("first");
        button.Clicked += () => heard.Add("second");
        // An offset of (0, 0) is (960, 540) in the window, so this hits the button. OnClick runs
        // before the listeners, and those run in the order they were added.
        Click(960, 540);
        button.Clicked = () => heard.Add("third");
        Click(960, 540);
        button.Clicked = null;
        button.Click();

        Assert.Equal(["own", "first", "second", "own", "third", "own"], heard);
    }

    [Fact]
    public void WhatIsSwitchedOffIgnoresThePlayerButNotTheCode()
    {
        var button = Show(new Button { OnClick = () => heard.Add("click") });
        button.IsInteractable = false;
        Click(960, 540);
        button.IsInteractable = true;
        // The button itself is on again, so what stops the second click is the group on its
        // parent.
        canvas.Add(new CanvasGroup { IsInteractable = false });
        Click(960, 540);
        Assert.Empty(heard);

        button.Click();
        Assert.Single(heard);
    }

    [Fact]
    public void OnlyOneToggleOfAGroupIsOn()
    {
        var group = canvas.Add(new ToggleGroup());
        var toggles = Enumerable.Range(0, 3).Select(i => Show(new Toggle { Group = group, Changed = on => heard.Add($"{i}:{on}") }, i * 200)).ToArray();

        Click(960, 540);
        // The group must keep one toggle on, so a second click on the chosen one changes nothing
        // and tells nothing.
        Click(960, 540);
        toggles[2].IsOn = true;
        Assert.Equal(["0:True", "0:False", "2:True"], heard);
        Assert.Same(toggles[2], group.Chosen);

        group.MayBeAllOff = true;
        // The toggles stand 200 apart, at 960, 1160 and 1360, so this hits the third and turns it
        // off.
        Click(1360, 540);
        Assert.Null(group.Chosen);
        // A silent change still moves the group's choice; the last entry heard stays the 2:False
        // of the click before.
        toggles[1].SetSilently(true);
        Assert.Equal("2:False", heard[^1]);
        Assert.Same(toggles[1], group.Chosen);
    }

    [Fact]
    public void ASliderFollowsThePointerAndTellsOnlyWhatChanged()
    {
        var handle = new SceneObject("Handle") { Rect = new() };
        var slider = Show(new Slider(0, 10) { IsWhole = true, Handle = handle.Rect, Changed = v => heard.Add($"{v}") });
        slider.Object.Add(handle);
        slider.Object.Rect!.Size = new(200, 40);

        input.MovePointer(new(960, 540));
        input.Press();
        session.Run(1);
        // The slider spans x 860 to 1060 for 0 to 10. The press at 960 gives 5; 965 gives 5.25,
        // which rounds to 5 and is not told again; 1000 gives 7; 5000 is held at 10. At y 300 the
        // pointer is far off the slider, and the drag still goes on.
        foreach (var x in new[] { 965, 1000, 5000 })
        {
            input.MovePointer(new(x, 300));
            session.Run(1);
        }
        input.Release();
        session.Run(1);
        slider.SetSilently(3);
        slider.Value = 3;

        Assert.Equal(["5", "7", "10"], heard);
        // 3 of 10 on a width of 200 is 60 from the left end, so 40 left of the middle.
        Assert.Equal(-40, handle.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void ADropdownOffersItsOptionsAndClosesWithTheChoice()
    {
        var list = new SceneObject("List") { Rect = new() { Size = new(200, 300), AnchoredPosition = new(0, -200) }, Components = [new ColumnLayout { Align = Anchors.Top }] };
        var caption = new Label();
        var dropdown = Show(new Dropdown
        {
            Entry = () => new("Entry") { Rect = new() { Size = new(200, 50) }, Components = [new Toggle(), new Label()] },
            List = list,
            Caption = caption,
            Options = ["1920x1080", "1600x900", "1280x720"],
            Changed = i => heard.Add($"{i}"),
        });
        dropdown.Object.Add(list);
        dropdown.SetSilently(1);
        session.Run(1);
        Assert.False(dropdown.IsOpen);

        Click(960, 540);
        var entries = dropdown.Object.GetAllInChildren<Toggle>(includeInactive: true);
        Assert.Equal([false, true, false], entries.Select(e => e.IsOn));
        Assert.Same(entries[1].Object, session.Pointer.Selected);
        Assert.Same(entries[2], entries[1].Neighbour(new(0, -1)));

        // The list is 300 high with its middle 200 below 540, so its top is at 490. Entries are 50
        // high, so the middle of the third is 125 further down, at 365.
        Click(960, 540 - 50 - 125);
        Assert.Equal(["2"], heard);
        Assert.Equal("1280x720", caption.Text);
        Assert.False(dropdown.IsOpen);
        Assert.Empty(dropdown.Object.GetAllInChildren<Toggle>(includeInactive: true));

        dropdown.Open();
        var entry = list.Children[0];
        dropdown.Close();
        Assert.False(entry.ActiveInTree);

        dropdown.Open();
        Click(10, 10);
        Assert.False(dropdown.IsOpen);
        // The value was 2, which a single option cannot hold, so it falls back to 0 and the
        // caption follows.
        dropdown.Options = ["one"];
        Assert.Equal((0, "one"), (dropdown.Value, caption.Text));
        Assert.Empty(session.Faults());
    }

    [Theory]
    [InlineData(Navigation.Automatic, 1, 0, "right")]
    [InlineData(Navigation.Automatic, 0, 1, "above")]
    [InlineData(Navigation.Automatic, -1, 0, null)]
    [InlineData(Navigation.Horizontal, 1, 0, "right")]
    [InlineData(Navigation.Horizontal, 0, 1, null)]
    [InlineData(Navigation.None, 1, 0, null)]
    [InlineData(Navigation.Explicit, 1, 0, "above")]
    [InlineData(Navigation.Explicit, 0, -1, null)]
    public void NeighboursAreFoundAsTheNavigationSays(Navigation navigation, int x, int y, string? expected)
    {
        var from = Show(new Selectable { Navigation = navigation });
        Show(new Selectable(), 300, 20).Object.Name = "right";
        // Nearer than the one named right, but switched off, so the search must pass over it.
        Show(new Selectable { IsInteractable = false }, 150, 0).Object.Name = "off";
        var above = Show(new Selectable(), 10, 250);
        above.Object.Name = "above";
        // This counts under Explicit alone: there a step to the right leads to the object above,
        // and a direction with nothing set gives null.
        from.Right = above;

        Assert.Equal(expected, from.Neighbour(new(x, y))?.Object.Name);
    }

    [Fact]
    public void TheFocusMarkFliesToWhatIsSelected()
    {
        var (left, right) = (Show(new Selectable(), -300), Show(new Selectable(), 300));
        var mark = new SceneObject("Mark") { Rect = new(), Components = [new Image(), new FocusMark()] };
        session.Scenes.Add(new("Overlay") { Rect = new(), Components = [new Canvas(CanvasKind.Overlay)], Children = [mark] });
        session.Run(1);
        Assert.False(mark.Get<Image>()!.Enabled);

        left.Select();
        session.Run(10);
        Assert.Equal(660, mark.Position.X, 0.01f);
        Assert.InRange(mark.Rect!.Size.X, 128, 132);
        right.Select();
        session.Run(3);
        Assert.InRange(mark.Position.X, 700, 1200);
        session.Run(5);
        Assert.Equal(1260, mark.Position.X, 0.01f);
        // The middle of this one is at x 40. A mark about 130 wide around it would begin near -25,
        // so it has to be held at 0.
        var edge = Show(new Selectable(), -920);
        edge.Select();
        session.Run(10);
        Assert.Equal(0, mark.Rect.PixelBounds.Min.X, 0.01f); // nothing of it lies outside the window
        edge.Object.Active = false;
        session.Run(1);
        Assert.False(mark.Get<Image>()!.Enabled);

        canvas.Add(new("List") { Rect = new() { Size = new(400, 400) }, Components = [new Mask()], Children = [right.Object] }); // what was scrolled away keeps the mark at the edge
        right.Select();
        session.Run(10);
        // The list reaches from 760 to 1160 and the middle of the selected object is at 1260, so
        // the mark stops at the list's right edge.
        Assert.Equal((true, 1160), (mark.Get<Image>()!.Enabled, mark.Position.X));
        Assert.InRange(mark.Rect.Size.X, 112, 116);
    }

    [Fact]
    public void ALongPressNeedsHalfASecondInPlace()
    {
        Show(new LongPress(Hold, () => heard.Add("let go")));
        input.MovePointer(new(960, 540));
        input.Press();
        // Twenty frames are too short to hold, and the forty after the release do not count. A
        // press that never held does not report letting go either.
        session.Run(20);
        input.Release();
        session.Run(40);
        Assert.Empty(heard);

        input.Press();
        session.Run(32);
        Assert.Equal(["held"], heard);
        input.Release();
        session.Run(1);
        Assert.Equal(["held", "let go"], heard);

        bool Hold()
        {
            heard.Add("held");
            return true;
        }
    }

    private T Show<T>(T component, float x = 0, float y = 0) where T : Component
    {
        canvas.Add(new SceneObject(typeof(T).Name) { Rect = new() { AnchoredPosition = new(x, y) }, Components = [component] });
        return component;
    }

    private void Click(float x, float y)
    {
        input.MovePointer(new(x, y));
        input.Press();
        session.Run(1);
        input.Release();
        session.Run(1);
    }
}
