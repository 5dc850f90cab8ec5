/*
 * Plays a battle and checks the lists that open from its strip, by mouse, keyboard and pad. The
 * tests wait until the player can aim before they press anything, and then read the open panels
 * out of the scene.
 */
namespace Game.Tests;

public sealed class RelicListTests
{
    /// <summary>The number of the relics opens a list of them. It closes the way it came, and for any other screen of the strip.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void TheNumberExplainsEachRelic(InputDevice device)
    {
        using var battle = new PlayedBattle(new BattleSetup { Relics = "SecondBell ThirdArm HonestScale" }, seed: 3);
        battle.UntilAim();
        var (game, count) = (battle.Game, Scenes.FindFirst<RelicCount>()!);
        game.Run(1);
        Assert.Equal("3", count.relicCountTxt.Text);
        game.Tap(device, count.Object, Key.Q, PadButton.LeftShoulder);
        // A click opens the list at once, while keys and pad first enter the strip and need three
        // steps to the right and a confirmation.
        if (device != InputDevice.Mouse)
        {
            for (var i = 0; i < 3; i++) game.Tap(device, count.Object, Key.Right, PadButton.Right);
            game.Tap(device, count.Object, Key.Return, PadButton.South);
        }
        game.Run(1);

        var list = Scenes.FindFirst<UIRelicListPanel>()!;
        Assert.True(list.IsOpen);
        Assert.Equal(["Second Bell", "Third Arm", "Honest Scale"], list.Object.GetAllInChildren<UIRelicItemSlot>().Select(card => card.nameText.Text));
        if (device != InputDevice.Mouse) Assert.NotNull(ListUIFocusManager.Instance!.CurrentFocus);
        game.Tap(device, list.cancelBtn.Object, Key.Backspace, PadButton.East);
        // With the list closed the player must be able to aim again, so both are compared in one
        // pair.
        Assert.Equal((false, true), (list.IsOpen, battle.Player.CanAim));
    }

    [Fact]
    public void OneScreenAtATimeLiesOverTheBattle()
    {
        using var battle = new PlayedBattle(new BattleSetup());
        battle.UntilAim();
        battle.Game.Run(1);
        var (relics, satchel) = (Scenes.FindFirst<RelicCount>()!, Scenes.FindFirst<UIShowOnlyDeck>()!);
        relics.relicBtn.Click();
        satchel.deckBtn.Click();
        Assert.Equal("UIDeckListPanel", Open());
        relics.relicBtn.Click();
        Assert.Equal("UIRelicListPanel", Open());
        // The button of the list that is already open closes it.
        relics.relicBtn.Click();
        Assert.Equal("", Open());

        // Joins the names of all open lists, so two open at once give two names and fail the
        // comparison, and none gives an empty text.
        static string Open() => string.Join(' ', Scenes.FindAll<CardListPanel>().Where(list => list.IsOpen).Select(list => list.GetType().Name));
    }
}
