namespace Playtest;

/// <summary>
/// A battle that chance puts together and plays to its end, sometimes with others before it in the same session. In half of them somebody
/// falls at a moment that nobody expects. The same seed gives the same battle; the pupils take turns, and so do the speeds of the game.
/// </summary>
/// <param name="Seconds">The time on the game's clock when it was over.</param>
/// <param name="Faults">Everything that went wrong.</param>
public sealed record RandomBattle(eResultState Result, int Hp, float Seconds, List<string> Faults)
{
    /// <summary>Longer than any battle in which the player tries.</summary>
    private const float Limit = 3600;

    /// <summary>In the order of their turns.</summary>
    public static readonly string[] Pupils = ["Wren", "Flint", "Clover", "Pebble"];

    public static RandomBattle Play(int seed)
    {
        var chance = new Random(seed);
        var (pupil, speed) = (Pupils[seed % Pupils.Length], seed / Pupils.Length % 3);
        using var battle = new PlayedBattle(Draw(pupil, speed, chance), seed);
        List<string> broken = [];
        for (var before = chance.Next(4) == 0 ? chance.Next(1, 3) : 0; before > 0; before--)
        {
            PlayOn(battle, chance, broken);
            battle.LeaveFor(Draw(pupil, speed, chance));
        }
        PlayOn(battle, chance, broken);
        return new(battle.Battle.CurrentResultState, battle.Player.CurrentHp, battle.Game.Session.Time.Now, [.. battle.Faults, .. broken]);
    }

    /// <summary>Any wards and relics against any enemies that appear together in a run.</summary>
    internal static BattleSetup Draw(string pupil, int speed, Random chance) => new()
    {
        Pupil = pupil,
        Watch = chance.Next(21),
        Arrange = game =>
        {
            game.Saves.Slot.speedIndex = speed;
            foreach (var ward in chance.GetItems(game.Catalogue.LastingWards.ToArray(), chance.Next(20))) game.Satchel.Wards.AddDeck(ward, chance.Next(2));
            foreach (var relic in chance.GetItems(game.Catalogue.Relics.ToArray(), chance.Next(5))) game.Satchel.Add(relic);
            var stage = game.Run.Stage = chance.GetItems(game.Catalogue.Stages.ToArray(), 1)[0];
            var met = chance.GetItems(stage.Encounters.ToArray(), 1)[0];
            if (stage.BossEnemyDataList.Contains(met)) game.Run.Node = NodeType.Boss;
            BattleSetup.Meet(game, met.IsAttackLimit, met.EnemyList);
        },
    };

    private static void PlayOn(PlayedBattle battle, Random chance, List<string> broken)
    {
        var referee = battle.Battle.Object.Add(new Referee());
        if (chance.Next(2) == 0) battle.Battle.After(120 * chance.NextSingle(), () => Fell(battle.Battle, chance));
        var end = battle.Game.Session.Time.Now + Limit;
        while (battle.UntilAim() && battle.Game.Session.Time.Now < end)
        {
            battle.PlayAtRandom();
            battle.Game.RunFrames(1);
        }
        battle.UntilOver(30);
        broken.AddRange(referee.Faults);
    }

    /// <summary>The player, its enemies or one of them, whatever happens at the time.</summary>
    private static void Fell(BattleSystem battle, Random chance)
    {
        IEnumerable<Entity> fallen = chance.Next(4) switch
        {
            0 => [battle.Player],
            1 => [battle.Player, .. battle.AliveEnemies],
            2 => battle.AliveEnemies,
            _ => battle.AliveEnemies.Take(1),
        };
        foreach (var one in fallen) one.ConsumeHP(one.CurrentHp, attacker: null);
    }
}
