/*
 * Plays the settings page as a player would, with mouse and keys, and checks what it shows, what
 * counts in the running game and what is stored. The constructor brings a game to the title and
 * opens the settings, so a test begins with the page open and a control in focus. Tests of what
 * lasts dispose of the game and call StartGame again; both games share one store folder, so the
 * second reads what the first has left there. Dispose closes each test by asking the game for
 * faults.
 */
namespace Game.Tests;

/// <summary>The settings, opened from the title.</summary>
public sealed class SettingTests : IDisposable
{
    /// <summary>
    /// Belongs to the test and not to a game, so it outlives a restart in the middle of a test.
    /// </summary>
    private readonly StoreFolder folder = new();
    private PlayedGame game = null!;

    public SettingTests() => StartGame();

    /// <summary>
    /// Looked up at each use, like the two below it, so that after a restart nothing still points
    /// into the game before.
    /// </summary>
    private static GameSettingManager Keeper => GameSettingManager.instance;
    private static SettingPC Page => Keeper.settingManager.settingPC;
    private static SettingFocusManager Focus => Keeper.settingManager.settingFocusManager;

    public void Dispose()
    {
        Assert.Empty(game.Faults);
        game.Dispose();
        folder.Dispose();
    }

    /// <summary>By the bell, by the bead, and by the bead bit by bit; also when the game was left in between.</summary>
    [Theory]
    [InlineData("bell")]
    [InlineData("pull")]
    [InlineData("keys")]
    public void AnUntiedBellRingsAsLoudAsBefore(string way)
    {
        var music = Page.Sounds[1];
        // Set before the bell falls silent, because this is what it must come back to. With the
        // keys the bead passes many smaller values on its way to 0, and none of them may be
        // remembered instead.
        music.Slider.Value = 0.6f;
        game.Run(0.5f);
        if (way == "bell") Click(music.Mute);
        if (way == "pull")
        {
            // Both ends are measured in pixels and turned into world points for the drag. It may
            // lead past the left end, as the value stops at 0.
            var bead = music.Slider.Handle!.PixelBounds.Center;
            game.Drag(Screen.ToWorld(bead), Screen.ToWorld(bead - new Vector2(600, 0)));
        }
        if (way == "keys")
        {
            Focus.RequestFocus(music.Object.Get<FocusableSlider>());
            game.Input.Press(Key.Left);
            game.Run(4);
            game.Input.Release(Key.Left);
        }
        Assert.Equal((0, true, 0, "0"), (music.Slider.Value, music.Mute.IsOn, Keeper.SettingData.backgroundVolumeValue, music.Percent.Text));
        // Looks at the clips the sources hold, not at whether they still play, so the length of
        // the sound does not matter.
        Assert.Contains(AudioController.Sounds.uiTap, game.Session.Audio.Sources.ToArray().Select(static source => source.Clip));
        Click(music.Mute);
        Assert.Equal((0.6f, false, 0.6f, "60"), (music.Slider.Value, music.Mute.IsOn, Keeper.SettingData.backgroundVolumeValue, music.Percent.Text));
    }

    [Fact]
    public void TheMarkReturnsToWhereTheControlsWereOpened()
    {
        game.Tap(Key.C);
        game.Run(0.5f);
        Assert.True(Keeper.settingManager.settingController.Object.Active);
        game.Tap(Key.Backspace);
        // Compares the scene objects, since the focus is a component beside the button. No focus
        // at all gives null and fails.
        Assert.Equal(Page.controllerBtn.Object, (Focus.CurrentFocus as FocusableBase)?.Object);
    }

    /// <summary>A held key pulls the bead slowly, and not beyond its end. From there a press leads to the next column.</summary>
    [Fact]
    public void KeysPullTheBead()
    {
        var volume = Page.Sounds[0].Slider;
        volume.Value = 0.5f;
        // No focus is asked for here: the test counts on OpenSettings leaving it on the first
        // slider.
        game.Tap(Key.Right);
        Assert.Equal(0.51f, volume.Value, 0.001f);
        game.Input.Press(Key.Right);
        game.Run(1);
        // A tap is worth 0.01. Held, the key has to go on by itself from 0.51, yet slowly enough
        // to stay under 0.72.
        Assert.InRange(volume.Value, 0.6f, 0.72f);
        game.Run(3);
        Assert.Equal(1, volume.Value);
        game.Input.Release(Key.Right);
        // The key was let go first, so this is a new press. With the value already at 1 it moves
        // the focus instead of the bead.
        game.Tap(Key.Right);
        Assert.Same(Page.languageDropdown.Object.Get<FocusableDropdown>(), Focus.CurrentFocus);
    }

    [Fact]
    public void WhatWasNotAppliedIsForgotten()
    {
        var stored = Stored();
        Page.Sounds[2].Slider.Value = 0.3f;
        Page.languageDropdown.Value = 5;
        Page.screenShakeToggle.IsOn = false;
        // A change counts in the data in memory at once, before anything is applied; only the
        // stored text stays as it was.
        Assert.Equal(0.3f, Keeper.SettingData.effectVolumeValue);
        game.Tap(Key.Escape);
        game.Run(1);
        Assert.Equal((false, stored, 1, "en"), (Keeper.settingManager.IsOpen, Stored(), Keeper.SettingData.effectVolumeValue, Texts.Language));

        // Opened again to see that the controls themselves went back too, not just the data behind
        // them.
        OpenSettings();
        Assert.Equal((1, 1, true, stored), (Page.Sounds[2].Slider.Value, Page.languageDropdown.Value, Page.screenShakeToggle.IsOn, Stored()));
    }

    [Fact]
    public void WhatIsAppliedLasts()
    {
        Focus.RequestFocus(Page.languageDropdown.Object.Get<FocusableDropdown>());
        game.RunFrames(1);
        // Return opens the list, Down goes from entry 1, "en", to entry 2, "ja", and Return takes
        // it.
        foreach (var key in new[] { Key.Return, Key.Down, Key.Return }) game.Tap(key);
        Page.Sounds[0].Slider.Value = 0.25f;
        Page.resolutionDropdown.Value = 4;
        Page.backgroundMuteToggle.IsOn = true;
        // The language waits for S, unlike the volumes, which are heard from the data at once.
        Assert.Equal("en", Texts.Language);
        game.Tap(Key.S);
        Assert.Equal(("ja", new Vector2(1280, 720)), (Texts.Language, Screen.Size));
        game.Run(1);
        Assert.False(Time.IsPaused);

        game.Dispose();
        StartGame();
        Assert.Equal(
            ("ja", 2, 0.25f, 4, true),
            (Texts.Language, Page.languageDropdown.Value, Page.Sounds[0].Slider.Value, Page.resolutionDropdown.Value, Page.backgroundMuteToggle.IsOn));
        // R puts back the first values, and S is still needed to make them count.
        game.Tap(Key.R);
        game.Tap(Key.S);
        Assert.Equal(("en", 1, new Vector2(1920, 1080)), (Texts.Language, Keeper.SettingData.volumeValue, Screen.Size));
    }

    [Fact]
    public void TheMouseClosesAListOfTheKeys()
    {
        Focus.RequestFocus(Page.languageDropdown.Object.Get<FocusableDropdown>());
        game.Tap(Key.Return);
        Assert.True(Page.languageDropdown.IsOpen);
        game.Input.MovePointer(new(100, 100));
        game.RunFrames(2);
        Assert.False(Page.languageDropdown.IsOpen);
    }

    /// <summary>Whoever has touched a key meanwhile still chooses what they click, and not what lies below the list.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheMouseGoesOnInItsOwnListAfterAKey(bool restsOnEntry)
    {
        Click(Page.languageDropdown);
        game.Run(0.5f);
        var place = Page.languageDropdown.Object.GetAllInChildren<Toggle>()[^1].Object.Rect!.PixelBounds.Center;
        // In this case the later move to the same place moves nothing, so the press alone has to
        // find the entry after the key.
        if (restsOnEntry) game.Input.MovePointer(place);
        game.RunFrames(2);
        game.Tap(Key.Down);
        game.Input.MovePointer(place);
        game.RunFrames(2);
        game.Input.Press();
        game.RunFrames(2);
        game.Input.Release();
        game.RunFrames(2);
        Assert.Equal((false, Page.languageDropdown.Options.Count - 1), (Page.languageDropdown.IsOpen, Page.languageDropdown.Value));
    }

    /// <summary>What has been changed before is still there.</summary>
    [Fact]
    public void TheWayBackLeadsFromAListOfTheMouseToTheSettings()
    {
        Click(Page.languageDropdown);
        Assert.True(Page.languageDropdown.IsOpen);
        game.Tap(Key.Escape);
        Assert.Equal((false, true), (Page.languageDropdown.IsOpen, Page.Object.ActiveInTree));
        game.Run(1);
        Assert.True(Keeper.settingManager.IsOpen);
    }

    /// <summary>Opened with the mouse, chosen with the keys.</summary>
    [Fact]
    public void KeysGoOnInAListOfTheMouse()
    {
        Click(Page.languageDropdown);
        var before = Page.languageDropdown.Value;
        // Only a higher entry is asked for at the end, so it stays open whether the first Down
        // moves on or just takes up the mark.
        game.Tap(Key.Down);
        game.Tap(Key.Down);
        game.Tap(Key.Return);
        Assert.Equal((false, true), (Page.languageDropdown.IsOpen, Page.languageDropdown.Value > before));
    }

    /// <summary>Whoever has no mouse gets to every control, and back. Below what they have set there is no way to forget it.</summary>
    [Fact]
    public void ArrowsLeadEverywhere()
    {
        var start = Focus.CurrentFocus!;
        HashSet<IFocusable> reached = [start];
        Queue<IFocusable> open = new([start]);
        while (open.TryDequeue(out var from))
            foreach (var direction in new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY })
            {
                // Each step has to start from the same control, because the one before may have
                // led away.
                Focus.RequestFocus(from);
                // Left and right pull the bead of a slider, so it is tried only up and down. If
                // the step is left out, the focus is still on a control already reached.
                if (from is not FocusableSlider || direction.X == 0) Focus.MoveFocus(direction);
                if (reached.Add(Focus.CurrentFocus!)) open.Enqueue(Focus.CurrentFocus!);
            }
        Assert.Equal(Page.Object.GetAllInChildren<IFocusable>().Count, reached.Count);
        Focus.RequestFocus(Page.backgroundMuteToggle.Object.Get<IFocusable>());
        Focus.MoveFocus(-Vector2.UnitY);
        Assert.Same(Page.applyBtn.Object.Get<IFocusable>(), Focus.CurrentFocus);
    }

    /// <summary>A scheme counts at once, also when the other settings are not applied; nobody can choose a pad that is not there.</summary>
    [Fact]
    public void TheControlSchemeIsChosenAtOnce()
    {
        game.Input.Controls.Pad = PadKind.None;
        game.Tap(Key.C);
        game.Run(0.5f);
        var schemes = Keeper.settingManager.settingController.scpListItems;
        Assert.True(schemes[(int)eSelectInputType.Auto].isSelected);
        // From Auto the first Up leads to the pad, which is missing, so Return changes nothing.
        // The second leads on to the keyboard.
        game.Tap(Key.Up);
        game.Tap(Key.Return);
        Assert.Equal(eSelectInputType.Auto, GameDataManager.instance.Controls.InForce);
        game.Tap(Key.Up);
        game.Tap(Key.Return);
        Assert.Equal((true, eSelectInputType.Keyboard), (schemes[(int)eSelectInputType.Keyboard].isSelected, GameDataManager.instance.Controls.InForce));
        game.Tap(Key.Backspace);
        game.Tap(Key.Backspace);
        game.Run(1);
        Assert.False(Keeper.settingManager.IsOpen);
        game.Dispose();
        StartGame();
        Assert.Equal(eSelectInputType.Keyboard, GameDataManager.instance.Controls.InForce);
    }

    private static string Stored() => Store.Text("SettingData_");

    private void Click(Component control)
    {
        game.Click(Screen.ToWorld(control.Object.Rect!.PixelBounds.Center));
        game.Run(0.5f);
    }

    private void StartGame()
    {
        game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        game.Run(1);
        OpenSettings();
    }

    private void OpenSettings()
    {
        Keeper.OpenSettingDirect();
        // KeysPullTheBead and others begin with the focus that this key brings.
        game.Tap(Key.Up);
        game.Run(0.5f);
    }
}
