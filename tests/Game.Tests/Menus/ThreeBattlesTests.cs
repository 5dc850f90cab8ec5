/*
 * Plays a run through its scenes, from a click on the title over the battles back to the title,
 * once as a winner of three battles and once with a death in the first.
 */
using Engine;
using Playtest;

namespace Game.Tests;

public sealed class ThreeBattlesTests
{
    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 1)]
    public void AClickOnAPupilLeadsThroughThreeBattlesOrToDefeat(bool wins, int battles)
    {
        using var game = new PlayedGame();
        Assert.True(game.RunUntil(() => game.Session.Scenes.Active.Name == GameDataManager.TitleScene));
        game.Run(1);
        game.Click(game.Session.Scenes.Find("Title/Menu_Start")!.Position);
        game.Run(1);
        game.Click(game.Session.Scenes.Find("Flint")!.Position);
        var hp = 80;
        for (var battle = 1; battle <= battles; battle++)
        {
            // After a win the next battle is a new instance; the stage before it was already
            // awaited until it no longer existed.
            Assert.True(game.RunUntil(() => BattleSystem.instance is { Exists: true, Player.CanAim: true }));
            var (stage, run) = (BattleSystem.instance!, GameDataManager.instance.stageProgressData);
            Assert.Equal((battle, "Flint"), (run.currentNodeIndex, stage.Player.CharacterSO.CodeName));
            Assert.Equal(hp, stage.Player.CurrentHp);
            stage.Player.SelfConsumeHP(wins ? 5 : 999);
            // HP carry over, so the three battles begin with 80, 75 and 70. The loser pays 999 and
            // leaves the loop before this is read again.
            hp -= 5;
            foreach (var enemy in stage.AliveEnemies) enemy.TakeDamage(999, stage.Player);
            Assert.True(game.RunUntil(() => !stage.Exists));
        }
        Assert.True(game.RunUntil(() => game.Session.Scenes.Active.Name == GameDataManager.TitleScene));
        Assert.Empty(GameDataManager.instance.StageProgressDataList);
        Assert.Empty(game.Faults);
    }
}
