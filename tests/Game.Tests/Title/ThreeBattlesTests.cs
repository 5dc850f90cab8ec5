/*
 * Plays from the title into battle with a fresh PlayedGame. SetOut clicks Start and then a pupil,
 * and hands the running game to the caller, who has to dispose it. The battle tests wait until the
 * player can aim before they look at pupil, health, satchel or relic. One test stays on the title
 * and clicks Start twice.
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
        using var game = SetOut("Flint");
        var hp = GameDataManager.instance.CharacterSOs.First(pupil => pupil.CodeName == "Flint").DefaultStats.MaxHp;
        for (var battle = 1; battle <= battles; battle++)
        {
            // Between battles the instance may be null or gone, so the pattern asks for Exists
            // before it looks at the player.
            Assert.True(game.RunUntil(() => BattleSystem.instance is { Exists: true, Player.CanAim: true }));
            var (stage, run) = (BattleSystem.instance!, GameDataManager.instance.stageProgressData);
            Assert.Equal((battle, "Flint"), (run.currentNodeIndex, stage.Player.CharacterSO.CodeName));
            Assert.Equal(hp, stage.Player.CurrentHp);
            // A winner loses 5 in each battle and carries the rest on: with 50 health the three
            // battles begin at 50, 45 and 40. The loser gives 999 in the first one.
            stage.Player.SelfConsumeHP(wins ? 5 : 999);
            hp -= 5;
            // Enemies are struck in both cases, so a fallen player has to count as defeat even
            // when no enemy is left.
            foreach (var enemy in stage.AliveEnemies) enemy.TakeDamage(999, stage.Player);
            // Without this wait the next round of the loop could find the battle that has just
            // been won.
            Assert.True(game.RunUntil(() => !stage.Exists));
        }
        Assert.True(game.RunUntil(() => game.Session.Scenes.Active.Name == GameDataManager.TitleScene));
        Assert.Empty(GameDataManager.instance.StageProgressDataList);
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
        Assert.True(game.RunUntil(() => BattleSystem.instance is { Exists: true, Player.CanAim: true }));
        Assert.IsType(weapon, BattleSystem.instance!.Player.WeaponBehavior);
        var satchel = GameDataManager.instance.PlayerDeck.DeckList.CountBy(card => card.SO.CodeName).ToDictionary();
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
        var start = game.Session.Scenes.Find("Title/Menu_Start")!.Position;
        game.Click(start);
        game.Run(0.1f);
        game.Click(start);
        game.Run(2);
        Assert.Equal(GameDataManager.TitleScene, game.Session.Scenes.Active.Name);
        // Pebble in view shows that the choice of pupils has opened, though nobody was chosen.
        Assert.True(game.Session.Scenes.Find("Pebble")!.ActiveInTree);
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
