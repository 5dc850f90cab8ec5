namespace Playtest;

/// <summary>Compares what the line of an aim promises with the flight that follows, among obstacles in the fog.</summary>
public static class LineTrial
{
    private const int Contacts = 3;

    /// <summary>Shoots in random directions, and answers for each shot how far from the line it touched anything, at the worst of its first contacts.</summary>
    public static List<float> Run(string pupil, int obstacles, int shots, int seed)
    {
        var chance = new Random(seed);
        using var battle = new PlayedBattle(new BattleSetup { Pupil = pupil, Deck = "PaperScreen*8", Relics = "", Enemies = "JarImp" }, seed);
        battle.UntilAim();
        foreach (var fighter in (Entity[])[battle.Player, .. battle.Enemies]) fighter.SetStat(new SaveStats(100_000, 100_000));

        List<float> worst = [];
        while (worst.Count < shots && battle.UntilAim())
        {
            var field = ScrollSpawner.instance!;
            field.SpawnRandomGhosts(obstacles - field.spawnedGhosts.Count);
            battle.Game.Run(0.5f);
            worst.Add(Shoot(battle, chance.Next(100, 1700) / 10f));
        }
        return worst;
    }

    private static float Shoot(PlayedBattle battle, float angle)
    {
        var (player, aim) = (battle.Player, battle.Player.GlobalClickHandler!);
        aim.StartAiming();
        aim.AimingKeyBoard(angle + 180, 1);
        Vector2[] promised = [.. player.ExpectedPathLine!.Points.Skip(1).Take(Contacts)];
        aim.ReleaseAiming();
        var flown = player.WeaponBehavior!.AliveDragProjectiles[0].Object.Add(new FlightRecord());
        battle.Game.RunUntil(() => player.IsShootingActionFinished);
        return flown.DistanceFrom(promised);
    }
}
