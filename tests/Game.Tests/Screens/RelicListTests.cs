using Engine;
using Playtest;
using static Engine.Running;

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
        Press(Key.Q, PadButton.LeftShoulder, count.Object);
        for (var i = 0; i < 3 && device != InputDevice.Mouse; i++) Press(Key.Right, PadButton.Right);
        if (device != InputDevice.Mouse) Press(Key.Return, PadButton.South);
        game.Run(1);

        var list = Scenes.FindFirst<UIRelicListPanel>()!;
        Assert.True(list.IsOpen);
        Assert.Equal(["Second Bell", "Third Arm", "Honest Scale"], list.Object.GetAllInChildren<UIRelicItemSlot>().Select(card => card.nameText.Text));
        if (device != InputDevice.Mouse) Assert.NotNull(ListUIFocusManager.Instance!.CurrentFocus);
        Press(Key.Backspace, PadButton.East, list.cancelBtn.Object);
        Assert.Equal((false, true), (list.IsOpen, battle.Player.CanAim));

        void Press(Key key, PadButton button, SceneObject? place = null)
        {
            if (device == InputDevice.Keyboard) game.Tap(key);
            else if (device == InputDevice.Pad) game.Tap(button);
            else game.Click(place!.Position);
        }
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
        relics.relicBtn.Click();
        Assert.Equal("", Open());

        static string Open() => string.Join(' ', Scenes.FindAll<CardListPanel>().Where(list => list.IsOpen).Select(list => list.GetType().Name));
    }
}
