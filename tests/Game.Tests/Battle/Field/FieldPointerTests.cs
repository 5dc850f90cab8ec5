namespace Game.Tests;

public class FieldPointerTests
{
    /// <summary>Wards answer to the pointer and cover much of the screen; they must not be in the way of an aim.</summary>
    [Fact]
    public void ADragThatBeginsOnAWardAims()
    {
        using var battle = new PlayedBattle(new BattleSetup()).AtAim();
        var ward = battle.Battle.ScrollSpawner.SpawnedList[0].CurrentItem!;
        battle.Game.Drag(ward.Object.Position, ward.Object.Position - new Vector2(1, 4));
        Assert.Equal(1, battle.Player.PlayerShotCount);
    }

    [Fact]
    public void TheSatchelShowsWhatWaits()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "InkDart*12" }).AtAim();
        Assert.Equal(8, battle.Battle.ScrollSpawner.SpawnedList.Count);
        var panel = battle.Battle.UiWaitingSpawnDeckManager!;
        Assert.Equal("4", panel.waitingSpawnDeckCount_Txt.Text);

        battle.Game.Click(panel.BSDPBtn.Object.Position);
        battle.Game.Run(0.3f);
        var wards = panel.list.Content.Object.GetAllInChildren<UIWaitingSpawnDeck>();
        Assert.Equal(4, wards.Count);
        battle.Game.Input.MovePointer(battle.Game.Session.Screen.ToPixels(wards[2].Object.Position));
        battle.Game.RunFrames(1);
        Assert.Equal("Ink Dart", panel.hoverNameText.Text);

        battle.Game.Click(new Vector2(5, 3));
        Assert.False(panel.deckPanel.Active);
        Assert.False(panel.hoverPanel.Active);
        Assert.False(battle.Player.IsAiming);
        Assert.Empty(battle.Faults);
    }
}
