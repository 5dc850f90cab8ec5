using Game;

namespace Playtest;

/// <summary>A battle that chance puts together and plays to its end. The same seed gives the same battle; the pupils take turns.</summary>
/// <param name="Seconds">The time on the game's clock when it was over.</param>
/// <param name="Faults">Everything that went wrong.</param>
public sealed record RandomBattle(eResultState Result, int Hp, float Seconds, List<string> Faults)
{
    /// <summary>Longer than any battle in which the player tries.</summary>
    private const float Limit = 3600;

    public static RandomBattle Play(int seed)
    {
        var chance = new Random(seed);
        using var battle = new PlayedBattle(new BattleSetup { Watch = chance.Next(21), Arrange = game => Arrange(game, seed, chance) }, seed);
        while (battle.UntilAim() && battle.Game.Session.Time.Now < Limit)
        {
            battle.PlayAtRandom();
            battle.Game.RunFrames(1);
        }
        battle.Game.RunUntil(() => battle.IsOver, 30);
        return new(battle.Battle.CurrentResultState, battle.Player.CurrentHp, battle.Game.Session.Time.Now, battle.Faults);
    }

    /// <summary>Any wards and relics against any enemies that appear together in a run.</summary>
    private static void Arrange(GameDataManager game, int seed, Random chance)
    {
        game.SetCharacter(seed % game.CharacterSOs.Count);
        foreach (var ward in chance.GetItems(game.ScrollSOAllList.ToArray(), chance.Next(20))) game.PlayerDeck.AddDeck(ward, chance.Next(2));
        foreach (var relic in chance.GetItems(game.RelicSOAllList.ToArray(), chance.Next(5))) game.AddRelic(relic);
        var stage = game.currentStageSO = chance.GetItems(game.Catalogue.Stages.ToArray(), 1)[0];
        StageEnemySO[] encounters = [.. stage.WeaklyEnemyDataList, .. stage.NormalEnemyDataList, .. stage.HardEnemyDataList, .. stage.EliteEnemyDataList, .. stage.BossEnemyDataList];
        var met = chance.GetItems(encounters, 1)[0];
        BattleSetup.Meet(game, met.IsAttackLimit, met.EnemyList);
    }
}
