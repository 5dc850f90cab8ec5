/*
 * Plays the tale of the first start and the ways out of it: a long hold that skips it, presses
 * that lead on, and listening to the end. Some tests start on a store folder of their own through
 * Open and PressStart, others on an OpenedTitle with a prepared state. Hold turns a device into
 * the matching press or release, and the length of Game.Run in between decides whether that is a
 * press or a hold. The outcome is read from the title, the loaded scenes and the saves.
 */
namespace Game.Tests;

public sealed class IntroTests
{
    private const string Start = "Title/Menu_Start";

    private static TitleManager Title => Scenes.FindFirst<TitleManager>()!;
    private static GameDataManager Manager => GameDataManager.instance;

    /// <summary>
    /// Too short a hold drains away, and tells for a while that one has to hold; a long one leads once into the first run, however long it
    /// lasts. The next start knows the tale.
    /// </summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void TheFirstStartTellsTheTaleUntilItIsSkipped(InputDevice device)
    {
        // Outlives both games: the first is disposed at the end of its block, and the second then
        // reads what it has stored.
        using var folder = new StoreFolder();
        using (var game = Open(folder))
        {
            List<string> scenes = [];
            // Added after Open has reached the title, so the first entry is the scene that follows
            // the tale.
            Scenes.Loaded += scene => scenes.Add(scene.Name);
            PressStart(game);
            Assert.True(Title.IsIntro);

            Hold(device, game, true);
            // Too short to skip, but long enough that the gauge needs more than half a second to
            // drain.
            game.Run(1.2f);
            Hold(device, game, false);
            game.Run(0.5f);
            var button = Scenes.FindFirst<IntroSkipBtn>()!;
            Assert.True(button.gaugeFill.Fill > 0);
            game.Run(0.15f);
            // Drained 0.65 seconds after the release, while the hint still stands; another 1.5
            // seconds later it is gone too.
            Assert.Equal((0, true), (button.gaugeFill.Fill, button.gaugeTxt.Active));
            game.Run(1.5f);
            Assert.False(button.gaugeTxt.Active);

            Hold(device, game, true);
            // The hold takes about two seconds: after 1.95 there is no run yet, after 2.05 there
            // is one in slot 0.
            game.Run(1.95f);
            Assert.Empty(Manager.Saves.Runs);
            game.Run(0.1f);
            Assert.Equal(0, Manager.Saves.Runs[0].selectCharacter);
            // Kept while the button is still down and compared when the next scene loads. A hold
            // that began the run a second time would show as a change here.
            var begun = game.Session.Store.Text("Progress_0");
            game.RunUntil(() => scenes.Count > 0);
            Assert.Equal((GameDataManager.TutorialScene, begun), (scenes[0], game.Session.Store.Text("Progress_0")));
            Assert.Empty(game.Faults);
        }
        using var next = Open(folder);
        PressStart(next);
        Assert.Same(Title.slotPanelManager, Title.Top);
    }

    /// <summary>Whoever listens to the end comes to the same place, and reads every sentence in his own language.</summary>
    [Fact]
    public void TheTaleEndsByItself()
    {
        using var folder = new StoreFolder();
        using var game = Open(folder);
        PressStart(game);
        // The terms in the order in which they first appear; a sentence that stays for many frames
        // is noted once.
        List<string> told = [];
        Assert.True(game.RunUntil(() =>
        {
            var words = Scenes.FindAll<Label>().FirstOrDefault(static label => label.Term == "Title/Game_Name" || label.Term?.StartsWith("Intro/Intro_Msg_") == true);
            if (words is { Exists: true, Term: { } term } && !told.Contains(term)) told.Add(term);
            // Changes the language once, in the middle of the third sentence. The label has to
            // follow at once, as no frame passes before the check.
            if (told.Count == 3 && Texts.Language != "ko")
            {
                Texts.Language = "ko";
                Assert.Equal(Texts[told[2]], words!.Text);
            }
            return Scenes.Active.Name != GameDataManager.TitleScene;
        }, limit: 60));
        // Five sentences, numbered 0 to 4, then the name of the game.
        Assert.Equal([.. Enumerable.Range(0, 5).Select(static i => $"Intro/Intro_Msg_{i}"), "Title/Game_Name"], told);
        Assert.True(Manager.Saves.Shared.isViewIntro);
        Assert.Empty(game.Faults);
    }

    /// <summary>A press leads on to the next picture, and from the last one into the first run.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void WhoReadsFasterPressesOn(InputDevice device)
    {
        using var title = new OpenedTitle(new TitleSetup { IsFirstStart = true });
        title.Click(Start);
        string[] sentences = [.. Enumerable.Range(0, 5).Select(static i => $"Intro/Intro_Msg_{i}"), "Title/Game_Name"];
        foreach (var sentence in sentences)
        {
            Assert.True(title.Game.RunUntil(() => Scenes.FindAll<Label>().Any(label => label.Term == sentence), limit: 2));
            Hold(device, title.Game, true);
            // A tenth of a second is a press, far from the two seconds that would skip the whole
            // tale.
            title.Game.Run(0.1f);
            Hold(device, title.Game, false);
            // The sentence has to be gone right after the press. The last one is left out, as it
            // may stay until the next scene comes.
            Assert.DoesNotContain(Scenes.FindAll<Label>(), label => label.Term == sentence && label.Term != sentences[^1]);
        }
        Assert.True(title.Game.RunUntil(static () => Scenes.Active.Name == GameDataManager.TutorialScene, limit: 3));
    }

    /// <summary>It can be heard again and again, and the title goes on where it was.</summary>
    [Fact]
    public void WhoKnowsTheTaleComesBackToTheTitle()
    {
        using var title = new OpenedTitle();
        // The second round shows that the first has left nothing behind that keeps the tale from
        // starting again.
        for (var i = 0; i < 2; i++)
        {
            title.Game.Tap(Key.I);
            title.Game.Run(1);
            title.Game.Tap(Key.Return); // the menu is not there
            Assert.True(title.Title.IsIntro);
            Hold(InputDevice.Pad, title.Game, true);
            title.Game.Run(2.5f);
            Hold(InputDevice.Pad, title.Game, false);
            title.Game.Run(1);
            Assert.False(title.Title.IsIntro);
        }
        // Skipping a tale that was already known begins no run.
        Assert.Empty(title.Saves.Runs);
        title.Game.Tap(Key.Return);
        title.Game.Run(1);
        // Return reaches the menu again, so the title has its input back.
        Assert.Same(title.Title.slotPanelManager, title.Title.Top);
    }

    /// <summary>The game has forgotten that the tale was told, but not the run that followed.</summary>
    [Fact]
    public void ARunInTheFirstSlotStaysAsItIs()
    {
        using var title = new OpenedTitle(new TitleSetup { Runs = "Flint - -", IsFirstStart = true });
        // The stored text from before the tale, to show at the end that skipping has not written
        // over the run.
        var run = title.Game.Session.Store.Text("Progress_0");
        title.Click(Start);
        Assert.Equal(CursorMode.Hidden, title.Game.Input.Cursor);
        Hold(InputDevice.Mouse, title.Game, true);
        title.Game.Run(4);
        Hold(InputDevice.Mouse, title.Game, false);
        title.Game.Run(2);
        // The tale is over and marked as seen, and the run is the same to the letter.
        Assert.Equal((false, true, run), (title.Title.IsIntro, title.Saves.Shared.isViewIntro, title.Game.Session.Store.Text("Progress_0")));
        Assert.Equal(CursorMode.Visible, title.Game.Input.Cursor);
        title.Click(Start);
        Assert.Same(title.Title.slotPanelManager, title.Title.Top);
    }

    private static PlayedGame Open(StoreFolder folder)
    {
        var game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        game.Run(1);
        return game;
    }

    private static void PressStart(PlayedGame game)
    {
        // Looks under the panel on top and clicks the middle of the entry's box.
        game.Click(Title.Top.Object.FindChild(Start)!.Rect!.WorldBounds.Center);
        game.Run(1);
    }

    private static void Hold(InputDevice device, PlayedGame game, bool isHeld)
    {
        switch (device, isHeld)
        {
            case (InputDevice.Mouse, true): game.Input.Press(); break;
            case (InputDevice.Mouse, false): game.Input.Release(); break;
            case (InputDevice.Keyboard, true): game.Input.Press(Key.Space); break;
            case (InputDevice.Keyboard, false): game.Input.Release(Key.Space); break;
            // Every device but mouse and keyboard comes here, which in these tests is the pad.
            case (_, true): game.Input.Press(PadButton.South); break;
            case (_, false): game.Input.Release(PadButton.South); break;
        }
    }
}
