namespace Playtest;

/// <summary>Measures how long the player watches between two aims.</summary>
public static class TurnTrial
{
    /// <summary>
    /// Shoots in random directions against two foes that cannot fall, and answers for some turns that used so many wards how long the player had to
    /// wait from the release to the next aim.
    /// </summary>
    /// <param name="speed">The place of the speed among those of the button, from 0.</param>
    public static List<float> Run(string pupil, int speed, int wards, int turns, int seed = 1)
    {
        var chance = new Random(seed);
        using var battle = new PlayedBattle(new BattleSetup { Pupil = pupil, Enemies = "BroomImp SandalImp", Arrange = game => game.Saves.Slot.speedIndex = speed }, seed);
        battle.UntilAim();
        foreach (var fighter in (Entity[])[battle.Player, .. battle.Enemies]) fighter.SetStat(new SaveStats(100_000, 100_000));

        List<float> seconds = [];
        while (seconds.Count < turns)
        {
            var (used, begin) = (0, battle.Game.Session.Time.RealNow);
            battle.Battle.OnDeckCollectEnd += Count;
            battle.Shoot(chance.Next(15, 165));
            if (!battle.UntilNext()) throw new InvalidOperationException("The player never aimed again.");
            battle.Battle.OnDeckCollectEnd -= Count;
            if (used == wards) seconds.Add(battle.Game.Session.Time.RealNow - begin);

            void Count() => used = battle.Player.ScrollCollector!.TotalCollectCount;
        }
        return seconds;
    }
}
