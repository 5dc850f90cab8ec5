/*
 * Starts the game through PlayedGame, runs it to the title and checks what the start made of its
 * surroundings: empty, damaged, locked or unwritable saves, broken content, the machine's
 * language, its screen and its pads. Tests that need a past hand the path of one StoreFolder to
 * several games in turn and close each before the next opens, because a folder that is still held
 * sends the newcomer away. The managers are read through their static instances, which belong to
 * the game started last.
 */
namespace Game.Tests;

public class BootTests
{
    /// <summary>Nobody would notice when it broke off, only that the game stumbles again.</summary>
    [Fact]
    public Task TheRehearsalComesToItsEnd() => Rehearsal.Begin(Path.Combine(AppContext.BaseDirectory, "content"));

    [Fact]
    public void AFirstStartLeadsToTheTitle()
    {
        using var game = new PlayedGame();
        Assert.True(game.ReachesTitle());
        var store = game.Session.Store;
        Assert.False(RecordText.Read<PublicSaveData>(store.Text("Public")).isViewIntro);
        Assert.StartsWith("{\n  \"gameVersion\": \"" + GameVersion.Text, store.Text("SettingData_").ReplaceLineEndings("\n"));
        Assert.Equal(1, store.Number("InitialLanguageHasBeenSet"));
        // Reaching the title writes settings but no slot. A slot record here would make an
        // untouched slot look as if it had been played.
        Assert.DoesNotContain(Enumerable.Range(0, 3), slot => store.Has($"Slot_{slot}"));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void WhatCannotBeReadIsKeptAsideAndNeverInTheWay()
    {
        using var folder = new StoreFolder();
        // Five records, each with its own state: settings cut short, a slot that is no JSON, a run
        // whose MaxHp is below zero, a slot that reads well though its version does not, and a run
        // that has gold but no HP.
        folder.Write(("SettingData_", "{"), ("Slot_1", "xx"), ("Progress_1", """{ "saveStats": { "CurrentHp": 5, "MaxHp": -1 } }"""), ("Slot_2", """{ "gameVersion": "abc", "speedIndex": 1 }"""), ("Progress_2", """{ "gold": 7 }"""));
        using var game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        Assert.Equal([2], GameDataManager.instance.Saves.Slots.Keys);
        Assert.Equal(1, GameDataManager.instance.Saves.Slots[2].speedIndex);
        Assert.Contains(game.Session.Log.Lines, line => line.Text.Contains("1.save: 5 records"));
        // The text is kept unchanged under the key with ".unreadable" added, so the plain key is
        // free for a new record and nothing is lost.
        Assert.Equal("xx", game.Session.Store.Text("Slot_1.unreadable"));
        Assert.True(game.Session.Store.Has("Progress_1.unreadable")); // nobody has a run without HP
        Assert.Equal("""{ "gold": 7 }""", game.Session.Store.Text("Progress_2.unreadable"));
        Assert.Empty(GameDataManager.instance.Saves.Runs);
        // Broken settings are replaced by new ones that carry the present version.
        Assert.Equal(GameVersion.Text, RecordText.Read<SettingData>(game.Session.Store.Text("SettingData_")).gameVersion);
    }

    /// <summary>A game that knows no wards would strike them from the satchel, and save that.</summary>
    [Theory]
    [InlineData("data/wards/basic.json", "[")]
    [InlineData("texts/en.json", "{")]
    [InlineData("data/stages", null)]
    public void WithDamagedContentTheGameSaysSoAndLeavesTheSavesAlone(string file, string? text)
    {
        using var folder = new StoreFolder();
        // The game is disposed within this statement, which frees the folder for the damaged start
        // below. Its run holds ten wards, the number that is counted at the end.
        using (new PlayedGame(new BattleSetup().Open, storeFolder: folder.Path)) GameDataManager.instance.Saves.WriteRun();
        using var content = new ContentFolderCopy();
        if (text is null) Directory.Delete(content.PathOf(file), recursive: true);
        else File.WriteAllText(content.PathOf(file), text);
        using (var damaged = new PlayedGame(storeFolder: folder.Path, contentFolder: content.Path))
        {
            // Only time passes here. ReachesTitle is not asked, since the message has to be found
            // in the scene instead.
            damaged.Run(3);
            Assert.Contains(damaged.Session.Scenes.FindAll<Label>(), label => label.Text.Contains("Please install the game again."));
            Assert.Contains(damaged.Session.Scenes.FindAll<Label>(), label => label.Text.Contains(file));
        }
        using var whole = new PlayedGame(storeFolder: folder.Path);
        Assert.True(whole.ReachesTitle());
        // Fewer than ten would mean that the damaged start had dropped wards it could not look up,
        // and had written the run back.
        Assert.Equal(10, GameDataManager.instance.Saves.Runs[0].playerDecks.Count);
    }

    [Fact]
    public void ADamagedLanguageIsReplacedByEnglish()
    {
        using var content = new ContentFolderCopy();
        File.WriteAllText(content.PathOf("texts/th.json"), "{ ");
        using var game = new PlayedGame(systemLanguage: "th", contentFolder: content.Path);
        Assert.True(game.ReachesTitle());
        Assert.Equal("Start", game.Session.Texts["Title/Menu_Start"]);
    }

    /// <summary>The title says so, and whoever comes back to it finds the run where it was.</summary>
    [Fact]
    public void WithoutAPlaceForSavesTheGameIsPlayedInMemory()
    {
        using var folder = new StoreFolder();
        // A file stands where the store expects its folder, so nothing can be created below that
        // path.
        var file = Directory.CreateDirectory(folder.Path).FullName + "/file";
        File.WriteAllText(file, "");
        using var game = new PlayedGame(storeFolder: file);
        Assert.True(game.ReachesTitle());
        Assert.True(game.Session.Scenes.Find("Not saved")!.Active);
        var manager = GameDataManager.instance;
        manager.Saves.Select(0);
        manager.Run.Begin(manager.Catalogue.Characters[0]);
        manager.Purse.Add(5);
        manager.Run.Save();
        // Reads the slots again from the store, so that Resume has to work with what was saved and
        // not with the run still at hand. The 105 below are the 100 coins of a new run and the 5
        // added.
        manager.Saves.LoadSlots();
        Assert.True(manager.Run.Resume());
        Assert.Equal(105, manager.Saves.Run.gold);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void ASecondCopyOfTheGameSaysSoAndCloses()
    {
        using var folder = new StoreFolder();
        // Holds the folder until the test ends, as a running game would.
        using var first = new KeyValueStore(folder.Path);
        using var second = new PlayedGame(storeFolder: folder.Path, systemLanguage: "de");
        Assert.True(second.RunUntil(() => second.Session.HasQuit, 10));
        Assert.Equal("Das Spiel läuft schon.", second.Session.Scenes.FindFirst<Label>()!.Text);
        Assert.Empty(second.Faults);
    }

    [Fact]
    public void AListenerThatFailsKeepsNobodyFromTheTitle()
    {
        using var game = new PlayedGame();
        var heard = false;
        // The failing listener is added first on purpose. A plain call of the event would end at
        // its exception and never come to the second one, so heard proves that the listeners are
        // called apart from each other.
        GameDataManager.OnCompletedInit += () => throw new InvalidOperationException("torn");
        GameDataManager.OnCompletedInit += () => heard = true;
        Assert.True(game.ReachesTitle());
        Assert.True(heard);
    }

    /// <summary>
    /// The number is the place in the language dropdown. Regions are matched to a language the game
    /// has, th-TH to th and zh-CN to zh-Hans, and pt-BR, which finds none, falls back to English.
    /// </summary>
    [Theory]
    [InlineData("th-TH", 6, "th")]
    [InlineData("zh-CN", 3, "zh-Hans")]
    [InlineData("pt-BR", 1, "en")]
    public void TheFirstStartSpeaksTheLanguageOfTheMachineIfItCanAndTheNextOnesKeepIt(string system, int index, string language)
    {
        using var folder = new StoreFolder();
        using (var first = new PlayedGame(storeFolder: folder.Path, systemLanguage: system))
        {
            Assert.True(first.ReachesTitle());
            Assert.Equal((index, language), (GameSettingManager.instance.SettingData.languageDropdownValue, first.Session.Texts.Language));
        }
        // German is a language the game speaks, so the first choice can only win here because it
        // was saved.
        using var second = new PlayedGame(storeFolder: folder.Path, systemLanguage: "de");
        Assert.Equal(language, second.Session.Texts.Language); // before anything is drawn
    }

    /// <summary>Applying it as it is chooses nothing: it fits the next screen too.</summary>
    [Theory]
    [InlineData(5120, 0)]
    [InlineData(1920, 2)]
    [InlineData(1366, 4)]
    [InlineData(1024, 4)]
    public void TheFirstStartFitsTheScreen(int width, int resolution)
    {
        using var folder = new StoreFolder();
        var window = new NoWindow { ScreenSize = new(width, 768) };
        // GameSettingManager takes no arguments and yet acts on this window, so the session has to
        // stand before it is made.
        using var session = new Session(new Platform { ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"), Store = new KeyValueStore(folder.Path), Window = window }, seed: 1);
        var settings = new GameSettingManager();
        Assert.Equal(resolution, settings.Resolution);
        settings.SetScreenSetting();
        Assert.Equal(new Vector2(width, 768), window.Size); // and not in the shape of the nearest resolution

        // Setting the index it already has is not a choice either. The screen then grows to 7680
        // by 4320, and the window has to follow it instead of staying at the listed resolution.
        settings.Resolution = resolution;
        window.ScreenSize = new(7680, 4320);
        settings.SetScreenSetting();
        Assert.Equal(window.ScreenSize, window.Size);
    }

    [Theory]
    [InlineData(eSelectInputType.Keyboard, false, eSelectInputType.Keyboard, eInputDevice.Keyboard)]
    [InlineData(eSelectInputType.Controller, true, eSelectInputType.Controller, eInputDevice.XboxController)]
    [InlineData(eSelectInputType.Controller, false, eSelectInputType.Auto, eInputDevice.Null)] // it is not connected this time
    public void AChosenControlSchemeComesBack(eSelectInputType chosen, bool isPadThere, eSelectInputType scheme, eInputDevice device)
    {
        using var folder = new StoreFolder();
        using (var first = new PlayedGame(storeFolder: folder.Path))
        {
            // The first game has a pad in every case, so only isPadThere decides how the second
            // one starts.
            first.Input.Controls.Pad = PadKind.Xbox;
            Assert.True(first.ReachesTitle());
            GameDataManager.instance.Controls.Choose(chosen);
        }
        using var second = new PlayedGame(storeFolder: folder.Path);
        second.Input.Controls.Pad = isPadThere ? PadKind.Xbox : PadKind.None;
        Assert.True(second.ReachesTitle());
        Assert.Equal((scheme, device), (GameDataManager.instance.Controls.InForce, GameDataManager.instance.Controls.Device));
        // The saved choice outlives a start without its pad. Only the scheme in force falls back
        // to Auto, and the controller returns once it is connected again.
        Assert.Equal((int)chosen, GameSettingManager.instance.SettingData.selectedInputDevice);
    }

    [Fact]
    public void AChosenPadThatIsLostLeavesKeyboardAndMouseAlive()
    {
        using var game = new PlayedGame();
        game.Input.Controls.Pad = PadKind.Xbox;
        Assert.True(game.ReachesTitle());
        var data = GameDataManager.instance;
        data.Controls.Choose(eSelectInputType.Controller);
        game.Input.Press(Key.Up);
        game.RunFrames(1);
        // While the pad is in force the pressed key is not heard and the pointer is locked.
        Assert.Equal((false, eInputDevice.XboxController, CursorMode.Locked), (data.KeyboardManager.OnClickUpArrow(), data.Controls.Device, game.Input.Cursor));
        game.Input.Release(Key.Up);

        // The pad goes without any new choice. One frame later the pointer is no longer locked,
        // and the same key counts again.
        game.Input.Controls.Pad = PadKind.None;
        game.RunFrames(1);
        Assert.Equal(CursorMode.Hidden, game.Input.Cursor);
        game.Input.Press(Key.Up);
        game.RunFrames(1);
        Assert.Equal((true, eInputDevice.Keyboard), (data.KeyboardManager.OnClickUpArrow(), data.Controls.Device));

        // A pad of another kind is enough to bring the chosen scheme back, and the device follows
        // the pad that is there now.
        game.Input.Controls.Pad = PadKind.PlayStation;
        game.RunFrames(1);
        Assert.Equal((eSelectInputType.Controller, eInputDevice.PlayStationController), (data.Controls.InForce, data.Controls.Device));
    }

    [Fact]
    public void WithoutAChosenSchemeTheDeviceInHandCounts()
    {
        using var game = new PlayedGame();
        Assert.True(game.ReachesTitle());
        // No scheme was chosen, so each input names the device: a key hides the pointer, and
        // moving the mouse shows it again within a frame.
        game.Tap(Key.Up);
        Assert.Equal((eInputDevice.Keyboard, CursorMode.Hidden), (GameDataManager.instance.Controls.Device, game.Input.Cursor));
        game.Input.MovePointer(new(100, 100));
        game.RunFrames(1);
        Assert.Equal((eInputDevice.Mouse, CursorMode.Visible), (GameDataManager.instance.Controls.Device, game.Input.Cursor));
    }
}
