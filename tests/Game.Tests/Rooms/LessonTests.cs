/*
 * Plays the lesson from outside, with clicks, pulls, keys and pad buttons, and checks what the
 * pupil says, when the player may aim and how the lesson ends. Each test opens its own
 * PlayedLesson, brings it to some moment with the Until methods, acts, and then looks at the
 * state. Waits return whether the moment came, so they are asserted: otherwise a test would go on
 * from the wrong place. Said is compared with the lines of the latest stretch, not of the whole
 * lesson. Maps counts how often the lesson led on to the map, which has to be once.
 */
namespace Game.Tests;

public sealed class LessonTests
{
    /// <summary>What a new player lives through. The run does not notice.</summary>
    [Fact]
    public void TheWholeLessonLeadsToTheMap()
    {
        using var lesson = new PlayedLesson();
        var (saves, aim) = (GameDataManager.instance.Saves, lesson.Player.GlobalClickHandler!.dragAnimationTimer!);
        // The run is kept as text, so that the comparison at the end is by content and would also
        // notice a change made within the same object.
        var run = RecordText.Write(saves.Run);
        Assert.True(GameDataManager.instance.DescManager.HideDesc); // a click on the sleeper explains nothing, however early
        Assert.True(lesson.UntilAim());
        Assert.Equal(["1_0", "1_1", "1_2", "1_3", "1_4", "1_5"], lesson.Said);
        Assert.Equal("ToEnemy", aim.TriggerName);
        // Two hits on the enemy lead to the wards: the hint then points to the deck instead of the
        // enemy.
        for (var turn = 0; turn < 2; turn++)
        {
            lesson.Shoot();
            Assert.True(lesson.UntilAim());
        }
        Assert.Equal(["3_0", "3_1", "3_2", "3_3"], lesson.Said);
        Assert.Equal("ToDeck", aim.TriggerName);

        // The number of shots is left open. A lesson that gets stuck does not loop forever,
        // because the wait inside then fails.
        while (!lesson.Lesson.IsDecided)
        {
            // The wards are put right above the player before each shot, so that the shot meets
            // them wherever they were lying. The shot itself is not meant for the broom, which
            // still has to fall in the end.
            foreach (var card in lesson.Lesson.ScrollSpawner.SpawnedList) card.CurrentItem!.SetTransform(new(lesson.Player.Object.Position.X, 2), 0, 1);
            lesson.Game.RunFrames(5);
            lesson.Shoot(hits: false);
            // The last shot brings no further aim, so the decision has to end the wait as well.
            Assert.True(lesson.Until(() => lesson.Player.CanAim || lesson.Lesson.IsDecided));
        }
        Assert.True(lesson.Broom.IsDead);
        Assert.True(lesson.Until(() => lesson.Maps > 0));
        Assert.Equal(["4_0", "4_1"], lesson.Said);
        Assert.Equal((run, true), (RecordText.Write(saves.Run), lesson.IsLessonSaved));
    }

    /// <summary>Nobody needs a second device, nor more than one way to aim and one button.</summary>
    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void OneDeviceLeadsThroughTheLesson(InputDevice device)
    {
        using var lesson = new PlayedLesson();
        var (game, isPad) = (lesson.Game, device == InputDevice.Pad);
        // Each round is one attempt to go on, whether the pupil is talking or the bow is ready.
        // The limit of 400 turns a lesson that cannot be finished with this device into a failure
        // below.
        for (var presses = 0; presses < 400 && lesson.Maps == 0; presses++)
        {
            // Without wards the shot goes level at the broom, with wards it goes upwards. The
            // stick leans the way a pull would go, so down and to the left shoots up and to the
            // right.
            var aimsAtWards = lesson.Lesson.ScrollSpawner.SpawnedList.Count > 0;
            if (lesson.Player.CanAim && isPad) game.Input.Lean(aimsAtWards ? new(-0.7f, -0.7f) : new(-1, 0));
            // With keys a shot takes two presses of Space: this one begins to aim, the one after
            // the half second lets go. Up is held in between to raise the aim. While the pupil
            // talks, only the later press happens, and it confirms her words.
            if (lesson.Player.CanAim && !isPad) game.Tap(Key.Space);
            if (lesson.Player.CanAim && !isPad && aimsAtWards) game.Input.Press(Key.Up);
            game.Run(0.5f);
            game.Input.Release(Key.Up);
            if (isPad) game.Tap(PadButton.South);
            else game.Tap(Key.Space);
            // The stick is let go only after the button, or the shot would have lost its
            // direction.
            game.Input.Lean(new(0, 0));
        }
        // The broom must be dead too, since a lesson that was skipped would also reach the map.
        Assert.Equal((1, true), (lesson.Maps, lesson.Broom.IsDead));
    }

    /// <summary>Who imitates the film at once need not press OK first: the pull closes the guide, and is the first shot. After one that was too short the hint says what to do.</summary>
    [Theory]
    [InlineData(2, 4, false, true)]
    [InlineData(2, 0.2f, false, true)]
    [InlineData(2, 0.2f, true, true)]
    [InlineData(2, 0.05f, false, false)]
    [InlineData(0.6f, 0.2f, false, false)]
    [InlineData(0.6f, 1, false, false)]
    public void APullIsTakenOverFromTheGuide(float way, float seconds, bool isAfterOk, bool isShot)
    {
        using var lesson = new PlayedLesson();
        var (game, guide, aim) = (lesson.Game, lesson.Lesson.guidePanel, lesson.Player.GlobalClickHandler!);
        // The condition does the work here: whenever it is asked, it clicks the words away if they
        // can be confirmed, until the guide is open.
        Assert.True(game.RunUntil(() =>
        {
            if (lesson.Lesson.msgConfirmBtn is { Object.ActiveInTree: true, CanInteract: true } next) next.Click();
            return guide.Object.Active;
        }));
        game.Run(1);
        game.Click(aim.shootTrs.Position); // no pull
        game.Run(1);
        Assert.True(guide.Object.Active);

        if (isAfterOk) game.Click(guide.confrimBtn.Object.Position);
        // Only OK confirms the guide. The click on the bow before has left it open and
        // unconfirmed.
        Assert.Equal(isAfterOk, guide.IsConfirmed);
        // After OK the pull starts where the button was, so it need not begin at the bow.
        var from = isAfterOk ? guide.confrimBtn.Object.Position : aim.shootTrs.Position;
        // Length and time both count. A way of 2 in 0.2 seconds is a shot, in 0.05 seconds it is
        // not, and a way of 0.6 is none even if it takes a whole second.
        game.Drag(from, from - new Vector2(way, 0), seconds);
        game.Run(0.1f);
        // Both values go together: after a shot the player can no longer aim and no hint is in
        // view, and without one she still can and a hint shows.
        Assert.Equal((!isShot, !isShot), (lesson.Player.CanAim, Scenes.FindAll<DragAnimation>().Any(static hint => hint.Object.ActiveInTree)));
        // Without a shot the wait has to run out, which proves that no arrow arrives late.
        Assert.Equal(isShot, game.RunUntil(() => lesson.Broom.CurrentHp < lesson.Broom.MaxHp, 3));
    }

    /// <summary>Who has read the words need not wait until they have gone.</summary>
    [Fact]
    public void APullMayFollowTheWordsAtOnce()
    {
        using var lesson = new PlayedLesson();
        Assert.True(lesson.UntilAim());
        // A miss makes the pupil speak again, which gives the words that the pull is to follow.
        lesson.Shoot(hits: false);
        var (game, next, from) = (lesson.Game, lesson.Lesson.msgConfirmBtn, lesson.Player.GlobalClickHandler!.shootTrs.Position);
        Assert.True(game.RunUntil(() => next is { Object.ActiveInTree: true, CanInteract: true }));
        game.Run(1);
        // The click dismisses the words, and the pull comes only two frames later, while they may
        // still be going. The button serves only to tell when they can be confirmed.
        game.Click(new(0, 3));
        game.RunFrames(2);
        game.Drag(from, from - new Vector2(2, 0), 0.3f);
        Assert.True(game.RunUntil(() => lesson.Broom.CurrentHp < lesson.Broom.MaxHp, 3));
    }

    /// <summary>Who misses tries again at once, as often as it takes.</summary>
    [Fact]
    public void AMissedShotCostsNothing()
    {
        using var lesson = new PlayedLesson();
        Assert.True(lesson.UntilAim());
        for (var miss = 0; miss < 2; miss++)
        {
            lesson.Shoot(hits: false);
            // The turn panel ends the wait too, so a miss that gave the turn away shows in the
            // next check at once.
            Assert.True(lesson.Until(() => lesson.Player.CanAim || lesson.Lesson.uiTurnPanel!.Object.Active));
            Assert.Equal((true, lesson.Player.MaxHp), (lesson.Player.CanAim, lesson.Player.CurrentHp));
            Assert.Equal(["2_0"], lesson.Said);
        }
        lesson.Shoot();
        Assert.True(lesson.UntilAim());
        // The hit is the counterpart: now the turn passes and the player is hurt, so the full
        // health after the misses was not due to a harmless enemy.
        Assert.True(lesson.Player.CurrentHp < lesson.Player.MaxHp);
        Assert.Empty(lesson.Said);
    }

    /// <summary>The bow alone is not enough where wards are the lesson. A field without any that attack is filled again.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void ATurnWithoutWardsIsRepeated(int more, bool isEnough)
    {
        using var lesson = new PlayedLesson();
        // Health of 70 brings the lines about the wards without the two hits that the full lesson
        // needs first.
        lesson.Player.Stats.SetCurrentHp(70);
        Assert.True(lesson.UntilSaid("3_3"));
        Assert.True(lesson.UntilAim());
        // The loop runs over a copy, because the cards leave the list while it runs.
        foreach (var card in lesson.Lesson.ScrollSpawner.SpawnedList.ToArray()) lesson.Lesson.ScrollSpawner.CompletedRemoveScroll(card);
        lesson.Shoot();
        // One point of damage beyond the bow's own is enough to make the turn count.
        if (more > 0) lesson.Broom.TakeDamage(more, lesson.Player);
        Assert.True(lesson.UntilAim());
        Assert.Equal(isEnough ? [] : ["3_4", "3_5"], lesson.Said);
        // Health below 70 means that the enemy had its turn. After a turn that is repeated it
        // stays at 70.
        Assert.Equal(isEnough, lesson.Player.CurrentHp < 70);
        Assert.NotEmpty(lesson.Lesson.ScrollSpawner.SpawnedList);
    }

    /// <summary>"Pick a ward to see what it does", says the guide, while the pupil shows how to aim. That closes nobody's tooltip.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void AWardExplainsItselfBesideTheGuide(InputDevice device)
    {
        using var lesson = new PlayedLesson();
        lesson.Player.Stats.SetCurrentHp(70);
        Assert.True(lesson.UntilSaid("3_3"));
        Assert.True(lesson.Until(() => lesson.Lesson.guidePanel.Object.Active));
        lesson.Game.Run(1);
        var ward = lesson.Lesson.ScrollSpawner.SpawnedList.Select(static card => card.CurrentItem!.DescHandler!.Object).MinBy(static ward => ward.Position.X)!;
        for (var press = 0; press < 2; press++) lesson.Game.Tap(device, ward, Key.Up, PadButton.Up); // the first one takes up the keys
        // The wait is meant to fail: the tooltip must still be open after 4 seconds of the hint
        // moving beside it.
        Assert.False(lesson.Game.RunUntil(() => !GameDataManager.instance.DescManager.Object.Active, limit: 4));
        lesson.Game.Tap(device, ward, Key.Backspace, PadButton.North); // from the ward, not from the lesson
        Assert.Equal((true, false), (lesson.Lesson.guidePanel.Object.Active, lesson.Lesson.Question.panel.Active));
    }

    /// <summary>The way back from a ward is not the way out of the lesson.</summary>
    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void AWardCanBeReadOnceThereAreWards(InputDevice device)
    {
        using var lesson = new PlayedLesson();
        Assert.True(lesson.UntilAim());
        Read();
        // There are no wards yet, so even two presses find nothing to focus.
        Assert.False(UIFocusManager.Instance!.CurrentFocus.Exists);

        lesson.Player.Stats.SetCurrentHp(70);
        lesson.Shoot();
        Assert.True(lesson.UntilSaid("3_3"));
        Assert.True(lesson.UntilAim());
        Read();
        Assert.True(UIFocusManager.Instance.CurrentFocus.Exists);
        // The way back gives up the focus and stops there. It must not go on to ask whether to
        // skip the lesson.
        lesson.Game.Tap(device, lesson.Player.Object, Key.Backspace, PadButton.East);
        Assert.Equal((false, false), (UIFocusManager.Instance.CurrentFocus.Exists, lesson.Lesson.Question.panel.Active));

        void Read()
        {
            lesson.Game.Run(0.4f); // the guide goes
            // The first press may only switch to the device, so a second is allowed. It stops as
            // soon as something has the focus, since a further press could change that.
            for (var press = 0; press < 2 && !UIFocusManager.Instance!.CurrentFocus.Exists; press++) lesson.Game.Tap(device, lesson.Player.Object, Key.Tab, PadButton.RightTrigger);
        }
    }

    /// <summary>The script has nothing more to say then.</summary>
    [Fact]
    public void ABroomThatFallsTooEarlyEndsTheLesson()
    {
        using var lesson = new PlayedLesson();
        Assert.True(lesson.UntilAim());
        // With 1 health left the first hit kills, long before the wards are explained, so the
        // closing lines must follow directly.
        lesson.Broom.Stats.SetCurrentHp(1);
        lesson.Shoot();
        Assert.True(lesson.Until(() => lesson.Maps > 0));
        Assert.Equal(["4_0", "4_1"], lesson.Said);
        // Five more seconds give a second way to the map the time to show itself.
        lesson.Game.Run(5);
        Assert.Equal(1, lesson.Maps);
    }

    /// <summary>Mouse, keys and pad each have a way of their own. Whoever reads about the enemy can see it.</summary>
    [Fact]
    public void TheGuideTellsHowToShootWithWhatIsInHand()
    {
        using var lesson = new PlayedLesson();
        var guide = lesson.Lesson.guidePanel;
        Assert.True(lesson.Until(() => guide.Object.Active));
        lesson.Game.Run(1);
        // The sheet is measured in pixels, so the broom's place in the world is converted before
        // the two are compared.
        Assert.False(guide.sheet.Rect!.PixelBounds.Contains(Screen.ToPixels(lesson.Broom.EffectTrs!.Position)));
        Assert.Equal("Tutorial/Phase_2_Guide_Drag", guide.messageTMP.Term);
        // Any button of a device is enough to change the guide's words. It gets two frames to
        // notice.
        lesson.Game.Input.Press(PadButton.West);
        lesson.Game.RunFrames(2);
        Assert.Equal("Tutorial/Phase_2_Guide_Press", guide.messageTMP.Term);
        lesson.Game.Input.Press(Key.Up);
        lesson.Game.RunFrames(2);
        Assert.Equal("Tutorial/Phase_2_Guide_Keys", guide.messageTMP.Term);
    }

    /// <summary>Also while the pupil talks. The lesson waits, and goes on where it was.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void TheLessonCanBeStopped(InputDevice device)
    {
        using var lesson = new PlayedLesson();
        Assert.True(lesson.UntilSaid("1_1"));
        var gear = Scenes.FindAll<Button>().Single(static button => button.Object.Name == "Settings").Object;
        // Each device has its own way in: a click on the gear, Escape or Start. The way out below
        // differs likewise, with Escape serving for both.
        lesson.Game.Tap(device, gear, Key.Escape, PadButton.Start);
        lesson.Game.Run(1);
        Assert.True(GameSettingManager.instance.settingManager.IsOpen);
        lesson.Game.Tap(device, GameSettingManager.instance.settingManager.settingMenu.continueBtn.Object, Key.Escape, PadButton.East);
        lesson.Game.Run(1);
        Assert.Equal((false, 0), (GameSettingManager.instance.settingManager.IsOpen, lesson.Maps));
        Assert.True(lesson.UntilAim());
    }

    /// <summary>The pupil aims as the hint beside her shows it, and the player still has to wait.</summary>
    [Fact]
    public void AHintIsNoShot()
    {
        using var lesson = new PlayedLesson();
        var (game, player, hint) = (lesson.Game, lesson.Player, lesson.Lesson.dragAnimation);
        game.Run(3);
        // The hint alone makes the player aim, without any input, and hiding it has to end that.
        // The pull afterwards is real, but comes too early to count as a shot.
        hint.SetTrigger("ToDeck");
        Assert.True(game.RunUntil(() => player.IsAiming, limit: 3));
        hint.Hide();
        game.RunFrames(2);
        Assert.False(player.IsAiming);
        game.Drag(new(-2, -1), new(-5, -3));
        Assert.Equal(0, player.PlayerShotCount);
    }

    /// <summary>
    /// The way out works at each of these moments, asks first, and leads to the map once. A moment
    /// with an underscore is a line to wait for, the others are named states.
    /// </summary>
    [Theory]
    [InlineData("", InputDevice.Mouse)]
    [InlineData("", InputDevice.Keyboard)]
    [InlineData("1_1", InputDevice.Keyboard)]
    [InlineData("1_3", InputDevice.Pad)]
    [InlineData("guide", InputDevice.Mouse)]
    [InlineData("guide", InputDevice.Keyboard)]
    [InlineData("aim", InputDevice.Keyboard)]
    [InlineData("aim", InputDevice.Pad)]
    [InlineData("3_0", InputDevice.Mouse)]
    [InlineData("4_0", InputDevice.Mouse)]
    public void WhoeverSkipsLeavesOnce(string moment, InputDevice device)
    {
        using var lesson = new PlayedLesson();
        var game = lesson.Game;
        game.Run(3);
        if (moment == "aim") Assert.True(lesson.UntilAim());
        if (moment == "guide") Assert.True(lesson.Until(() => lesson.Lesson.guidePanel.Object.Active));
        if (moment == "3_0") lesson.Player.Stats.SetCurrentHp(70);
        if (moment == "4_0") lesson.Broom.Stats.SetCurrentHp(0);
        // Setting the health does not end the lesson by itself here; the check makes it notice
        // that the broom has fallen.
        if (moment == "4_0") lesson.Lesson.CheckEntityStatus();
        if (moment.Contains('_')) Assert.True(lesson.UntilSaid(moment));
        game.Run(1);

        var (skip, question) = (lesson.Lesson.skipBtn.Object, lesson.Lesson.Question);
        // The question is opened and declined first. Backspace does both, so it must neither skip
        // the lesson nor leave the question open.
        game.Tap(device, skip, Key.Backspace, PadButton.North); // a slip
        game.Run(0.5f);
        game.Tap(device, question.cancelBtn.Object, Key.Backspace, PadButton.East);
        game.Run(0.5f);
        Assert.Equal((0, false), (lesson.Maps, question.panel.Active));

        game.Tap(device, skip, Key.Backspace, PadButton.North);
        game.Run(0.5f);
        // Keys and pad have to step left to the confirming button before they press it. The mouse
        // points at it directly.
        if (device != InputDevice.Mouse) game.Tap(device, skip, Key.Left, PadButton.Left);
        // The second press is one too many on purpose: the map must still open only once, and six
        // seconds give a second one time to appear.
        for (var press = 0; press < 2; press++) game.Tap(device, question.confirmBtn.Object, Key.Return, PadButton.South);
        game.Run(6);
        Assert.Equal((1, true), (lesson.Maps, lesson.IsLessonSaved));
    }

    /// <summary>Nothing is left to skip then, and a question that nobody has answered stays behind.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALessonThatIsOverLeadsOnByItself(bool asksBefore)
    {
        using var lesson = new PlayedLesson();
        var (game, over) = (lesson.Game, lesson.Lesson.guidePanel.tutorialClearPanel);
        game.Run(3);
        // This time the lesson ends with the player's defeat instead of the broom's.
        lesson.Player.Stats.SetCurrentHp(0);
        lesson.Lesson.CheckEntityStatus();
        if (asksBefore) game.Tap(Key.Backspace);
        Assert.True(lesson.Until(() => over.Active));
        game.RunFrames(2);
        Assert.True(lesson.IsLessonSaved); // also for who closes the game now
        if (!asksBefore) game.Tap(Key.Backspace);
        // A question asked before the end is still open, and one asked after it never appears. The
        // map has to come in both cases, without an answer.
        Assert.Equal(asksBefore, lesson.Lesson.Question.panel.Active);
        Assert.True(lesson.Until(() => lesson.Maps > 0, limit: 5));
        game.Run(1);
        foreach (var key in new[] { Key.Backspace, Key.Left, Key.Return }) game.Tap(key); // the map hears them, and no fault comes of it
    }

    /// <summary>One press, one step back.</summary>
    [Fact]
    public void WhoComesBackFromTheSettingsSkipsNothing()
    {
        using var lesson = new PlayedLesson();
        var (game, settings) = (lesson.Game, GameSettingManager.instance.settingManager);
        Assert.True(lesson.UntilSaid("1_1"));
        game.Tap(Key.Escape);
        game.Run(0.5f);
        // This goes one level deeper, from the menu into the settings, so that there is a step
        // back to take.
        settings.OpenSettingPanel();
        game.Run(0.5f);
        // The same key asks to skip the lesson elsewhere. Here it may only lead back to the menu.
        game.Tap(Key.Backspace);
        game.Run(0.5f);
        Assert.Equal((true, false), (settings.settingMenu.Object.ActiveInTree, lesson.Lesson.Question.panel.Active));
    }

    /// <summary>Arrows pressed too early lead nowhere, so that the next press does not skip the lesson.</summary>
    [Fact]
    public void WhoWantsToAimWhileThePupilTalksStays()
    {
        using var lesson = new PlayedLesson();
        Assert.True(lesson.UntilSaid("1_1"));
        lesson.Game.Run(1);
        // If the arrows could reach the skip button, Return would press it. As it is, Return at
        // most takes the talk on to the next line.
        foreach (var key in new[] { Key.Right, Key.Up, Key.Return }) lesson.Game.Tap(key);
        Assert.True(lesson.UntilSaid("1_2"));
        Assert.Equal(0, lesson.Maps);
    }
}
