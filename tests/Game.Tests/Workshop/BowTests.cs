/*
 * Shoots a bow in the "bow" test scene by dragging the pointer, then follows the arrow through the
 * running game. Open starts the scene and hands out its BowController, Shoot drags and returns the
 * arrow found afterwards, and the tests compare its path, its damage and its place once stuck.
 */
using System.Numerics;

namespace Game.Tests;

public class BowTests
{
    /// <summary>
    /// Shoot drags from press to press + fullPull, which is from (3, 2) to (5, -3).
    /// </summary>
    private static readonly Vector2 press = new(3, 2), fullPull = new(2, -5);

    [Fact]
    public void AnArrowFromAFullBowFliesAlongTheGuideLineToTheGround()
    {
        using var game = Open(out var bow);

        var arrow = Shoot(game);
        var (guide, flight) = (bow.guideLine.Points.ToArray(), new List<Vector2>());
        Assert.True(game.RunUntil(() =>
        {
            // The condition also records: each time RunUntil asks, one more position joins the
            // flight, up to the one where the arrow sticks.
            flight.Add(arrow.Object.Position);
            return arrow.IsStuck;
        }));

        Assert.InRange(arrow.Object.Get<Solid>()!.Place.Y, -0.3f, 0);
        // Each guide point needs some recorded position within 0.15 of it; the flight may have
        // others far from the line.
        Assert.All(guide, point => Assert.InRange(flight.Min(place => Vector2.Distance(place, point)), 0, 0.15f));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void AnArrowHurtsWhomItHitsAndGoesWithThem()
    {
        using var game = Open(out var bow);
        var arrow = Shoot(game);
        var place = arrow.Object.Get<Solid>()!;
        game.Run(0.5f);
        // The victim stands where the arrow would be 0.1 seconds later at its present velocity,
        // lowered by one unit, so the hit must come within the 0.3 seconds allowed below.
        var (victim, pain) = (new Solid { Place = place.Place + 0.1f * arrow.Velocity - Vector3.UnitY, Body = new(2) }, new Pain());
        game.Session.Scenes.Add(new("Victim") { Components = [victim, pain] });

        Assert.True(game.RunUntil(() => arrow.IsStuck, limit: 0.3f));
        Assert.Equal(arrow.damage, pain.Taken);
        game.RunFrames(1);
        var before = place.Place;
        victim.Place += Vector3.UnitX;
        game.Run(0.5f);

        Assert.InRange(Vector3.Distance(before + Vector3.UnitX, place.Place), 0, 0.001f);
        Assert.Equal(arrow.damage, pain.Taken);
    }

    [Fact]
    public void APressWithoutAPullShootsNothing()
    {
        using var game = Open(out _);

        game.Click(press);

        Assert.Null(game.Session.Scenes.FindFirst<Arrow>());
        Assert.Empty(game.Faults);
    }

    private static PlayedGame Open(out BowController bow)
    {
        var game = new PlayedGame(TestScene.All.Single(scene => scene.Name == "bow").Open);
        game.RunFrames(1);
        bow = game.Session.Scenes.FindFirst<BowController>()!;
        return game;
    }

    private static Arrow Shoot(PlayedGame game)
    {
        game.Drag(press, press + fullPull);
        return game.Session.Scenes.FindFirst<Arrow>()!;
    }

    private sealed class Pain : Component, IDamageable
    {
        public float Taken { get; private set; }

        /// <summary>
        /// Adding up makes a second hit by the same arrow show as twice its damage.
        /// </summary>
        public void TakeDamage(float damage) => Taken += damage;
    }
}
