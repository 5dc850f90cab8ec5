/*
 * Plays pointer, key and pad input to a session and checks who hears of it, in which order, and
 * what buttons, lists and scroll bars make of it. A test builds a scene from the helpers at the
 * end, feeds moves and presses into input and runs frames, in which they are delivered. Listeners
 * write what reaches them into the shared list heard. The screen is 1920 x 1080 pixels with the
 * middle of a canvas at (960, 540) and y counting upwards, so 100 canvas units are 100 pixels.
 */
namespace Engine.Tests;

public class PointerTests
{
    /// <summary>
    /// Has to exist before the session, which takes it in the constructor.
    /// </summary>
    private readonly ScriptedInput input = new();
    private readonly Session session;
    private readonly List<string> heard = [];

    public PointerTests() => session = TestSession.New(input: input);

    /// <summary>Things over each other in the middle of the screen, back to front; the pointer clicks there.</summary>
    public static TheoryData<string, Func<PointerTests, SceneObject[]>, string> Piles => new()
    {
        { "overlay before camera canvas", t => [t.On(CanvasKind.Overlay, t.Ear("overlay")), t.On(CanvasKind.Camera, t.Ear("camera"))], "overlay" },
        { "later siblings in front", t => [t.On(CanvasKind.Camera, t.Ear("first"), t.Ear("second"))], "second" },
        { "order of canvases", t => [t.On(CanvasKind.Camera, 1, t.Ear("high")), t.On(CanvasKind.Camera, 0, t.Ear("low"))], "high" },
        { "a child in front of its parent", t => [t.On(CanvasKind.Camera, t.Ear("parent", t.Ear("child")))], "child" },
        { "a child without ears leaves it to its parent", t => [t.On(CanvasKind.Camera, t.Ear("parent", Box("child", new Catcher())))], "parent" },
        { "a panel catches", t => [t.On(CanvasKind.Camera, t.Ear("button"), Box("panel", new Catcher()))], "" },
        { "a picture does not", t => [t.On(CanvasKind.Camera, t.Ear("button"), Box("picture", new Image()))], "button" },
        { "a group lets through", t => [t.On(CanvasKind.Camera, t.Ear("button"), Box("group", new CanvasGroup { CatchesPointer = false }, t.Ear("inside")))], "button" },
        { "what is faded out still catches", t => [t.On(CanvasKind.Camera, t.Ear("button"), Box("group", new CanvasGroup { Alpha = 0 }, t.Ear("inside")))], "inside" },
        { "a mask hides", t => [t.On(CanvasKind.Camera, t.Ear("button"), Masked(t.Ear("inside")))], "button" },
        { "what is scaled to nothing is not there", t => [t.On(CanvasKind.Camera, t.Ear("button"), Scaled(t.Ear("gone"), 0))], "button" },
    };

    /// <summary>
    /// A pile is built from the test instance because its ears write into that instance's list. An
    /// empty expectation means that something catches the click and nobody hears it.
    /// </summary>
    [Theory, MemberData(nameof(Piles))]
    public void AClickGoesToTheForemost(string name, Func<PointerTests, SceneObject[]> pile, string expected)
    {
        foreach (var root in pile(this)) Running.Scenes.Add(root);

        Click(new(960, 540));

        // Entering and leaving are left out here; what remains must be exactly down, up and click
        // of one thing, or nothing.
        Assert.True((expected == "" ? [] : new[] { $"{expected}:down", $"{expected}:up", $"{expected}:click" }).SequenceEqual(heard.Where(h => !h.EndsWith("er") && !h.EndsWith("exit"))), $"{name}: {string.Join(" ", heard)}");
        // This holds for the silent panel as well: catching the pointer does not need a listener.
        Assert.True(session.Pointer.IsOverUI);
        Assert.Empty(session.Faults());
    }

    [Fact]
    public void ThingsInTheWorldAreMetByDrawingOrderWhereNoCanvasIs()
    {
        var plane = World("plane", 0, 5);
        var (back, front) = (World("back", 1, 0.5f), World("front", 2, 0.5f));
        // Added out of order, so that only the drawing order can decide between them.
        foreach (var thing in new[] { front, plane, back }) Running.Scenes.Add(thing);
        Running.Scenes.Add(On(CanvasKind.Camera, Ear("panel", at: 300)));
        session.Run(1);

        // 960 meets all three circles and goes to the highest order. 1260 lies on the panel, which
        // goes before the plane behind it. 1100 is 140 pixels from the middle, outside the small
        // circles of 50 and inside the plane of 500.
        foreach (var x in new[] { 960, 1260, 1100 }) Click(new(x, 540));

        Assert.Equal(["front:click", "panel:click", "plane:click"], heard.Where(h => h.EndsWith("click")));

        SceneObject World(string name, int order, float radius) =>
            new(name) { Components = [new CircleCollider(radius), new Sprite { Order = order }, new Listener(heard)] };
    }

    [Fact]
    public void EnteringAndLeavingReachEverythingAbove()
    {
        Running.Scenes.Add(On(CanvasKind.Camera, Ear("panel", Ear("left", at: -100), Ear("right", at: 100))));

        // The first two places lie on the children but outside the panel's own 910 to 1010. The
        // panel is entered because it is their parent, and it is not left on the way from one
        // child to the other.
        foreach (var x in new[] { 860, 1060, 10 })
        {
            input.MovePointer(new(x, 540));
            session.Run(1);
        }

        Assert.Equal(["left:enter", "panel:enter", "left:exit", "right:enter", "right:exit", "panel:exit"], heard);
    }

    [Fact]
    public void APanelThatComesInTakesThePointerAndHearsItOnceItIsThere()
    {
        var group = new CanvasGroup();
        Running.Scenes.Add(On(CanvasKind.Camera, Ear("behind"), Box("panel", group, Ear("button"))));
        // While this tween runs, the panel's contents hear nothing, yet the panel already keeps
        // the pointer from what lies behind.
        group.Entrance = group.FadeTo(1, 0.2f);

        Click(new(960, 540));
        Assert.Empty(heard);
        Assert.True(session.Pointer.IsOverUI);

        // Twelve frames are the 0.2 s of the entrance, and the click before has used two more, so
        // it is over by now.
        session.Run(12);
        Click(new(960, 540));
        Assert.Equal(["button:enter", "button:down", "button:up", "button:click"], heard);
    }

    /// <summary>A pointer that was left lying must not light up a second thing beside the focus.</summary>
    [Fact]
    public void WithKeysAndPadThePointerRestsOnNothing()
    {
        Running.Scenes.Add(On(CanvasKind.Camera, Ear("button")));
        // A move that no hand made does not wake the pointer, although it lies on the button.
        input.Controls.MovePointer(new(960, 540), byHand: false);
        session.Run(1);
        Assert.Empty(heard);
        // A single pixel by hand is enough to enter the button.
        input.MovePointer(new(961, 540));
        session.Run(1);
        // Using the pad takes the pointer off the button again without moving it; the next move by
        // hand brings it back.
        input.Press(PadButton.Down);
        session.Run(2);
        Assert.Equal(["button:enter", "button:exit"], heard);
        input.MovePointer(new(960, 540));
        session.Run(1);
        Assert.Equal("button:enter", heard[^1]);
    }

    [Fact]
    public void AClickNeedsPressAndReleaseOnTheSameThing()
    {
        Running.Scenes.Add(On(CanvasKind.Camera, Ear("left", at: -100), Ear("right", at: 100)));

        input.MovePointer(new(860, 540));
        input.Press();
        session.Run(1);
        input.MovePointer(new(1060, 540));
        // The release is told to the thing that was pressed, even though the pointer has left it.
        // The right one is entered but hears neither up nor click.
        input.Release();
        session.Run(1);

        Assert.Equal(["left:enter", "left:down", "left:exit", "right:enter", "left:up"], heard);
    }

    /// <summary>The game may have been busy meanwhile: it hears everything, each thing where it happened.</summary>
    [Fact]
    public void ClicksBetweenTwoUpdatesAllCount()
    {
        Running.Scenes.Add(On(CanvasKind.Camera, Ear("left", at: -100), Ear("right", at: 100)));

        // Four clicks wait before a frame runs. Each must be judged at the place it was made: if
        // only the latest place counted, all would fall on 10, where nothing is.
        foreach (var x in new[] { 860, 860, 1060, 10 })
        {
            input.MovePointer(new(x, 540));
            input.Press();
            input.Release();
        }
        session.Run(8);

        // Two quick clicks on the same thing that stays in its place both count.
        Assert.Equal(["left:click", "left:click", "right:click"], heard.Where(h => h.EndsWith("click")));
    }

    /// <summary>Whoever closes something with a double click has not chosen what lay behind it.</summary>
    [Fact]
    public void TheSecondClickOfTwoIsNotForWhatComesToLight()
    {
        var front = Box("front", new Button());
        // The first click removes the front, so the next one at this place would meet what was
        // behind it.
        front.Get<Button>()!.Clicked = () => front.Active = false;
        Running.Scenes.Add(On(CanvasKind.Camera, Ear("behind"), front));

        Click(new(960, 540));
        session.Run(10);
        // Some ten frames later and two pixels beside, it still counts as the second half of a
        // double click and is dropped.
        Click(new(962, 540));
        Assert.DoesNotContain("behind:click", heard);
        // After twenty more frames the same place takes a new click.
        session.Run(20);
        Click(new(962, 540));
        Assert.Contains("behind:click", heard);
    }

    /// <summary>Whoever goes on elsewhere, and presses there a moment too early, is heard as soon as it is there.</summary>
    [Fact]
    public void AClickElsewhereIsNoSecondOne()
    {
        var late = Ear("late", at: 200);
        late.Active = false;
        Running.Scenes.Add(On(CanvasKind.Camera, Ear("first"), late));

        Click(new(960, 540));
        // Nothing is here yet, so this click is lost.
        Click(new(1160, 540));
        late.Active = true;
        // It follows at once at the same pixel, but nothing was closed here by a click, so it must
        // not be dropped as a second one.
        Click(new(1160, 540));
        Assert.Contains("late:click", heard);
    }

    /// <summary>A pull is no second click: it may begin at once.</summary>
    [Fact]
    public void WhatComesToLightCanBePulled()
    {
        // The content is 1000 high in a view of 300, so there are 700 to scroll. Its pivot is at
        // the top, where scrolling starts.
        var content = new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top, SizeBeyondAnchors = new(0, 1000) };
        var view = new ScrollView { Content = content };
        var front = Box("front", new Button());
        front.Get<Button>()!.Clicked = () => front.Active = false;
        Running.Scenes.Add(On(CanvasKind.Camera, new SceneObject("View") { Rect = new() { Size = new(400, 300) }, Components = [view], Children = [new("Content") { Rect = content }] }, front));

        Click(new(960, 540));
        // This press comes right after the click that closed the front, when a second click would
        // be dropped.
        input.Press();
        // Four moves of 14 pixels upwards make 56 of the 700; one more frame after the loop
        // delivers the last.
        for (var i = 1; i < 5; i++)
        {
            session.Run(1);
            input.MovePointer(new(960, 540 + 14 * i));
        }
        session.Run(1);
        Assert.Equal(56 / 700f, view.Position, 2);
    }

    [Fact]
    public void WhoTurnsToAnotherWindowClicksNothing()
    {
        Running.Scenes.Add(On(CanvasKind.Camera, Ear("button")));

        input.MovePointer(new(960, 540));
        input.Press();
        session.Run(1);
        // Cancelling lets go of the button: it hears up, so that it does not stay pressed, but no
        // click.
        input.Controls.Cancel();
        session.Run(2);

        Assert.Equal(["button:enter", "button:down", "button:up"], heard);
    }

    [Fact]
    public void DraggingAButtonInAListScrollsTheListAndClicksNothing()
    {
        var content = new UIRect { AnchorMin = new(0, 1), AnchorMax = new(1, 1), Pivot = new(0.5f, 1), SizeBeyondAnchors = new(0, 1000) };
        var view = new ScrollView { Content = content };
        var clicks = 0;
        // The middle of the content lies 350 below the middle of the view, so the offset of 350
        // puts the button right in the middle of the screen.
        var button = new SceneObject("Button") { Rect = new() { Size = new(100, 50), AnchoredPosition = new(0, 350) }, Components = [new Button { OnClick = () => clicks++ }] };
        Running.Scenes.Add(On(CanvasKind.Camera, new SceneObject("View")
        {
            Rect = new() { Size = new(400, 300) },
            Components = [view, new Mask()],
            Children = [new("Content") { Rect = content, Children = [button] }],
        }));

        // Shows first that the button can be clicked at this place, so the count that stays at 1
        // later means something.
        Click(new(960, 555));
        Assert.Equal(1, clicks);
        input.Press();
        // The first round moves nothing, the other four move 14 each, 56 in all.
        for (var i = 0; i < 5; i++)
        {
            session.Run(1);
            input.MovePointer(new(960, 555 + 14 * i));
        }
        // The button has moved along, from 540 to 596, and is still under the pointer at 611. So
        // it is the drag that prevents the click, not a release elsewhere.
        input.Release();
        session.Run(1);

        Assert.Equal(1, clicks);
        Assert.Equal(56 / 700f, view.Position, 2);
        // Position runs from 0 at the top to 1 at the end, where the content has been pushed up by
        // all of 1000 - 300.
        view.Position = 1;
        Assert.Equal(700, content.AnchoredPosition.Y, 2);
        Assert.Empty(session.Faults());
    }

    /// <summary>The thumb is taken where it is touched; a press beside it brings it there.</summary>
    [Fact]
    public void TheBarOfAListShowsWhatIsSeenAndScrolls()
    {
        // Twice as high as the view, so the thumb takes half of the bar: 200 of 400.
        var content = new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top, SizeBeyondAnchors = new(0, 800) };
        var view = new ScrollView { Content = content };
        var thumb = new SceneObject("Thumb") { Rect = new() { Anchor = Anchors.Top, Pivot = Anchors.Top } };
        Running.Scenes.Add(On(CanvasKind.Camera,
            new SceneObject("View") { Rect = new() { Size = new(400, 400) }, Components = [view], Children = [new("Content") { Rect = content }] },
            new SceneObject("Bar")
            {
                Rect = new() { Size = new(40, 400), AnchoredPosition = new(300, 0) },
                Components = [new ScrollBar { View = view, Thumb = thumb.Rect! }],
                Children = [thumb],
            }));
        session.Run(1);
        Assert.Equal((200, 0), (thumb.Rect!.Size.Y, view.Position));

        // The bar reaches from 340 to 740 and the thumb at first from 540 to 740. The press at 720
        // is on the thumb, away from its middle, and must not make it jump.
        input.MovePointer(new(1260, 720));
        input.Press();
        session.Run(1);
        Assert.Equal(0, view.Position);
        // The thumb has 400 - 200 = 200 to travel, so 100 downwards is half of the list.
        input.MovePointer(new(1260, 620));
        session.Run(1);
        Assert.Equal(0.5f, view.Position, 2);
        input.Release();
        session.Run(1);
        // The thumb now ends at 440. The press lies beside it, just above the lower end of the
        // bar, and the position stops at 1.
        Click(new(1260, 345));
        Assert.Equal(1, view.Position);

        // Content that is lower than the view leaves nothing to scroll, so the thumb is switched
        // off.
        content.Size = content.Size with { Y = 300 };
        session.Run(1);
        Assert.False(thumb.Active);
    }

    [Fact]
    public void APressSelectsWhatCanBeSelectedAndNothingElse()
    {
        var button = Box("Button", new Button());
        Running.Scenes.Add(On(CanvasKind.Camera, button));

        Click(new(960, 540));
        Assert.Same(button, session.Pointer.Selected);
        // Nothing is at this place, and a press there takes the selection away.
        Click(new(10, 10));
        Assert.Null(session.Pointer.Selected);
        button.Get<Button>()!.Select();
        // A destroyed object may not stay selected; the frame after it clears the selection.
        button.Destroy();
        session.Run(1);
        Assert.Null(session.Pointer.Selected);
    }

    [Fact]
    public void CodeCanDoWhatThePointerDoesEvenToHiddenThings()
    {
        var hidden = Ear("hidden");
        Running.Scenes.Add(On(CanvasKind.Camera, hidden));
        hidden.Active = false;

        // Raise goes straight to the object, without asking where the pointer is or whether the
        // object is active. It needs no frame and tells nothing of down or up.
        session.Pointer.Raise(PointerAction.Click, hidden);

        Assert.Equal(["hidden:click"], heard);
    }

    /// <summary>
    /// Takes two frames, one for the press and one for the release. The tests that depend on the
    /// time between clicks count these too.
    /// </summary>
    private void Click(Vector2 pixels)
    {
        input.MovePointer(pixels);
        input.Press();
        session.Run(1);
        input.Release();
        session.Run(1);
    }

    private SceneObject On(CanvasKind kind, params SceneObject[] children) => On(kind, 0, children);

    private SceneObject On(CanvasKind kind, int order, params SceneObject[] children) =>
        new("Canvas") { Rect = new(), Components = [new Canvas(kind) { Order = order }], Children = children };

    private SceneObject Ear(string name, params SceneObject[] children) => Ear(name, 0, children);

    /// <summary>
    /// The offset moves the ear sideways from the middle of its parent, so 100 on a canvas puts its
    /// middle at pixel 1060.
    /// </summary>
    private SceneObject Ear(string name, float at, params SceneObject[] children)
    {
        var ear = Box(name, new Listener(heard), children);
        ear.Rect!.AnchoredPosition = new(at, 0);
        return ear;
    }

    /// <summary>
    /// Boxes are 100 wide and high, so one in the middle of the canvas covers the pixels 910 to
    /// 1010 across.
    /// </summary>
    private static SceneObject Box(string name, Component component, params SceneObject[] children) =>
        new(name) { Rect = new() { Size = new(100, 100) }, Components = [component], Children = children };

    /// <summary>
    /// The mask covers only 35 to 45 right of the middle. The child in it reaches from -10 to 90
    /// and would meet the pointer at 0 if the mask did not cut it off.
    /// </summary>
    private static SceneObject Masked(SceneObject child) =>
        new("mask") { Rect = new() { Size = new(10, 10), AnchoredPosition = new(40, 0) }, Components = [new Mask()], Children = [child] };

    private static SceneObject Scaled(SceneObject target, float scale)
    {
        target.LocalScale = new(scale);
        return target;
    }

    /// <summary>
    /// Overriding the pointer methods is what makes an object an ear. All listeners of a test share
    /// one list, so it also shows the order between objects.
    /// </summary>
    private sealed class Listener(List<string> heard) : Component
    {
        protected override void OnPointerEnter(PointerEvent e) => heard.Add(Object.Name + ":enter");
        protected override void OnPointerExit(PointerEvent e) => heard.Add(Object.Name + ":exit");
        protected override void OnPointerDown(PointerEvent e) => heard.Add(Object.Name + ":down");
        protected override void OnPointerUp(PointerEvent e) => heard.Add(Object.Name + ":up");
        protected override void OnPointerClick(PointerEvent e) => heard.Add(Object.Name + ":click");
    }
}
