/*
 * Plays the game through one input device, from the title to the map after a second won battle.
 * The test body waits on game state with RunUntil, then acts through Confirm, Press and Shoot,
 * which become key or pad input according to the theory's device. All steps share one PlayedGame
 * and depend on their order, as each waits for a scene or panel that an earlier one leads to. Only
 * the node types and the enemies' stats are set directly.
 */
namespace Game.Tests;

/// <summary>From the title over the map into two battles, without the mouse.</summary>
public sealed class WholeGameTests
{
    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void OneDeviceIsEnough(InputDevice device)
    {
        using var game = new PlayedGame();
        var hands = game.Input;
        var side = -1; // always the same way, a shot could miss the wards for ever
        Assert.True(game.ReachesTitle());
        game.Run(1);
        for (var press = 0; press < 4; press++) // start, the first slot, the first pupil, and off
        {
            Confirm();
            game.Run(1);
        }
        Assert.True(game.RunUntil(() => game.Session.Scenes.Active.Name == GameDataManager.TutorialScene));
        game.Run(2);
        Press(Key.Backspace, PadButton.North); // skips the lesson
        game.Run(0.5f);
        Press(Key.Left, PadButton.Left); // and is sure
        Confirm();

        for (var battle = 1; battle <= 2; battle++)
        {
            Assert.True(game.RunUntil(() => game.Session.Scenes.Active.Name == GameDataManager.MapScene));
            game.Run(4);
            // Whichever open node Confirm lands on has to lead into a battle, so all of them
            // become enemy nodes first.
            foreach (var place in GameDataManager.instance.publicMapView.View.OpenNodes) place.Node.nodeType = NodeType.Enemy;
            Confirm();
            // The wait for the guide panel belongs to the first battle only; in the second it
            // would run out and fail the test.
            if (battle == 1)
            {
                Assert.True(game.RunUntil(static () => BattleSystem.instance is { Exists: true, tutorialGuidePanel.Object.Active: true }));
                for (var page = 0; page < 2; page++)
                {
                    game.Run(1);
                    Confirm();
                }
            }
            Assert.True(game.RunUntil(() => BattleSystem.instance is { Exists: true, Player.CanAim: true }));
            var stage = BattleSystem.instance!;
            Assert.Equal((battle, "Wren"), (GameDataManager.instance.Saves.Run.currentNodeIndex, stage.Player.CharacterSO.CodeName));
            foreach (var enemy in stage.Enemies) enemy.SetStat(new SaveStats(10, 10)); // so that any shots will do
            while (!stage.IsDecided)
            {
                Shoot();
                // IsDecided is part of the wait because the winning shot ends the battle, and the
                // test must not depend on the player aiming again after that.
                Assert.True(game.RunUntil(() => stage.IsDecided || stage.Player.CanAim));
            }
            Assert.Equal(eTurnState.Won, stage.TurnState);

            var (rewards, satchel) = (stage.RewardUI!, GameDataManager.instance.Satchel.Wards.DeckList);
            Assert.True(game.RunUntil(() => rewards.Opening.Press.Button.Object.ActiveInTree));
            Confirm();
            // Confirm acts on what has the focus, so the toggle must hold it before the next
            // press.
            Assert.True(game.RunUntil(() => UIFocusManager.Instance!.CurrentFocus is FocusableToggle));
            Confirm();
            Press(Key.Down, PadButton.Down);
            Confirm();
            Assert.True(game.RunUntil(() => !stage.Exists));
            // One ward is gained per battle: 11 after the first, 12 after the second.
            Assert.Equal(10 + battle, satchel.Count);
        }
        Assert.True(game.RunUntil(() => game.Session.Scenes.Active.Name == GameDataManager.MapScene));
        Assert.Empty(game.Faults);

        void Confirm() => Press(Key.Return, PadButton.South);

        void Press(Key key, PadButton button)
        {
            if (device == InputDevice.Pad) game.Tap(button);
            else game.Tap(key);
        }

        void Shoot()
        {
            if (device == InputDevice.Pad)
            {
                // With side at -1 the stick leans to (-0.6, -0.7), on the next shot to (0.6,
                // -0.7). The button is tapped while the stick still leans; centring it comes last.
                hands.Lean(new(0.6f * side, -0.7f));
                side = -side;
                game.Run(0.5f);
                game.Tap(PadButton.South);
                hands.Lean(default);
            }
            else
            {
                hands.Press(Key.Up);
                game.Run(0.5f);
                hands.Release(Key.Up);
                game.Tap(Key.Space);
            }
        }
    }
}
