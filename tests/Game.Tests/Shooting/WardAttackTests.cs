/*
 * Uses single ward effects on a shooting range and checks who is hit and that the use comes to its
 * end. A test places its enemies, then range.Use plays the effect and must return true. xUnit
 * makes a new range for each case, so no enemy is left over from another.
 */
namespace Game.Tests;

public sealed class WardAttackTests : IDisposable
{
    private readonly ShootingRange range = new(ShotTests.Bow());

    public void Dispose() => range.Dispose();

    [Fact]
    public void TheShotOfAWardFliesPastEveryoneToItsTarget()
    {
        var (near, far) = (range.PlaceEnemy(20), range.PlaceEnemy(20));
        Assert.True(range.Use(new AttackEffect { value = 6, hitCount = 2, targetSelectorType = AttackEffect.TargetSelectorType.LastAlive }));
        // Two hits of 6 take the far enemy from 20 to 8, while the near one, though passed on the
        // way, keeps all 20.
        Assert.Equal((20, 8), (near.CurrentHp, far.CurrentHp));
        Assert.Empty(range.Faults);
    }

    /// <summary>Whatever becomes of target and projectile, the next ward must have its turn.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnAttackEndsWhenItsTargetDiesDuringTheFlight(bool isSomebodyLeft)
    {
        if (isSomebodyLeft) range.PlaceEnemy(20);
        var target = range.PlaceEnemy(20);
        // Set before the use, so that the target leaves 0.4 seconds into it.
        range.Player.After(0.4f, target.Run);
        Assert.True(range.Use(new AttackEffect { value = 6, targetSelectorType = AttackEffect.TargetSelectorType.LastAlive }));
        Assert.Empty(range.Faults);
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(2, 5)]
    [InlineData(3, 1)]
    public void APiercingShotStrikesWhoeverStandsInItsWayAndThenEnds(int enemies, int passThrough)
    {
        var all = Enumerable.Range(0, enemies).Select(_ => range.PlaceEnemy(20)).ToArray();
        Assert.True(range.Use(new PiercingAttackEffect { value = 6, passThroughCount = passThrough }));
        // A shot strikes one enemy and as many more as it may pass through: with three enemies and
        // one pass, two. Exactly 14 also means that nobody is struck twice.
        Assert.Equal(Math.Min(enemies, passThrough + 1), all.Count(e => e.CurrentHp == 14));
        Assert.Empty(range.Faults);
    }

    [Fact]
    public void AWardWithoutAProjectileDoesNotHoldUpTheBattle()
    {
        range.PlaceEnemy(20);
        range.Player.WeaponBehavior!.WeaponData.defaultDeckEffectSet.GetEffectSet(0)!.phaseEffects.Clear();
        Assert.True(range.Use(new AttackEffect { value = 6 }));
    }
}
