/*
 * Checks gradients by their values, and lines, trails and particles by the quads or bounds they
 * produce. The moving effects are driven by session updates, sixty to the second, so lifetimes
 * turn into counts of updates.
 */
namespace Engine.Tests;

/// <summary>Gradients, lines, trails and particles.</summary>
public sealed class EffectTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void GradientsBlendKeyByKey()
    {
        var warm = new Gradient([(Color.Black, 0), (new Color(1, 0, 0), 0.5f), (Color.White, 1)], [(1, 0), (0, 1)]);
        var cold = new Gradient([(new Color(0, 0, 1), 0.2f), (new Color(0, 0, 1), 1)], [(0, 0), (0, 1)]);
        // Halfway from black to red, with alpha a quarter of the way from 1 to 0. Beyond the last
        // key its value holds.
        Assert.Equal(new Color(0.5f, 0, 0, 0.75f), warm.At(0.25f));
        Assert.Equal(Color.White.WithAlpha(0), warm.At(2));

        var blend = Gradient.Between(warm, cold, 0.5f);
        // Keys are paired by index and keep the first gradient's times; its third colour has no
        // partner and is dropped.
        Assert.Equal([(new Color(0, 0, 0.5f), 0), (new Color(0.5f, 0, 0.5f), 0.5f)], blend.Colors);
        Assert.Equal([(0.5f, 0), (0f, 1)], blend.Alphas);
        Assert.Equal(cold.At(0.2f), Gradient.Between(warm, cold, 1.5f).At(0));
    }

    [Fact]
    public void APictureRepeatsAlongALineAsOftenAsItsWidthFits()
    {
        var line = new Line { Width = 0.5f, Picture = stage.Square };
        line.Points.AddRange([new(0, 0), new(2, 0), new(2, 0), new(2, 1.25f)]);
        stage.Add(new(1, 1), line);

        // The first stretch of 2 units takes four quads of 0.5. The doubled point adds none, and
        // the last 1.25 units take two whole quads and one of 0.25, whose middle is at 3 - 1 +
        // 0.125 = 2.125.
        Assert.Equal([(1.25, 1), (1.75, 1), (2.25, 1), (2.75, 1), (3, 1.25), (3, 1.75), (3, 2.125)],
            stage.Places().Select(p => (Math.Round(p.X, 3), Math.Round(p.Y, 3))));
        Assert.Equal(new Vector2(0.75f, 0.75f), line.Bounds.Min, DrawListTests.Near);
    }

    [Fact]
    public void ATrailFollowsAndFadesWhereItsObjectWas()
    {
        var trail = new Trail { Seconds = 0.5f };
        var thing = stage.Add(default, trail);
        for (var i = 1; i <= 60; i++)
        {
            thing.Position = new(i * 0.1f, 0);
            stage.Session.Run(1);
        }
        // Half a second is 30 updates of 0.1 units.
        Assert.Equal(3, trail.Bounds.Size.X, 0.15);

        stage.Session.Run(35);
        Assert.True(trail.Bounds.Size.X < 0.1f);
    }

    [Fact]
    public void ParticlesEndWithTheLastOneInTheAirAndStopTogetherWithThoseBelow()
    {
        var burst = new Particles { Pictures = [stage.Square], Burst = 5, Duration = 0.1f, Life = 1, Gradient = new(Color.White) };
        var stream = new Particles { Pictures = [stage.Square], Loops = true, Rate = 60, Life = 0.25f, Gradient = new(Color.White) };
        stage.Add(default, burst).Add(new SceneObject { Components = [stream] });
        stage.Session.Run(20);
        // The stream has 60 × 0.25 = 15 particles in the air.
        Assert.Equal(5 + 15, stage.Drawn().Length);

        burst.Stop();
        stage.Session.Run(16);
        // The stream's last particle lives 15 updates, those of the burst 60 from the start.
        Assert.Equal((true, false), (burst.IsPlaying, stream.IsPlaying));
        stage.Session.Run(30);
        Assert.False(burst.IsPlaying);

        burst.Restart();
        stage.Session.Run(1);
        // Restarting the burst restarts the stream below it: 5 + 1.
        Assert.Equal(6, stage.Drawn().Length);
    }
}
