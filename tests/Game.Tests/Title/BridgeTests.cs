/*
 * Plays from the title by clicks alone, over the choice of a pupil and the map into battles, and
 * checks where the game arrives and what the pupil brings along. SetOut makes the game and clicks
 * on the pupil without waiting for what follows. EnterBattle waits for the map itself, so it can
 * come after SetOut as well as after a won battle. The test that gets the game from SetOut also
 * has to dispose it.
 */
using Engine;
using Playtest;

namespace Game.Tests;

public sealed class BridgeTests
{
    /// <summary>A won battle leads back to the map, a lost one to the title.</summary>
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void AClickOnAPupilLeadsToTheMapAndThroughBattles(bool wins, int battles)
    {
        using var game = SetOut("Flint");
        var hp = GameDataManager.instance.CharacterSOs.First(pupil => pupil.CodeName == "Flint").DefaultStats.MaxHp;
        for (var battle = 1; battle <= battles; battle++)
        {
            EnterBattle(game);
            var (stage, run) = (BattleSystem.instance!, GameDataManager.instance.stageProgressData);
            // The index grows with each place entered: 1 in the first battle, 2 in the second.
            Assert.Equal((battle, "Flint"), (run.currentNodeIndex, stage.Player.CharacterSO.CodeName));
            Assert.Equal(hp, stage.Player.CurrentHp);
            // The loss of 5 must be carried over: the second battle has to begin with 5 less than
            // the first. With 999 the pupil falls before the enemies do, and the battle has to
            // count as lost although they fall right after.
            stage.Player.SelfConsumeHP(wins ? 5 : 999);
            hp -= 5;
            foreach (var enemy in stage.AliveEnemies) enemy.TakeDamage(999, stage.Player);
            // The old stage must be gone before the next round, which reads BattleSystem.instance
            // again.
            Assert.True(game.RunUntil(() => !stage.Exists));
        }
        Assert.True(game.RunUntil(() => game.Session.Scenes.Active.Name == (wins ? GameDataManager.MapScene : GameDataManager.TitleScene)));
        // The run in slot 0 outlasts a won battle and is removed after a lost one.
        Assert.Equal(wins, GameDataManager.instance.StageProgressDataList.ContainsKey(0));
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData("Wren", typeof(BowWeaponBehavior), "KnockingReed", "NotchedBracer")]
    [InlineData("Flint", typeof(SwordWeaponBehavior), "RaisedGuard", "BristlingSash")]
    [InlineData("Clover", typeof(PotionWeaponBehavior), "GreenVial", "ApprenticesTray")]
    [InlineData("Pebble", typeof(ShotputWeaponBehavior), "DeepBreath", "PaperBulwark")]
    public void EveryPupilSetsOutWithItsOwnThings(string name, Type weapon, string ward, string relic)
    {
        using var game = SetOut(name);
        EnterBattle(game);
        Assert.IsType(weapon, BattleSystem.instance!.Player.WeaponBehavior);
        var satchel = GameDataManager.instance.PlayerDeck.DeckList.CountBy(card => card.SO.CodeName).ToDictionary();
        // Ten cards in all, and one of them is the pupil's own.
        Assert.Equal(new() { ["InkDart"] = 5, ["PaperScreen"] = 4, [ward] = 1 }, satchel);
        Assert.Equal([relic], GameDataManager.instance.OwnedRelics.Select(owned => owned.CodeName));
        Assert.Empty(game.Faults);
    }

    /// <summary>The second click of two falls on a pupil who has just come in there.</summary>
    [Fact]
    public void ADoubleClickOnStartChoosesNobody()
    {
        using var game = new PlayedGame();
        Assert.True(game.ReachesTitle());
        game.Run(1);
        // Taken before the first click, so that the second falls on the same spot whatever stands
        // there by then.
        var start = game.Session.Scenes.Find("Title/Menu_Start")!.Position;
        game.Click(start);
        game.Run(0.1f);
        game.Click(start);
        game.Run(2);
        Assert.Equal(GameDataManager.TitleScene, game.Session.Scenes.Active.Name);
        // Pebble being there shows that the first click did its work; the title still being active
        // shows that the second chose nobody.
        Assert.True(game.Session.Scenes.Find("Pebble")!.ActiveInTree);
    }

    /// <summary>Enters the first place of the map that is open, as if it was a battle.</summary>
    private static void EnterBattle(PlayedGame game)
    {
        Assert.True(game.RunUntil(() => game.Session.Scenes.Active.Name == GameDataManager.MapScene));
        game.Run(5);
        var place = GameDataManager.instance.publicMapView.View.OpenNodes.First();
        // Changed before the click, so that the place opens a battle whatever the map had put
        // there.
        place.Node.nodeType = NodeType.Enemy;
        game.Click(place.Object.Position);
        // Waits until the player can aim, not just for the scene, as the tests use player and
        // enemies at once.
        Assert.True(game.RunUntil(() => BattleSystem.instance is { Exists: true, Player.CanAim: true }));
    }

    private static PlayedGame SetOut(string pupil)
    {
        var game = new PlayedGame();
        Assert.True(game.ReachesTitle());
        game.Run(1);
        game.Click(game.Session.Scenes.Find("Title/Menu_Start")!.Position);
        game.Run(1);
        game.Click(game.Session.Scenes.Find(pupil)!.Position);
        return game;
    }
}
