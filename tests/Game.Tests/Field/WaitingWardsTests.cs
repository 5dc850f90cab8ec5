/*
 * Plays a battle whose deck is larger than the field takes, and reads the panel of wards still
 * waiting: its count, its entries, the name under the pointer, and how a click beside it closes
 * it.
 */
using Playtest;

namespace Game.Tests;

public class WaitingWardsTests
{
    [Fact]
    public void TheSatchelShowsWhatWaits()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "InkDart*12" });
        Assert.True(battle.UntilAim());
        Assert.Equal(8, battle.Battle.ScrollSpawner.SpawnedList.Count);
        var panel = battle.Battle.UiWaitingSpawnDeckManager!;
        // Twelve in the deck less the eight on the field leaves four.
        Assert.Equal("4", panel.waitingSpawnDeckCount_Txt.Text);

        battle.Game.Click(panel.BSDPBtn.Object.Position);
        battle.Game.Run(0.3f);
        var wards = panel.list.Content.Object.GetAllInChildren<UIWaitingSpawnDeck>();
        Assert.Equal(4, wards.Count);
        battle.Game.Input.MovePointer(battle.Game.Session.Screen.ToPixels(wards[2].Object.Position));
        battle.Game.RunFrames(1);
        Assert.Equal("Ink Dart", panel.hoverNameText.Text);

        // The click that closes the panel must not begin a shot as well, hence the look at
        // IsAiming.
        battle.Game.Click(new Vector2(5, 3));
        Assert.False(panel.deckPanel.Active);
        Assert.False(panel.hoverPanel.Active);
        Assert.False(battle.Player.IsAiming);
        Assert.Empty(battle.Faults);
    }
}
