/*
 * Measures how many wards an arrow touches, over fifteen fields of eight and a fan of angles, and
 * holds the averages within narrow bands. Each ward gets a Touched component that reports into one
 * shared set, which is emptied before every shot.
 */
using Engine;
using static Game.Tests.FogGarden;

namespace Game.Tests;

/// <summary>How many wards a shot touches. Half a ward more or less changes a third of all runs.</summary>
public class WardsAShotTests
{
    [Fact]
    public void AnArrowTakesAsManyWardsAsTheGameIsMadeFor()
    {
        const int Fields = 15;
        using var garden = new FogGarden([.. Enumerable.Range(0, 8).Select(_ => Ward("Dart"))]);
        List<int> any = [], best = [];
        List<double> bestOfFour = [];
        for (var field = 0; field < Fields; field++)
        {
            garden.Spawner.RequestSpawn(8);
            garden.Run(0.5f);
            var touched = new HashSet<Scroll>();
            foreach (var ward in garden.OnField)
            {
                ward.Object.Tag = "";
                ward.Object.Add(new Touched(touched));
            }
            List<int> here = [];
            // From 20 to 160 by 4 makes 36 shots, and the grouping below relies on that number: i,
            // i + 9, i + 18 and i + 27 lie 36 degrees apart, for i = 0 the angles 20, 56, 92 and
            // 128.
            for (var angle = 20; angle <= 160; angle += 4)
            {
                touched.Clear();
                garden.Shoot(angle);
                here.Add(touched.Count);
            }
            any.AddRange(here);
            bestOfFour.Add(Enumerable.Range(0, 9).Average(i => new[] { here[i], here[i + 9], here[i + 18], here[i + 27] }.Max()));
            best.Add(here.Max());
            garden.Spawner.RemoveSpawnedObjects(-1);
            garden.Run(1);
        }
        Assert.InRange(any.Average(), 3.0, 3.8);
        Assert.InRange(bestOfFour.Average(), 4.6, 5.4);
        Assert.InRange(best.Average(), 6.2, 7.0);
    }

    private sealed class Touched(HashSet<Scroll> wards) : Component
    {
        protected override void OnTriggerEnter(Collider other)
        {
            // The target is a set, so a ward touched twice by one shot counts once.
            if (other.Object.Tag == Tags.CollectTrigger) wards.Add(Object.Get<Scroll>()!);
        }
    }
}
