namespace Playtest;

/// <summary>Compares what the line of an aim promises with the flight that follows, among ghosts and all that a foe leaves on the field.</summary>
public static class LineTrial
{
    /// <summary>
    /// Shoots once a turn in a random direction, and answers for each shot how far from the line it touched anything, at the worst of its contacts. Where
    /// lights or charmed wards pull at shots, and say so, no line can be right: these shots do not count.
    /// </summary>
    public static List<float> Run(string pupil, string foe, int turns, int seed)
    {
        var chance = new Random(seed);
        using var battle = new PlayedBattle(IntentTrial.Alone(foe, watch: 0) with { Pupil = pupil, Deck = "PaperScreen*8", Relics = "" }, seed);
        List<float> worst = [];
        for (var turn = 0; turn < turns && battle.UntilAim(); turn++)
        {
            foreach (var fighter in (Entity[])[battle.Player, .. battle.Battle.AliveEnemies]) fighter.SetStat(new SaveStats(100_000, 100_000));
            var field = battle.Battle.ScrollSpawner;
            field.SpawnRandomGhosts(turn % 3 * 2 - field.spawnedGhosts.Count);
            battle.Game.Run(0.5f);
            var isPulled = Scenes.FindAll<FoxFireObstruction>().Count > 0 || field.WardsOnField.Any(static ward => ward.debuffTurn.ContainsKey(ScrollDebuff.Seduction));
            var distance = Shoot(battle, chance.Next(100, 1700) / 10f, power: 0.5f + chance.NextSingle() / 2);
            if (!isPulled) worst.Add(distance);
        }
        return worst;
    }

    /// <summary>Shoots once, and answers how far from the line the shot touched anything, at the worst of its contacts.</summary>
    public static float Shoot(PlayedBattle battle, float angle, float power = 1)
    {
        var (player, aim) = (battle.Player, battle.Player.GlobalClickHandler!);
        aim.StartAiming();
        aim.AimingKeyBoard(angle + 180, power);
        var line = player.ExpectedPathLine!;
        var walls = line.IsTargetingEnemy ? line.Contacts - 1 : line.Contacts;
        Vector2[] promised = [.. line.Points.Skip(1).Take(walls)];
        aim.ReleaseAiming();
        var flown = player.WeaponBehavior!.AliveDragProjectiles[0].Object.Add(new FlightRecord());
        battle.Game.RunUntil(() => player.IsShootingActionFinished);
        var isLetGo = battle.Battle.ScrollSpawner.IsBare; // nothing was left to reach
        return flown.DistanceFrom(isLetGo ? promised.Take(flown.Contacts.Count) : promised);
    }
}
