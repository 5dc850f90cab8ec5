namespace Game.Tests;

public sealed class GuideTests
{
    /// <summary>Three pages, there and back, with whatever the player has in hand.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void PagesAreTurnedAndTheLastOneIsConfirmed(InputDevice device)
    {
        using var battle = new PlayedBattle(new());
        battle.UntilAim();
        var game = battle.Game;
        var guide = battle.Battle.tutorialGuidePanel!;
        var (ends, closed) = (0, false);
        guide.OnTutorialEnd = () => ends++;
        battle.Battle.Object.Add(new Reader(guide, () => closed = true));
        game.Run(0.5f);
        Press(guide.prevBtn, Key.A, PadButton.East); // there is nothing before the first page
        Assert.Equal("Tutorial/Phase_1_Player_0 >", Page());

        Onward();
        Assert.Equal("Tutorial/Phase_1_Player_1 <>", Page());
        Press(guide.prevBtn, Key.A, PadButton.East);
        Assert.Equal("Tutorial/Phase_1_Player_0 >", Page());
        Onward();
        Onward();
        Assert.Equal("Tutorial/Phase_1_Player_2 <OK", Page());

        Press(guide.confrimBtn, Key.Space, PadButton.South);
        Press(guide.confrimBtn, Key.Space, PadButton.South); // it is on its way out
        Assert.Equal((1, false), (ends, closed));
        game.Run(0.5f);
        Assert.Equal((2, true, false), (ends, closed, guide.Object.Active));
        Assert.Null(guide.OnTutorialEnd);
        Assert.True(UIFocusManager.IsHeard);
        Assert.True(battle.Player.CanAim); // no press has reached the stage
        Assert.Empty(battle.Faults);

        string Page() => $"{guide.messageTMP.Term} {Sign(guide.prevBtn, "<")}{Sign(guide.nextBtn, ">")}{Sign(guide.confrimBtn, "OK")}";
        static string Sign(Button button, string sign) => button.Object.ActiveInTree ? sign : "";
        void Onward() => Press(guide.nextBtn, Key.D, PadButton.South);

        void Press(Button button, Key key, PadButton padButton)
        {
            game.Tap(device, button.Object, key, padButton);
            game.RunFrames(2);
        }
    }

    /// <summary>A pupil's first battle in a slot begins with films of the weapon and of the chorus, and waits for the player. Whoever pulls as they show it is led on. The second one does not.</summary>
    [Theory]
    [InlineData("Wren")]
    [InlineData("Pebble")]
    public void AWeaponIsShownOnce(string pupil)
    {
        var setup = new BattleSetup { Pupil = pupil, HasGuide = true };
        using var battle = new PlayedBattle(setup);
        var guide = battle.Battle.tutorialGuidePanel!;
        Assert.True(battle.Game.RunUntil(() => guide.Object.Active, 3));
        battle.Game.Run(10);
        Assert.Equal((true, eTurnState.Start, $"Tutorial/Character_{pupil}_0"), (guide.Object.Active, battle.Battle.TurnState, guide.messageTMP.Term));
        Assert.Matches($"^guide-{pupil.ToLower()}/", guide.videoPlayer.image.Picture!.Name);
        Assert.False(battle.Battle.Player.CanAim);
        battle.Game.Drag(new(0, -1), new(-4, -1));
        battle.Game.Run(0.5f);
        Assert.True(guide.Object.Active); // one pull, one page
        Assert.Matches($"^guide-{pupil.ToLower()}-chorus/", guide.videoPlayer.image.Picture!.Name);
        battle.Game.Drag(new(0, -1), new(-4, -1));
        Assert.True(battle.UntilAim(10));

        battle.LeaveFor(setup);
        Assert.True(battle.UntilAim(10));
        Assert.Empty(battle.Faults);
    }

    /// <summary>Whoever looks at lists or pauses meanwhile comes back to it, with the mouse and with keys.</summary>
    [Fact]
    public void AGuideKeepsItsKeys()
    {
        using var battle = new PlayedBattle(new BattleSetup { HasGuide = true });
        var (game, guide, settings) = (battle.Game, battle.Battle.tutorialGuidePanel!, GameSettingManager.instance.settingManager);
        Assert.True(game.RunUntil(() => guide.Object.Active, 3));
        game.Run(1);
        foreach (var button in Scenes.FindAll<Button>().Where(button => button.Object.ActiveInTree && !button.Object.IsWithin(guide.Object)).ToArray())
        {
            game.Click(button.Object.Position);
            game.Run(0.5f);
            game.Click(button.Object.Position);
            game.Run(0.5f);
        }
        game.Tap(Key.Escape);
        game.Run(0.5f);
        Assert.True(settings.IsOpen);
        game.Tap(Key.Escape);
        game.Run(1);
        Assert.Equal((false, true), (settings.IsOpen, guide.Object.Active));
        game.Tap(Key.Space);
        game.Run(0.5f);
        game.Tap(Key.Space);
        Assert.True(battle.UntilAim(10));
        Assert.Empty(battle.Faults);
    }

    /// <summary>It speaks of what the pupil does there. Only the tip of a blade may touch it.</summary>
    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1280, 800)]
    [InlineData(1024, 768)]
    [InlineData(2560, 1080)]
    public void AGuideCoversNoPupil(int width, int height)
    {
        foreach (var pupil in RandomBattle.Pupils)
        {
            using var battle = new PlayedBattle(new BattleSetup { Pupil = pupil, HasGuide = true });
            battle.Game.Session.Platform.Window.Apply(new(width, height), WindowMode.Windowed, verticalSync: true);
            Assert.True(battle.Game.RunUntil(() => battle.Battle.tutorialGuidePanel!.Object.Active, 3));
            battle.Game.Run(1);
            var covered = battle.Player.chracterRenderer!.Bounds.Max.Y - battle.Battle.tutorialGuidePanel!.sheet.Rect!.WorldBounds.Min.Y;
            Assert.True(covered < 0.12f, $"{pupil}: {covered}");
        }
    }

    /// <summary>A press that was meant for it then would have ended the turn.</summary>
    [Fact]
    public void AGuideClosesTheListThatWasOpen()
    {
        using var battle = new PlayedBattle(new BattleSetup { HasGuide = true });
        var (game, guide, list) = (battle.Game, battle.Battle.tutorialGuidePanel!, battle.Battle.UiWaitingSpawnDeckManager!.deckPanel);
        game.Run(0.5f);
        game.Tap(Key.Z);
        Assert.True(list.Active);
        Assert.True(game.RunUntil(() => guide.Object.Active, 3));
        game.Run(1);
        Assert.False(list.Active);

        game.Click(battle.Battle.UiWaitingSpawnDeckManager!.BSDPBtn.Object.Position); // whoever wants to see it all the same sees all of it
        game.Run(0.5f);
        Assert.Equal((true, true), (list.Active, list.IsInFrontOf(guide.Object)));
        game.Tap(Key.Escape);
        game.Run(0.5f);
        Assert.Equal((false, true), (list.Active, guide.Object.Active));
        game.Tap(Key.Space);
        game.Run(0.5f);
        game.Tap(Key.Space);
        Assert.True(battle.UntilAim(10));
    }

    private sealed class Reader(TutorialGuidePanel guide, Action closed) : Component
    {
        protected override void OnStart() => Start(Read());

        private Steps Read()
        {
            yield return Start(guide.StartGuide([null, null, null], "Tutorial/Phase_1_Player", applyInput: false));
            closed();
        }
    }
}
