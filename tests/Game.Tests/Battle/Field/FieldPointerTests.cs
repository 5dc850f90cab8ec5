/*
 * Tests what the pointer does over the field and which signs the field gives to the player's eye.
 * Two tests move or drag the pointer in a battle at the aim, one counts lights in a FogGarden
 * without turns or foes, and one opens the list of waiting wards. Places are given in world units
 * and go through the screen's ToPixels before they reach the pointer, and some frames must run
 * before the game answers.
 */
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

    /// <summary>And only that one, also for who has just used a key. It goes with the foe, and never comes in the midst of an aim.</summary>
    [Fact]
    public void ThePointerHasAnotherPictureOverFoes()
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "JarImp SandalImp" }).AtAim();
        var (hands, screen, foes) = (battle.Game.Input, battle.Game.Session.Screen, battle.Battle.Enemies);
        Assert.Equal(CursorMode.Hidden, Over(foes[0].Object.Position + Vector2.UnitY));
        // The system's cursor is hidden, so the game's own picture has to stand on the very pixel
        // of the pointer.
        Assert.Equal(screen.ToPixels(foes[0].Object.Position + Vector2.UnitY), Scenes.Find("Cursor")!.Children[0].Position);
        Assert.Equal(CursorMode.Visible, Over(new(0, 3)));
        hands.Press();
        // The button is held down here, and over a foe the usual cursor has to stay.
        Assert.Equal(CursorMode.Visible, Over(foes[1].Object.Position + Vector2.UnitY));
        Over(new(0, 3));
        battle.Game.Tap(Key.LeftControl);
        hands.Release();

        Assert.Equal(CursorMode.Hidden, Over(foes[1].Object.Position + Vector2.UnitY));
        battle.Game.Tap(Key.LeftControl);
        // Slightly lower than before, 0.9 instead of 1, because the same place would be no
        // movement after the key.
        Assert.Equal(CursorMode.Hidden, Over(foes[1].Object.Position + 0.9f * Vector2.UnitY));
        foes[1].Object.Destroy();
        battle.Game.RunFrames(2);
        // Read directly and not through Over, as the cursor must change although the pointer
        // rests.
        Assert.Equal(CursorMode.Visible, hands.Cursor);

        CursorMode Over(Vector2 place)
        {
            hands.MovePointer(screen.ToPixels(place));
            battle.Game.RunFrames(2);
            return hands.Cursor;
        }
    }

    /// <summary>Shadows announce the wards of a turn; whatever else comes has a light.</summary>
    [Fact]
    public void ALightShowsWhatNobodyExpects()
    {
        using var garden = new FogGarden([.. Enumerable.Range(0, 12).Select(static i => FogGarden.Ward($"Ward {i}"))]);
        garden.BeginTurn(isFirst: true);
        Assert.Equal(0, LightsAfter(static () => { }));
        Assert.Equal(2, LightsAfter(() => garden.Spawner.RequestSpawn(2)));
        Assert.Equal(1, LightsAfter(() => garden.Spawner.SpawnRandomGhosts(1)));

        int LightsAfter(Action act)
        {
            act();
            garden.Run(0.3f);
            var lights = Session.Current.Scenes.Active.Roots.ToArray().Count(static root => root.Name == "Arrival");
            // Lights are counted after 0.3 seconds, while they shine, and then get 2 seconds to go
            // out. Otherwise the two of one request would be counted again with the next one.
            garden.Run(2);
            return lights;
        }
    }

    [Fact]
    public void TheSatchelShowsWhatWaits()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "InkDart*13" }).AtAim();
        Assert.Equal(9, battle.Battle.ScrollSpawner.SpawnedList.Count);
        var panel = battle.Battle.UiWaitingSpawnDeckManager!;
        // Thirteen wards less the nine on the field leave four.
        Assert.Equal("4", panel.waitingSpawnDeckCount_Txt.Text);
        battle.Game.Input.MovePointer(battle.Game.Session.Screen.ToPixels(panel.BSDPBtn.Object.Position));
        battle.Game.Run(1);
        Assert.True(GameDataManager.instance.DescManager.Object.Active);

        battle.Game.Click(panel.BSDPBtn.Object.Position);
        battle.Game.Run(0.3f);
        var wards = panel.list.Content.Object.GetAllInChildren<UIWaitingSpawnDeck>();
        Assert.Equal(4, wards.Count);
        battle.Game.Input.MovePointer(battle.Game.Session.Screen.ToPixels(wards[2].Object.Position));
        battle.Game.RunFrames(1);
        Assert.Equal("Ink Dart", panel.hoverNameText.Text);

        // A click beside the panel closes it together with the name, and must not begin an aim as
        // well.
        battle.Game.Click(new Vector2(5, 3));
        Assert.False(panel.deckPanel.Active);
        Assert.False(panel.hoverPanel.Active);
        Assert.False(battle.Player.IsAiming);
        Assert.Empty(battle.Faults);
    }
}
