/*
 * Asks a physics field for ray hits, overlaps and nearest points and compares the answers with
 * distances worked out by hand. Each test builds its own Field, places colliders by name, position
 * and size, and queries it without running a frame in between. Rays and overlaps write into the
 * two lists below, which the tests reuse from query to query.
 */
namespace Engine.Tests;

/// <summary>What lies where: rays, overlaps, nearest points.</summary>
public class QuestionTests
{
    /// <summary>
    /// A query replaces what the list held, so a result has to be checked before the next query.
    /// </summary>
    private readonly List<RayHit> hits = [];
    private readonly List<Collider> found = [];

    [Fact]
    public void ARayMeetsEverythingOnItsLayersNearestFirst()
    {
        using var field = new Field();
        field.Wall("far", new(6, 0), new(1, 1), 45);
        field.Trigger("near", new(2, 0), 0.5f);
        field.Solid("around the start", new(0, 0), 1);
        field.Solid("behind", new(-4, 0), 1);
        field.Solid("other layer", new(4, 0), 0.5f).Object.Layer = 3;
        field.Solid("off", new(4, 0), 0.5f).Enabled = false;
        // The mask leaves out layer 3. The solid around the start is not met either, because the
        // ray begins inside it.
        field.Physics.RayCastAll(new(0, 0), new(1, 0), 30, ~(1 << 3), hits);
        Assert.Equal(["near", "far"], hits.Select(hit => hit.Collider.Object.Name));
        Assert.Equal(new Vector2(1.5f, 0), hits[0].Point);
        Assert.Equal(new Vector2(-1, 0), hits[0].Normal);
        // Turned by 45 degrees, the unit square points a corner at the ray, half a diagonal
        // (0.707) before its centre at 6.
        Assert.Equal(6 - MathF.Sqrt(0.5f), hits[1].Distance, 4);
        // The ray now starts exactly on the edge of "near", which therefore no longer counts.
        field.Physics.RayCastAll(new(1.5f, 0), new(1, 0), 30, ~(1 << 3), hits);
        Assert.Equal("far", Assert.Single(hits).Collider.Object.Name);
        field.Physics.RayCastAll(new(0, 0), new(1, 0), 1, -1, hits);
        Assert.Empty(hits);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 30; i++) field.Physics.RayCastAll(new(0, 0), Angle.Direction(i), 30, -1, hits);
        }));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.01f)]
    public void ARayThatStartsAtAWallDoesNotMeetItAgain(float off)
    {
        using var field = new Field();
        for (var turn = 0; turn < 90; turn += 10)
        {
            var wall = field.Wall("wall", new(0, 0), new(3, 2), turn);
            // The wall is 2 high, so this unit vector from its centre ends in the middle of its
            // upper edge.
            var up = Angle.Direction(turn + 90);
            for (var degrees = 1; degrees < 180; degrees++)
            {
                var direction = Angle.Direction(turn + degrees);
                // Angles from 1 to 179 degrees against the edge lead away from the wall, so a hit
                // could only be the edge the ray starts on.
                field.Physics.RayCastAll(up + direction * off, direction, 30, -1, hits);
                Assert.Empty(hits);
            }
            // The next wall stands in the same place, and this one would get in the way of its
            // rays.
            wall.Object.Active = false;
        }
    }

    [Fact]
    public void OverlapsSeeWhatWasPlacedAMomentAgoAndAreExact()
    {
        using var field = new Field();
        var box = field.Wall("box", new(0, 0), new(2, 2), 45);
        var round = field.Trigger("round", new(5, 0), 1);
        // The turned box has a face at distance 1 along the diagonal; the query reaches in to
        // 1.414 - 0.45 = 0.964.
        Assert.Equal([box], Overlap(new(1, 1), new(0.9f, 0.9f), 45));
        // The nearest corner (0.75, 0.75) lies within the box's upright bounds but beyond its
        // slanted face, since 0.75 + 0.75 is more than 1.414.
        Assert.Empty(Overlap(new(1, 1), new(0.5f, 0.5f), 0));
        // The nearest corner is 0.65 away on both axes, 0.92 in all and inside the radius of 1; in
        // the next query it is 0.75 on both, 1.06 in all.
        Assert.Equal([round], Overlap(new(5.8f, 0.8f), new(0.3f, 0.3f), 0));
        Assert.Empty(Overlap(new(5.9f, 0.9f), new(0.3f, 0.3f), 0));
        Assert.Equal([box, round], Overlap(new(2.5f, 0), new(9, 0.1f), 0));
        // No frame runs after the move, yet the query must find the circle at its new edge, 2.5.
        // Mask 1 means layer 0 and mask 2 layer 1.
        round.Object.Position = new(1.5f, 0);
        field.Physics.OverlapCircle(new(2.6f, 0), 0.2f, 1, found);
        Assert.Equal([round], found);
        field.Physics.OverlapCircle(new(2.6f, 0), 0.2f, 2, found);
        Assert.Empty(found);

        List<Collider> Overlap(Vector2 center, Vector2 size, float degrees)
        {
            field.Physics.OverlapBox(center, size, degrees, -1, found);
            return found;
        }
    }

    [Fact]
    public void TheClosestPointLiesOnTheEdgeOrIsThePlaceItself()
    {
        using var field = new Field();
        // The quarter turn swaps the sides: the box covers x from 0.5 to 1.5 and y from -1 to 1.
        var box = field.Wall("box", new(1, 0), new(2, 1), 90);
        Assert.Equal(new Vector2(1.5f, 0.25f), Round(box.ClosestPoint(new(3, 0.25f))));
        Assert.Equal(new Vector2(1.5f, 1), Round(box.ClosestPoint(new(3, 3))));
        Assert.Equal(new Vector2(1.2f, 0.3f), Round(box.ClosestPoint(new(1.2f, 0.3f))));
        var circle = field.Solid("circle", new(0, 5), 2);
        Assert.Equal(new Vector2(0, 3), Round(circle.ClosestPoint(new(0, 0))));
        Assert.Equal(new Vector2(1, 5), Round(circle.ClosestPoint(new(1, 5))));

        static Vector2 Round(Vector2 place) => new(MathF.Round(place.X, 4), MathF.Round(place.Y, 4));
    }
}
