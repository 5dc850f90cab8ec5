/*
 * Measures how many wards a shot of each weapon touches, as a guard for the balance of the game.
 * Each of 15 random fields of eight wards is shot at from 36 angles, and a Touched component on
 * each ward notes the hits in a shared set. That set is emptied before each shot and read when the
 * shot is over.
 */
using static Game.Tests.FogGarden;

namespace Game.Tests;

/// <summary>How many wards a shot touches. Half a ward more or less changes a third of all runs.</summary>
public class WardsAShotTests
{
    /// <summary>On average of all directions, the best of four, and the best there is. Nobody holds the shot.</summary>
    [Theory]
    [InlineData("Bow", 0, 3.3, 5.0, 6.4)]
    [InlineData("Sword", 0, 3.6, 5.3, 6.8)]
    [InlineData("Potion", (int)ePotionType.Cross, 3.9, 5.5, 6.9)]
    [InlineData("Potion", (int)ePotionType.Spread, 3.2, 4.8, 6.4)]
    [InlineData("Potion", (int)ePotionType.Circle, 3.1, 4.7, 6.1)]
    [InlineData("Shotput", 0, 3.4, 5.1, 6.6)]
    public void AShotTakesAsManyWardsAsTheGameIsMadeFor(string weapon, int select, double any, double bestOfFour, double best)
    {
        const int Fields = 15;
        using var garden = new FogGarden([.. Enumerable.Range(0, 8).Select(_ => Ward("Dart"))]);
        garden.Player.SetWeapon(GameDataManager.instance.Catalogue.Weapons.Find(entry => entry.CodeName == weapon)!);
        garden.Player.WeaponBehavior!.SetDefaultEffectSet(select);
        List<int> all = [], most = [];
        List<double> mostOfFour = [];
        for (var field = 0; field < Fields; field++)
        {
            garden.Spawner.RequestSpawn(8);
            garden.Run(0.5f);
            var touched = new HashSet<Scroll>();
            foreach (var ward in garden.OnField)
            {
                // The wards give up their tag and only note the touch, so that all shots at a
                // field meet the same eight.
                ward.Object.Tag = "";
                ward.Object.Add(new Touched(touched));
            }
            List<int> here = [];
            for (var angle = 20; angle <= 160; angle += 4)
            {
                touched.Clear();
                garden.Shoot(angle);
                here.Add(touched.Count);
            }
            all.AddRange(here);
            // The 36 angles make nine groups of four that lie 36 degrees apart, the first being
            // 20, 56, 92 and 128. The best of each group counts.
            mostOfFour.Add(Enumerable.Range(0, 9).Average(i => new[] { here[i], here[i + 9], here[i + 18], here[i + 27] }.Max()));
            most.Add(here.Max());
            garden.Spawner.RemoveSpawnedObjects(-1);
            garden.Run(1);
        }
        Assert.Equal(any, all.Average(), 0.4);
        Assert.Equal(bestOfFour, mostOfFour.Average(), 0.4);
        Assert.Equal(best, most.Average(), 0.6);
    }

    private sealed class Touched(HashSet<Scroll> wards) : Component
    {
        protected override void OnTriggerEnter(Collider other)
        {
            // A set, so a ward that is touched again after a bounce still counts once.
            if (other.Object.Tag == Tags.CollectTrigger) wards.Add(Object.Get<Scroll>()!);
        }
    }
}
