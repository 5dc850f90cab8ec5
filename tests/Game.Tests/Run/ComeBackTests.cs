/*
 * Opens a map after a number of steps, enters a battle, kills the game there and resumes the run
 * through the slot panel of the title. Fight returns the code names of the foes, which must be
 * equal before and after the kill. The battle is then won, its rewards are left, and a second kill
 * and resume show where the run stands.
 */
namespace Game.Tests;

/// <summary>The game is killed in the midst of a run, and opened again by its title.</summary>
public sealed class ComeBackTests
{
    private static GameDataManager Manager => GameDataManager.instance;

    [Theory]
    [InlineData(0)]
    [InlineData(15)]
    public void TheSameFoesWaitAndBehindALordTheNextAct(int steps)
    {
        using var folder = new StoreFolder();
        string foes;
        using (var map = new OpenedMap(new MapSetup { Steps = steps }, folder.Path))
        {
            map.Game.Run(4);
            foes = Fight(map.Game);
            // This loss happens within the battle and must not be saved: the resumed run has full
            // HP again.
            BattleSystem.instance!.Player.SelfConsumeHP(20);
            map.Game.Run(1);
            map.Game.Kill();
        }
        using (var game = Resume(folder.Path))
        {
            Assert.Equal(Manager.Run.Pupil!.DefaultStats.MaxHp, Manager.Saves.Run.saveStats!.CurrentHp);
            Assert.Single(Manager.publicMapView.View.OpenNodes);
            Assert.Equal(foes, Fight(game));
            while (!BattleSystem.instance!.IsDecided)
            {
                foreach (var enemy in BattleSystem.instance.AliveEnemies) enemy.TakeDamage(999, BattleSystem.instance.Player);
                game.Run(0.5f);
            }
            Assert.True(game.LeaveRewards(0));
            game.Kill();
        }
        using var after = Resume(folder.Path);
        var (run, stage) = (Manager.Saves.Run, Manager.Run.Stage!);
        // From the start, one won node leaves a path of one in act 0. After 15 steps the foe was
        // the lord, so the run stands in act 1 with an empty path and the foe counts of the new
        // stage.
        Assert.Equal(steps == 0 ? (0, 1) : (1, 0), (run.currentFloor, Manager.Saves.Map!.path.Count));
        if (steps > 0) Assert.Equal((stage.WeaklyCount, stage.NormalCount), (run.weaklyEnemyCount, run.normalEnemyCount));
        Assert.Empty(after.Faults);
    }

    private static string Fight(PlayedGame game)
    {
        game.Click(Manager.publicMapView.View.OpenNodes.First().Object.Position);
        Assert.True(game.RunUntil(() => BattleSystem.instance is { Exists: true, Player.CanAim: true }));
        return string.Join(' ', BattleSystem.instance!.Enemies.Select(static enemy => enemy.EnemySO.CodeName));
    }

    private static PlayedGame Resume(string folder)
    {
        var game = new PlayedGame(seed: 7, storeFolder: folder);
        Assert.True(game.ReachesTitle());
        game.Run(1);
        var title = Scenes.FindFirst<TitleManager>()!;
        title.OpenPanel(title.slotPanelManager);
        game.Run(1);
        game.Click(Scenes.Find("Slot 1")!.Rect!.WorldBounds.Center);
        Assert.True(game.RunUntil(() => Scenes.Active.Name == GameDataManager.MapScene, 8));
        game.Run(5);
        return game;
    }
}
