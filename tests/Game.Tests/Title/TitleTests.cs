/*
 * Leads the title through its pages, from the title itself over slots and pupils to the watches,
 * by mouse, keys and pad. A test opens it through OpenedTitle, whose setup decides the page, the
 * runs, the experience and the highest watch to begin with. It then presses something and compares
 * Title.Top, the page in front, or waits for the next scene. Pages need time to come in, so most
 * presses are followed by some running time; the tests about haste cut that time short on purpose.
 */
namespace Game.Tests;

public sealed class TitleTests
{
    /// <summary>
    /// Both are looked up below the page in front, so SetOut means the button of the pupils or that
    /// of the watches, depending on which of them is on top.
    /// </summary>
    private const string Start = "Title/Menu_Start", SetOut = "Title/Btn_SetOut";

    private static GameDataManager Manager => GameDataManager.instance;

    /// <summary>
    /// An empty slot asks for a pupil, then leads through the first lesson to the map, also when somebody has left the lesson before its end. A
    /// slot with a run leads back to it.
    /// </summary>
    [Fact]
    public void TheFirstRunBeginsAndGoesOn()
    {
        using var title = new OpenedTitle();
        title.Click(Start);
        title.Click("Slot 2");
        title.Click(SetOut);
        Assert.True(title.UntilScene(GameDataManager.TutorialScene));
        // Leaves the lesson halfway by loading the title directly, without any button of the game.
        // The test therefore calls for the fade itself and gives it time before it clicks again.
        Scenes.Load(GameDataManager.TitleScene);
        title.Game.Run(2);
        FadeSceneManager.Instance.FadeIn();
        title.Game.Run(2);
        title.Click(Start);
        title.Click("Slot 2");
        // No pupil is asked for this time: the slot already has its run, so the click on it is
        // enough.
        Assert.True(title.UntilScene(GameDataManager.TutorialScene));
        Scenes.FindFirst<TutorialManager>()!.Skip();
        Assert.True(title.UntilScene(GameDataManager.MapScene));
        var run = title.Saves.Run;
        // "Slot 2" is index 1. Nobody clicked a pupil or a watch, so both are 0, and a skipped
        // lesson counts as cleared.
        Assert.Equal((1, 0, 0, true), (title.Saves.Selected, run.selectCharacter, run.selectLevel, title.Saves.Slot.isClearTutorial));

        title.Game.Run(4);
        title.Game.Tap(Key.Backspace);
        Assert.True(title.UntilScene(GameDataManager.TitleScene));
        title.Game.Run(1.5f);
        Assert.Same(title.Title.slotPanelManager, title.Title.Top);
        // Kept to compare with the text after the way back: a run that goes on must find the same
        // map and not a newly drawn one.
        var map = title.Game.Session.Store.Text("Map_1");
        title.Click("Slot 2");
        Assert.True(title.UntilScene(GameDataManager.MapScene));
        Assert.Equal(map, title.Game.Session.Store.Text("Map_1"));
    }

    [Theory]
    [InlineData("Wren", "KnockingReed", "NotchedBracer")]
    [InlineData("Flint", "RaisedGuard", "BristlingSash")]
    [InlineData("Clover", "GreenVial", "ApprenticesTray")]
    [InlineData("Pebble", "DeepBreath", "PaperBulwark")]
    public void EveryPupilSetsOutWithItsOwnThings(string name, string ward, string relic)
    {
        // Some experience is needed here, because Flint is locked in a slot without any, as
        // NobodyIsPlayedTooEarly shows.
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character, Experience = 1 });
        title.Click(name);
        title.Click(SetOut);
        Assert.True(title.UntilScene(GameDataManager.TutorialScene));
        Assert.Equal(name, Manager.Run.Pupil!.CodeName);
        Assert.Equal(new() { ["InkDart"] = 5, ["PaperScreen"] = 4, [ward] = 1 }, Manager.Satchel.Wards.DeckList.CountBy(static card => card.SO.CodeName).ToDictionary());
        Assert.Equal([relic], Manager.Satchel.Relics.Select(static owned => owned.CodeName));
    }

    /// <summary>Whoever is still locked tells why, and nobody sets out with the one behind.</summary>
    [Fact]
    public void NobodyIsPlayedTooEarly()
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character });
        title.Click("Flint");
        Assert.True(Manager.DescManager.Object.Active);
        title.Click("EmptyDesk");
        title.Click(SetOut);
        // Flint would be stored as 1. The 0 shows that the click on him explained something but
        // chose nothing.
        Assert.Equal(0, title.Saves.Run.selectCharacter);
    }

    /// <summary>Who goes back from a pupil's story finds the pupils again, and not the story on top of them.</summary>
    [Fact]
    public void AStoryIsPutAwayOnTheWayBack()
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character });
        title.Click(title.Title.characterPanelManager.Sheet.characterInfoBtn.Object);
        Assert.True(title.Title.characterPanelManager.characterStoryPanel.Object.ActiveInTree);
        title.Click(title.Title.Back);
        title.Click("Slot 1");
        // This click reaches the button only if the story no longer lies above the pupils.
        title.Click(SetOut);
        Assert.True(title.UntilScene(GameDataManager.TutorialScene));
    }

    /// <summary>The keys leave a button, and the pointer lies on it.</summary>
    [Fact]
    public void WhatTheKeysHaveMarkedStaysLitUnderTheMouse()
    {
        using var title = new OpenedTitle();
        title.Game.Tap(Key.Down);
        // Kept as an object, because the focus it comes from is null as soon as the pointer moves.
        var button = UIFocusManager.Instance!.CurrentFocus!.GetRectTransform()!.Object;
        title.Game.Run(1);
        var marked = Look();
        title.Game.Input.MovePointer(button.Rect!.PixelBounds.Center);
        title.Game.Run(1);
        Assert.Null(UIFocusManager.Instance.CurrentFocus);
        Assert.Equal(marked, Look());
        title.Game.Input.MovePointer(new(5, 5));
        title.Game.Run(1);
        // With the pointer in the corner nothing marks the button any more. Without this check the
        // comparison above would also pass for a button that looks the same all the time.
        Assert.NotEqual(marked, Look());

        (string?, Vector2) Look() => (button.Get<Image>()?.Picture?.Name, button.LocalScale);
    }

    /// <summary>Who only looks at the watches begins anew with the choice of a pupil.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    public void TheWayBackFromTheWatchesLeadsToTheFirstPupil(InputDevice device)
    {
        // With a watch already reached, SetOut opens the watches instead of starting the run, so
        // there is a page to come back from.
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character, Watch = 6 });
        title.Click("Flint");
        title.Click(SetOut);
        title.Game.Tap(device, title.Title.Back, Key.Backspace, PadButton.East);
        title.Game.Run(1);
        // The first press leads from the pupils to the watches, the second one sets out.
        for (var press = 0; press < 2; press++)
        {
            // The button is looked up anew for each press, since the page in front has changed in
            // between. On the other branch the object plays no part, as a key is pressed there.
            if (device == InputDevice.Mouse) title.Click(SetOut);
            else title.Game.Tap(device, title.Title.Top.Object, Key.D, PadButton.West);
            title.Game.Run(1);
        }
        // Flint, who is 1, was chosen before the way back, so a 0 means that the choice has begun
        // anew.
        Assert.Equal(0, title.Saves.Run.selectCharacter);
    }

    [Fact]
    public void KeysGoOnFromThePupilThatTheMouseHasChosen()
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character, Watch = 6 });
        title.Click("Flint");
        title.Game.Tap(Key.Return);
        // Return finds no focus after the click and wakes one. It has to appear on Flint, index 1,
        // and not on the first pupil.
        Assert.Same(title.Title.characterPanelManager.characterSelectButtons[1], UIFocusManager.Instance!.CurrentFocus);
    }

    /// <summary>Levels with the part of the next one. What is reached tells what it gave.</summary>
    [Theory]
    [InlineData(0, 0, "0%")]
    [InlineData(0, 0.5f, "10%")]
    [InlineData(1, 0, "20%")]
    [InlineData(2, 0.5f, "50%")]
    [InlineData(5, 0, "100%")]
    public void ExperienceOpensRewards(int levels, float more, string shown)
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character });
        var experience = Manager.Catalogue.Experience;
        // Sums up the levels reached and adds a part of the next one. Five levels fill the bar, so
        // 2 levels and a half give 2.5 / 5 = 50%. Behind the last level ElementAtOrDefault gives 0
        // instead of throwing.
        title.Saves.Slot.characterExp[0] = experience.NeededFor(levels) + (int)(more * experience.LevelNeedExp.ElementAtOrDefault(levels));
        var pupils = title.Title.characterPanelManager;
        // The experience was written past the page, which shows it only after a refresh.
        pupils.RefreshFocus();
        Assert.Equal(shown, pupils.Sheet.characterRewardProgressTxt.Text);
        Assert.Equal(levels, pupils.Sheet.characterRewardItems.Count(static reward => reward._UnlockObj.Active));
    }

    /// <summary>Pupils who have come through a watch choose among it, the next one and all before; after the last comes the first.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(6, 7)]
    [InlineData(19, 20)]
    [InlineData(20, 20)]
    public void TheWatchesGoRound(int highest, int last)
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character, Watch = highest });
        title.Click(SetOut);
        var watches = title.Title.difficultyPanelManager;
        Assert.Same(watches, title.Title.Top);
        // The page begins at 0, so one step back has to land on the last watch and one step on
        // from there at 0 again.
        title.Click("Previous", wait: 0.2f);
        Assert.Equal(Texts.Format("CommonUI/Abyss_Level", last), watches.depthText.Text);
        title.Click("Next", wait: 0.2f);
        Assert.Equal(Texts.Format("CommonUI/Abyss_Level", 0), watches.depthText.Text);
    }

    /// <summary>One press leads to the watches, and only the next one sets out.</summary>
    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void KeysAndPadChooseAWatchToo(InputDevice device)
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character, Watch = 6 });
        title.Game.Tap(device, title.Title.Top.Object.FindChild(SetOut)!, Key.D, PadButton.West);
        title.Game.Run(1);
        // IsLeaving tells whether the same press has also acted on the page that has just come in.
        Assert.Equal((title.Title.difficultyPanelManager, false), (title.Title.Top, title.Title.IsLeaving));
    }

    /// <summary>What the watch costs is paid once, however often somebody presses.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void AHastyStartIsOneRun(InputDevice device)
    {
        // With 19 reached, one step back from 0 leads to watch 20, whose price is checked at the
        // end.
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character, Watch = 19 });
        title.Click(SetOut);
        title.Click("Previous");
        if (device == InputDevice.Keyboard) title.Game.Tap(Key.Up); // brings back the focus
        if (device == InputDevice.Pad) title.Game.Tap(PadButton.Up);
        // Fetched once before the haste begins, so that the later presses aim at the same two
        // objects whatever page is in front by then.
        var (start, back) = (title.Title.Top.Object.FindChild(SetOut)!, title.Title.Back);
        List<string> scenes = [];
        // Listens only from here on, so the loading of the title itself is not counted.
        Scenes.Loaded += scene => scenes.Add(scene.Name);
        // Six presses in quick turn, start and back. The first one must count, the backs must not
        // undo it, and the later starts must not begin a second run.
        for (var i = 0; i < 6; i++)
        {
            if (device == InputDevice.Mouse) title.Click(i % 2 == 0 ? start : back, wait: 0.05f);
            if (device == InputDevice.Keyboard) title.Game.Tap(i % 2 == 0 ? Key.D : Key.Backspace);
            if (device == InputDevice.Pad) title.Game.Tap(i % 2 == 0 ? PadButton.West : PadButton.East);
        }
        title.Game.Run(3);
        Assert.Equal([GameDataManager.MapScene], scenes);
        var (run, hp) = (title.Saves.Run, Manager.Catalogue.Characters[0].DefaultStats.MaxHp);
        // Paid once, the price leaves nine tenths of the health: 100 would become 90. Paid twice
        // it would leave 81, and a second curse would lie among the wards.
        Assert.Equal((20, Rounding.RoundEven(hp * 0.9f)), (run.selectLevel, run.saveStats!.MaxHp));
        Assert.Single(Manager.Satchel.Wards.DeckList, static card => card.SO.Rarity == eObjectRarity.Curses);
    }

    /// <summary>The second press of two falls on something that has only just come in.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    public void ADoublePressOnStartOpensNoSlot(InputDevice device)
    {
        using var title = new OpenedTitle();
        var start = title.Title.Top.Object.FindChild(Start)!;
        // The second press follows after a tenth of a second or at once, while the slots are still
        // coming in. It must not choose one of them.
        for (var i = 0; i < 2; i++)
        {
            if (device == InputDevice.Mouse) title.Click(start, wait: 0.1f);
            else title.Game.Tap(Key.Return);
        }
        title.Game.Run(1);
        Assert.Same(title.Title.slotPanelManager, title.Title.Top);
        // One press is enough to go back to the title. The two that follow find nothing further
        // back and have to leave the title as it is.
        for (var i = 0; i < 3; i++) title.Game.Tap(Key.Backspace);
        title.Game.Run(1);
        Assert.Same(title.Title.titlePanelManager, title.Title.Top);
        Assert.True(start.ActiveInTree);
        Assert.Equal("", title.Title.Picture.Landscape.State); // the moon is back
    }

    /// <summary>It is heard on every page, also when somebody goes back through them quickly.</summary>
    [Fact]
    public void TheSignOfTheWayBackDoesNotBlink()
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Character });
        title.Game.Tap(Key.Backspace);
        // Two frames and no more, because a longer wait would hide a sign that vanishes for a
        // moment while the pages change.
        title.Game.RunFrames(2);
        Assert.Same(title.Title.slotPanelManager, title.Title.Top);
        Assert.True(title.Title.Back.GetInChildren<ShortcutIcon>()!.iconImage.Object.ActiveInTree);
    }

    /// <summary>In letters of their own where there are some, as soon as the language changes.</summary>
    [Fact]
    public void TheNameIsWrittenInTheLanguageOfThePlayer()
    {
        using var title = new OpenedTitle();
        var lettering = title.Title.titlePanelManager.Lettering;
        // German has no lettering of its own here and gets the common drawing.
        foreach (var (language, drawing) in new[] { ("ko", "title-ko"), ("ja", "title-ja"), ("de", "title") })
        {
            Texts.Language = language;
            // No frame runs between the change and this check, so the lettering has to follow the
            // language at once.
            Assert.Equal(drawing, lettering.Drawing);
            Assert.True(lettering.HasClip("idle"));
        }
    }

    /// <summary>
    /// The depth counts the steps back to the title: none from the title, one from the slots, two
    /// from the pupils. A run in the first slot stops the pupils from opening, so the slots come
    /// instead; a run in the second slot does not.
    /// </summary>
    [Theory]
    [InlineData(eReturnTitleType.Title, "- - -", 0)]
    [InlineData(eReturnTitleType.Slot, "- - -", 1)]
    [InlineData(eReturnTitleType.Character, "- Wren -", 2)]
    [InlineData(eReturnTitleType.Character, "Wren - -", 1)] // the run of the slot is not over
    public void TheTitleOpensWhereItWasLeft(eReturnTitleType panel, string runs, int depth)
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = panel, Runs = runs });
        for (var i = 0; i < depth; i++)
        {
            // Asked before every step, so that the depth is exact and a title reached too early
            // fails.
            Assert.NotSame(title.Title.titlePanelManager, title.Title.Top);
            title.Click(title.Title.Back);
        }
        Assert.Same(title.Title.titlePanelManager, title.Title.Top);
    }
}
