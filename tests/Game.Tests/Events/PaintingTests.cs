/*
 * Plays the painting of a sign against the clock, both in test scenes of its own and inside
 * meetings 113 and 114. A test first waits in BeginPainting until the brush is in the hand, then
 * moves the pointer in the measures of the sheet through MoveTo, and Paint builds whole sheets of
 * work from such steps. The verdict comes only when the time is over, so tests wait for Result and
 * do not expect it after the last stroke. Others check that keys, pad, pause and cursor keep out
 * of each other's way.
 */
namespace Game.Tests;

public class PaintingTests
{
    /// <summary>Between two places of the hand, and between the lines in which it goes over the paper.</summary>
    private const float Step = 10, Line = 12;

    /// <summary>
    /// Private, so a public test cannot take it as a parameter. The rows give the name instead, and
    /// Enum.Parse turns it back.
    /// </summary>
    private enum Hand { Careful, Wild, Idle }

    [Theory]
    [InlineData("painting-ward", "Careful", true)]
    [InlineData("painting-seal", "Careful", true)]
    [InlineData("painting-ward", "Wild", false)]
    [InlineData("painting-seal", "Idle", false)]
    public void AWardWorksWhenItsSignIsFilledAndThePaperIsNot(string scene, string hand, bool works)
    {
        using var game = Open(scene, out var painting);

        Paint(game, painting, Enum.Parse<Hand>(hand));
        // A filled sign does not end the work early; the verdict waits for the clock.
        Assert.Null(painting.Result);
        Assert.True(game.RunUntil(() => !painting.Brush.IsInHand, limit: 20));
        game.Run(0.3f);
        // Covers the whole sheet after the brush has been taken away. Careful work must still
        // pass, so the verdict has to rest on the ink as it was before.
        painting.Sheet.Draw(Vector2.Zero, painting.Sheet.Size, painting.Sheet.Size.X); // ink that runs down after the verdict
        Assert.True(game.RunUntil(() => painting.Result is not null));

        Assert.Equal(works, painting.Result);
        // The same span for every hand, an idle one too, since only the time ends the painting.
        Assert.InRange(game.Session.Time.Now, 15, 18);
        Assert.Equal(CursorMode.Visible, game.Input.Cursor);
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// The rows stand close to both limits: between 0.65 and 0.75 of the sign must be filled, and
    /// between 0.2 and 0.3 is the most that may be spilled. A clean paper does not make up for a
    /// sign with too little ink.
    /// </summary>
    [Theory]
    [InlineData(0.75f, 0.2f, true)]
    [InlineData(0.75f, 0.3f, false)]
    [InlineData(0.65f, 0, false)]
    public void SomeOfThePaperMayBeSpoiled(float filled, float spilled, bool holds) => Assert.Equal(holds, InkSheet.Holds(filled, spilled));

    /// <summary>
    /// In AnswerTests nobody paints, and the same answers bring a curse or cost hp. Here the sign
    /// is filled, and a relic comes instead.
    /// </summary>
    [Theory, InlineData(113), InlineData(114)]
    public void GoodWorkIsWorthARelic(int id)
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(id));
        var game = meeting.Game;
        Assert.True(game.RunUntil(() => meeting.Manager.Answers is [{ Button.CanInteract: true }, ..]));

        var changes = PlayedMeeting.WhatChanges(() =>
        {
            game.Click(meeting.Manager.Answers[0].Object.Position);
            var painting = BeginPainting(game);
            Paint(game, painting, Hand.Careful);
            Assert.True(game.RunUntil(() => painting.Result is not null, limit: 20));
            game.RunFrames(5);
            // The place is cleared before the relic is shown, so closing the game in between does
            // not give a second try.
            Assert.Equal((true, false), (meeting.IsCleared, meeting.Manager.WardsPanel.panelRoot.Active));
            Assert.True(game.RunUntil(() => meeting.Manager.WardsPanel.Press.Object.ActiveInTree)); // the relic, to be read
            meeting.Manager.WardsPanel.Press.Button.Click();
            Assert.True(game.RunUntil(() => meeting.Manager.ExitBtn.Object.ActiveInTree));
        });

        Assert.Contains("relics 1", changes);
        Assert.Equal(0, meeting.Manager.Ending);
    }

    [Fact]
    public void TheSignDrawsInABrushThatComesDownBesideIt()
    {
        using var game = Open("painting-ward", out var painting);
        var sheet = painting.Sheet;
        var edge = new Vector2(128, 256);
        while (!sheet.IsOnSign(edge)) edge.Y--;

        // The reach of the pull lies between 14 and 16: the nearer brush is drawn onto the edge,
        // the farther one stays where it is.
        Assert.Equal(edge, sheet.Guide(edge + new Vector2(0, 14)));
        Assert.Equal(edge + new Vector2(0, 16), sheet.Guide(edge + new Vector2(0, 16)));
    }

    [Fact]
    public void KeysAndPadLeadTheBrushToo()
    {
        using var game = Open("painting-ward", out var painting);
        MoveTo(game, painting, new(128, 128));
        // Lets the game take in the pointer first, so that the keys lead on from there.
        game.RunFrames(1);
        game.Input.Press(Key.Up);
        game.Input.Press(Key.Space);
        game.Run(0.3f);
        var byKeys = painting.Sheet.Filled;
        game.Input.Release(Key.Up);
        game.Input.Release(Key.Space);

        game.Input.Lean(new Vector2(0, -1));
        game.Input.Press(PadButton.South);
        game.Run(0.8f);

        Assert.True(byKeys > 0);
        // The pad has to add clearly more than the keys did, so a last drop from their stroke is
        // not enough.
        Assert.True(painting.Sheet.Filled > byKeys + 0.02f);
    }

    [Fact]
    public void KeysThatPaintPressNothingElse()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(113));
        var game = meeting.Game;
        Assert.True(game.RunUntil(() => meeting.Manager.Answers is [{ Button.CanInteract: true }, ..]));
        game.Tap(Key.E); // to the satchel in the strip
        game.Tap(Key.A);
        var painting = BeginPainting(game);
        Assert.Null(UIFocusManager.Instance!.CurrentFocus); // what it tells of itself would lie on the paper

        game.Tap(Key.E);
        game.Tap(Key.Space);
        game.Run(0.5f);
        // E would open the satchel and Space press what has the focus; while painting, both must
        // do nothing but paint.
        Assert.False(UIFocusManager.Instance.isOpenListUI);

        Assert.True(game.RunUntil(() => painting.Result is not null, limit: 20));
        game.RunFrames(5);
        Assert.Equal((true, 0f), (meeting.IsCleared, painting.Layers[0].Look.Dissolve)); // nobody sees the verdict, and paints again
        Assert.True(game.RunUntil(() => meeting.Manager.WardsPanel.Press.Object.ActiveInTree)); // a curse, to be read
        // Space presses buttons again once the painting is over, here first the panel and then the
        // exit.
        game.Tap(Key.Space);
        Assert.True(game.RunUntil(() => meeting.Manager.ExitBtn.Object.ActiveInTree));
        game.Run(0.5f);
        game.Tap(Key.Space);
        Assert.True(game.RunUntil(() => meeting.IsLeft));
    }

    /// <summary>Also for who is in the midst of a stroke, and with it over the strip.</summary>
    [Fact]
    public void WhilePausedTheTimeStandsAndTheCursorIsBack()
    {
        using var game = Open("painting-ward", out var painting);
        PaintOverTheStrip(game, painting);
        Assert.Equal(CursorMode.Hidden, game.Input.Cursor);

        GameSettingManager.instance.settingManager.Open(onMenu: false);
        game.RunFrames(3);
        Assert.Equal(CursorMode.Visible, game.Input.Cursor);
        var before = painting.TimeText.Text;
        game.Run(1);
        Assert.Equal(before, painting.TimeText.Text);
    }

    /// <summary>A stroke may lead over the strip. Only when it has ended, the pointer is there to press the gear.</summary>
    [Fact]
    public void OneHoldsEitherTheBrushOrThePointer()
    {
        using var game = Open("painting-ward", out var painting);
        PaintOverTheStrip(game, painting);
        AssertHeld(isBrush: true);
        game.Input.Release();
        // Gives the brush time to shrink away after the release, as its size is what the check
        // reads.
        game.RunFrames(20);
        AssertHeld(isBrush: false);

        // Cursor and brush are compared together, so seeing both at once fails, and so does seeing
        // neither.
        void AssertHeld(bool isBrush) =>
            Assert.Equal((isBrush, isBrush), (game.Input.Cursor == CursorMode.Hidden, painting.Brush.Picture.LocalScale.X > 0.5f));
    }

    /// <summary>By the gear, by a key, and by whatever lies over the window all of a sudden.</summary>
    [Theory]
    [InlineData("Gear")]
    [InlineData("Escape")]
    [InlineData("Window")]
    [InlineData("Pad")]
    public void WhoIsCalledAwayFindsTheTimeThatWasLeft(string way)
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(113));
        var game = meeting.Game;
        Assert.True(game.RunUntil(() => meeting.Manager.Answers is [{ Button.CanInteract: true }, ..]));
        game.Click(meeting.Manager.Answers[0].Object.Position);
        var painting = BeginPainting(game);
        game.Run(1);

        if (way == "Gear") game.Click(Scenes.FindFirst<BIP_RightManager>()!.bip_SettingBtn.Object.Position);
        else if (way == "Escape") game.Tap(Key.Escape);
        else if (way == "Pad")
        {
            game.Tap(PadButton.West);
            game.Input.Controls.Pad = PadKind.None;
        }
        else game.Input.Controls.Cancel();
        // Longer than a whole painting lasts. If the clock ran on behind the settings, the brush
        // would be gone from the hand by the time they close.
        game.Run(20);
        Assert.True(GameSettingManager.instance.settingManager.IsOpen);
        game.Tap(Key.Escape);
        game.Run(1);
        Assert.Equal((true, false), (painting.Brush.IsInHand, Time.IsPaused));
        Assert.Empty(game.Faults);
    }

    private static PlayedGame Open(string scene, out PaintingGame painting)
    {
        // Single throws if no scene has this name, or more than one.
        var game = new PlayedGame(TestScene.All.Single(test => test.Name == scene).Open);
        painting = BeginPainting(game);
        return game;
    }

    private static PaintingGame BeginPainting(PlayedGame game)
    {
        // Strokes count only from the moment the brush is in the hand, so no test may paint before
        // this.
        Assert.True(game.RunUntil(static () => Scenes.FindFirst<InkBrush>() is { IsInHand: true }, limit: 3));
        return Scenes.FindFirst<PaintingGame>()!;
    }

    /// <summary>Goes over the paper line by line. A careful hand presses only on the sign, a wild one everywhere.</summary>
    private static void Paint(PlayedGame game, PaintingGame painting, Hand hand)
    {
        var sheet = painting.Sheet;
        // An idle hand never enters the loop. The others begin half a step inside the paper, so no
        // place falls on its border.
        for (var y = Line / 2; y < sheet.Size.Y && hand != Hand.Idle; y += Line)
        {
            for (var x = Step / 2; x < sheet.Size.X; x += Step)
            {
                var place = new Vector2(x, y);
                MoveTo(game, painting, place);
                // Pressed or released only after the move, and then a frame is run, so the game
                // sees the hand at the new place.
                if (hand == Hand.Wild || sheet.IsOnSign(place)) game.Input.Press();
                else game.Input.Release();
                game.RunFrames(1);
            }
            // Lifts the brush at the end of a line, otherwise the way back to the next one would
            // be painted too.
            game.Input.Release();
            game.RunFrames(1);
        }
    }

    /// <summary>Leads a stroke out of the paper, and goes on holding it.</summary>
    private static void PaintOverTheStrip(PlayedGame game, PaintingGame painting)
    {
        MoveTo(game, painting, new(128, 128));
        game.Input.Press();
        game.RunFrames(2);
        // These are pixels of the window and not measures of the sheet, as the strip lies outside
        // the paper.
        game.Input.MovePointer(new(960, 1070));
        game.RunFrames(20);
    }

    private static void MoveTo(PlayedGame game, PaintingGame painting, Vector2 place)
    {
        var paper = painting.Brush.Picture.Parent!.Rect!;
        // Turns the place into a share of the sheet, that into a point of the paper's area, and
        // that into pixels. The middle of the sheet is a share of 0.5 and lands in the middle of
        // the area, however large it is shown.
        game.Input.MovePointer(paper.ToPixels(paper.Area.Min + place / painting.Sheet.Size * paper.Area.Size));
    }
}
