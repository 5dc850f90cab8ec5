/*
 * Tests the overlays that can lie on a ward: whether shots pass, how long they last and how the
 * ward moves. The constructor deals one ward into a FogGarden and keeps it, and the test framework
 * makes a new instance for each case, so no overlay carries over. Arrows come from ShootThrough,
 * while turns pass only where a test calls UpdateDebuffTurn itself.
 */
using static Game.Tests.FogGarden;

namespace Game.Tests;

public sealed class OverlayTests : IDisposable
{
    private readonly FogGarden garden = new(Ward("Dart"));
    private readonly Scroll ward;

    public OverlayTests()
    {
        garden.BeginTurn(isFirst: true);
        // The ward gets half a second to settle before tests note its place or shoot at it.
        garden.Run(0.5f);
        ward = garden["Dart"];
    }

    public void Dispose() => garden.Dispose();

    [Theory]
    [InlineData(ScrollDebuff.Seal, false)]
    [InlineData(ScrollDebuff.FeatherSeal, false)]
    [InlineData(ScrollDebuff.Line, true)]
    [InlineData(ScrollDebuff.Question, true)]
    public void ASealLetsShotsPass(ScrollDebuff overlay, bool isTaken)
    {
        ward.SetDebuff(overlay, 1);
        garden.ShootThrough(ward);
        Assert.Equal(isTaken, ward.IsCollected);
        if (!isTaken)
        {
            // The same ward is taken by a second arrow once the seal is off, so it was the seal
            // that let the first one pass.
            ward.OffDebuff(overlay);
            garden.ShootThrough(ward);
        }
        Assert.True(ward.IsCollected);
        Assert.Empty(ward.debuffTurn);
        Assert.Empty(garden.Faults);
    }

    [Fact]
    public void ATiedWardStandsStillAndThrowsTheShotBackThatTakesIt()
    {
        ward.SetDebuff(ScrollDebuff.Line, 1);
        var place = ward.Object.Position;
        garden.Run(0.5f);
        Assert.Equal(place, ward.Object.Position);
        Assert.False(garden.ShootThrough(ward));
        Assert.True(ward.IsCollected);
    }

    /// <summary>The turn in which an overlay comes or is renewed does not count, and the longer time holds.</summary>
    [Theory]
    [InlineData(2, 0, 3)]
    [InlineData(2, 1, 4)]
    [InlineData(1, 3, 5)]
    [InlineData(0, 0, 99)]
    public void AnOverlayLastsItsTurns(int turns, int renewedWith, int expected)
    {
        ward.SetDebuff(ScrollDebuff.Seal, turns);
        var passed = 0;
        // The cap stands for no end: an overlay of 0 turns is never used up, so the count stops at
        // 99.
        while (ward.debuffTurn.Count > 0 && passed < 99)
        {
            ward.UpdateDebuffTurn();
            // With 2 turns, renewed with 1, the first update is free and leaves 2. The renewal
            // keeps the longer 2 and makes the next update free again, so two more follow and the
            // sum is 4. With 1 and 3 it is 1 + 1 + 3 = 5.
            if (++passed == 1 && renewedWith > 0) ward.SetDebuff(ScrollDebuff.Seal, renewedWith);
        }
        Assert.Equal(expected, passed);
    }

    /// <summary>Any other floats so little that a careful aim gets what it saw.</summary>
    [Fact]
    public void OnlyAWardThatWandersLeavesItsPlace()
    {
        var place = ward.Object.Position;
        for (var second = 0; second < 12; second++)
        {
            garden.Run(1);
            // Measured from the first place and not from the last second, so a slow drift would
            // show too.
            Assert.InRange(Vector2.Distance(place, ward.Object.Position), 0, 0.2f);
        }
        ward.SetDebuff(ScrollDebuff.ElderlyFoxTrick, 1);
        garden.Run(2);
        Assert.InRange(Vector2.Distance(place, ward.Object.Position), 1, 6);
    }

    /// <summary>Wherever the fox finds it, and however large it is.</summary>
    [Fact]
    public void AWardThatWandersStaysInTheFog()
    {
        using var garden = new FogGarden([.. Enumerable.Range(0, 9).Select(static _ => Ward("Dart", rarity: eObjectRarity.Rare))]);
        garden.BeginTurn(isFirst: true);
        garden.Run(0.5f);
        var (wards, fog) = (garden.OnField.ToArray(), new Bounds(new(-7, 0), new(7, 5)));
        for (var i = 0; i < wards.Length; i++)
        {
            // A grid of three by three, with x at -6.4, 0 and 6.4 and y at 0.59, 2.49 and 4.39,
            // which puts the outer wards close to the borders of the fog.
            wards[i].SetTransform(new(6.4f * (i % 3 - 1), 2.49f + 1.9f * (i / 3 - 1)), rotation: 0, scale: 1.1f);
            wards[i].SetDebuff(ScrollDebuff.ElderlyFoxTrick);
        }
        garden.Run(0.2f);
        for (var time = 0f; time < 15; time += 0.05f)
        {
            garden.Run(0.05f);
            foreach (var ward in wards)
            {
                var covered = Bounds.Around(Vector2.Zero, 1.1f * ward.Room).Through(ward.Object.World);
                Assert.True(covered.Within(fog) == covered, $"{covered}");
            }
        }
    }
}
