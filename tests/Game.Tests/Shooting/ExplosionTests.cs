/*
 * A flask is burst by hand at (0, 2.5) with a rotation of 30 degrees, and the callback collects
 * the shots that come out. Their directions are checked at once, their flight after a moment, and
 * the end of the shooting after two seconds more.
 */
using static Game.Tests.FogGarden;

namespace Game.Tests;

public sealed class ExplosionTests : IDisposable
{
    private readonly FogGarden garden = new(Ward("Dart"));

    public void Dispose() => garden.Dispose();

    [Theory]
    [InlineData(ePotionType.Cross, 30, 120, 210, 300)]
    [InlineData(ePotionType.Spread, 15, 30, 45)]
    public void SmallShotsFlyOutOfABurst(ePotionType type, params int[] directions)
    {
        List<SceneObject> made = [];
        Flasks.Burst(type).Explode(garden.Shot, new(0, 2.5f), 30, made.Add);
        // Adding 360 before the remainder brings negative rotations into 0 to 359, so -60 reads as
        // 300.
        Assert.Equal(directions, made.Select(shot => (int)MathF.Round((shot.Rotation + 360) % 360)));

        garden.Run(0.1f);
        Assert.All(made, shot => Assert.Equal(0, Angle.Between(shot.Rotation, Angle.Of(shot.Position - new Vector2(0, 2.5f))), 0.1f));
        Assert.All(made, shot => Assert.Equal(1, shot.Get<ChildProjectile>()!.MaxCollisions));
        garden.Run(2);
        Assert.True(garden.Player.IsShootingActionFinished);
        Assert.Empty(garden.Faults);
    }
}
