/*
 * Checks that PlayedBattle does what its setup and its calls say, since other tests build on it.
 * Angles, misspelt names and the watch each have a test that compares the request with the state
 * of the battle.
 */
namespace Game.Tests;

/// <summary>A battle that is played by a script is the battle that the script has asked for.</summary>
public sealed class PlayedBattleTests
{
    [Fact]
    public void EveryShotLeavesAtTheAngleThatWasAskedFor()
    {
        using var battle = new PlayedBattle(new BattleSetup());
        List<float> flown = [];
        foreach (var angle in new[] { 20f, 150, 75 })
        {
            Assert.True(battle.UntilNext());
            battle.Shoot(angle);
            // Read before another frame runs, so no bounce can have turned the shot yet.
            flown.Add(MathF.Round(battle.Player.WeaponBehavior!.AliveDragProjectiles[0].Object.Rotation));
        }
        Assert.Equal([20, 150, 75], flown);
    }

    [Fact]
    public void WhoErrsIsToldTheRightNames()
    {
        var fault = Assert.Throws<UnknownNameException>(static () => new PlayedBattle(new BattleSetup { Statuses = "Pierc*5" }));
        Assert.Contains(nameof(eDebuffType.Poison), fault.Message);
        Assert.Contains("InkDart", Assert.Throws<UnknownNameException>(static () => new PlayedBattle(new BattleSetup { Deck = "InkDrat" })).Message);
    }

    [Fact]
    public void AWatchComesWithItsCurseAndItsHp()
    {
        using var battle = new PlayedBattle(new BattleSetup { Watch = 16 });
        var game = GameDataManager.instance;
        Assert.Equal(game.Run.Watch.PlayerHp(battle.Player.CharacterSO.DefaultStats.MaxHp), battle.Player.MaxHp);
        // If the watch left the HP alone, the line above would hold without proving anything.
        Assert.NotEqual(battle.Player.CharacterSO.DefaultStats.MaxHp, battle.Player.MaxHp);
        Assert.Single(game.Satchel.Wards.DeckList, card => card.SO.Rarity == eObjectRarity.Curses);
    }
}
