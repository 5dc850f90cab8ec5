/*
 * Lets shots, boxes and triggers fly over a Field and compares where they end, what they meet and
 * in which order with values worked out by hand, by folding the way between walls or by casting
 * rays. A usual physics step lasts 0.02 seconds, so 50 steps make one second and the way per step
 * is the speed divided by 50. Shoot adds a shot that sets its own velocity in each step and
 * records its bounces. Bodies put on the field directly keep the velocity that physics leaves
 * them.
 */
namespace Engine.Tests;

/// <summary>How things fly, fall, bounce and come to rest, and what they meet on the way.</summary>
public class FlightTests
{
    [Fact]
    public void AMirroredFlightStaysOnTheExactPath()
    {
        using var field = new Field();
        field.Walls(new(10, 6));
        for (var degrees = 0.5f; degrees < 90; degrees += 1.5f)
        {
            var shot = Shoot(field, new(0.1f, 0.2f), degrees, 20);
            field.Run(100);
            // A hundred steps at speed 20 make a way of 40. The centre turns one radius of 0.05
            // before the walls at 5 and 3, hence 4.95 and 2.95.
            var way = new Vector2(0.1f, 0.2f) + Angle.Direction(degrees) * 40;
            var exact = new Vector2(Mirrored(way.X, 4.95f), Mirrored(way.Y, 2.95f));
            var miss = Vector2.Distance(exact, shot.Object.Position);
            Assert.True(miss < 0.002f, $"{miss} off at {degrees} degrees");
            // Takes the finished shot out of play before the next one starts.
            shot.Object.Active = false;
        }
    }

    [Theory]
    [InlineData(5, 0.0005f)]
    [InlineData(20, 0.0005f)]
    [InlineData(150, 0.0005f)]
    [InlineData(20, 0.05f)]
    public void ShotsAmongTurnedAndRoundObstaclesBounceWhereTheirRayDoes(float speed, float radius)
    {
        using var field = new Field();
        field.Walls(new(16, 9));
        for (var i = 0; i < 12; i++)
        {
            // A grid of four by three, with x from -6 to 6 and y from -3 to 3. Every third
            // obstacle is round, the others are boxes, each turned differently.
            var place = new Vector2(i % 4 * 4 - 6, i / 4 * 3 - 3);
            if (i % 3 == 0) field.Solid("stone", place, 0.5f);
            else field.Wall("box", place, new(1.2f, 0.5f), i * 37);
        }
        List<RayHit> hits = [];
        for (var degrees = 1f; degrees < 360; degrees += 7)
        {
            var shot = Shoot(field, new(0.2f, 1.3f), degrees, speed, radius);
            var (from, direction) = (shot.Object.Position, Angle.Direction(degrees));
            // As many steps as a way of about 60 needs, whatever the speed: 150 steps at speed 20,
            // 20 at speed 150.
            field.Run((int)(60 / speed / GameTime.UsualPhysicsStep));
            // At least four bounces, so that the loop below really compares four; the upper limit
            // catches a shot that strikes the same spot again and again.
            Assert.InRange(shot.Bounces.Count, 4, 60);
            foreach (var bounce in shot.Bounces.Take(4))
            {
                field.Physics.CircleCastAll(from, radius, direction, 30, 1, hits);
                // The hit gives the centre of the cast circle at the moment of touch, so one
                // radius against the normal leads to the surface, where the shot records its
                // bounce.
                var touch = hits[0].Point - hits[0].Normal * radius;
                Assert.True(Vector2.Distance(touch, bounce) < 0.02f, $"{degrees} degrees: bounced at {bounce}, the ray at {touch}");
                direction = Vector2.Reflect(direction, hits[0].Normal);
                // Starts the next cast a little way off, or it would begin on the obstacle just
                // struck.
                from = hits[0].Point + direction * 0.01f;
            }
            shot.Object.Active = false;
        }
    }

    [Fact]
    public void NoShotEverSticksLeavesTheFieldOrPartsFromTheDirectionThatTheGameMirrors()
    {
        // A fixed seed, so that a failure comes back in the next run.
        var random = new Random(3);
        for (var i = 0; i < 8; i++)
        {
            using var field = new Field();
            field.Walls(new(10, 6));
            for (var k = 0; k < 14; k++)
            {
                // Places the obstacles on a ring at least 1.5 from the middle. The largest box
                // reaches 0.85 from its centre, so the spot where the shots start stays free.
                var place = Angle.Direction(k * 26) * new Vector2(1.5f + random.NextSingle() * 3, 1.5f + random.NextSingle());
                if (k % 3 == 0) field.Solid("stone", place, 0.2f + random.NextSingle() * 0.5f);
                else field.Wall("box", place, new(0.2f + random.NextSingle(), 0.2f + random.NextSingle()), random.NextSingle() * 180);
            }
            for (var k = 0; k < 12; k++)
            {
                var speed = k % 2 == 0 ? 20 : 3;
                var shot = Shoot(field, default, random.NextSingle() * 360, speed);
                for (var step = 0; step < 200; step++)
                {
                    field.Run(1);
                    // Physics turns the velocity and the shot mirrors its own direction; checked
                    // after each step, since the shot overwrites the velocity in the next one and
                    // would hide a difference.
                    Assert.True(Vector2.Distance(shot.Object.Get<Body>()!.Velocity, shot.Direction * speed) < 0.001f * speed);
                }
                Assert.True(Bounds.Around(default, new(10, 6)).Contains(shot.Object.Position));
                // A whole division: more than 6 bounces at speed 20, which flies 80 far, and more
                // than 1 at speed 3, which flies 12.
                Assert.True(shot.Bounces.Count > speed / 3);
                shot.Object.Active = false;
            }
        }
    }

    [Theory]
    [InlineData(20, 0.15f)]
    [InlineData(60, 0.05f)]
    public void ATriggerInFlightMissesNothingAndReportsInTheOrderOfTheFlight(float speed, float radius)
    {
        // Moves the start by hundredths, so that the ends of the steps fall at ever different
        // places along the triggers.
        for (var start = 0f; start < 1; start += 0.01f)
        {
            using var field = new Field();
            field.Trigger("S", new(start, 0), radius, new Body { Velocity = new(speed, 0) });
            // Overlaps the path by only 0.01, so the touch is about 0.2 long while a step is 0.4
            // or 1.2: it often begins and ends within one step. C is added before B though met
            // after it, so order of creation would fail the test.
            field.Trigger("C", new(3.3f, 0.4f + radius - 0.01f), 0.4f);
            field.Trigger("B", new(3.1f, -0.4f - radius + 0.01f), 0.4f);
            field.Trigger("A", new(3.5f, 0), 0.01f);
            var heard = string.Join("", field.Run(25).Split(' ').Where(line => line.Contains('+')).Select(line => line[^2..]));
            Assert.Equal("BSCSAS", heard);
        }
    }

    [Fact]
    public void WhatLiesBehindABounceIsMetAfterTheBounceWasAnswered()
    {
        using var field = new Field();
        field.Wall("W", new(1, 0), new(1, 4));
        field.Trigger("T", new(0.3f, 0), 0.01f);
        var shot = field.Solid("S", new(0, 0), 0.05f, new Body { Velocity = new(40, 0) });
        field.Trigger("U", new(-0.1f, 0), 0.01f);
        // A step is 0.8 long: S enters T at 0.24 and strikes the wall at 0.45. It turns back
        // within step 1, yet leaving T and meeting U are heard in step 2.
        Assert.Equal("1:+ST 1:*SW 2:-ST 2:+SU", field.Run(2).Replace("TS", "ST"));
        Assert.Equal(-40, shot.Body!.Velocity.X);
    }

    /// <summary>The gap is so narrow that a step leads to and fro in it.</summary>
    [Fact]
    public void WhatGoesWhenItIsStruckThrowsNothingBackAgain()
    {
        using var field = new Field();
        field.Wall("wall", new(0.6f, 0), new(1, 4));
        var paper = field.Wall("paper", new(-0.6f, 0), new(1, 4));
        // Switches the paper off at its first touch, while the step that struck it is still under
        // way.
        field.Entered = (one, other) => paper.Enabled &= one != paper && other != paper;
        var shot = Shoot(field, default, 180, 20);
        field.Run(10);
        // The centre has 0.05 to go to the paper and 0.1 back to the wall, 0.15 in all. The rest
        // of the ten steps of 0.4 leads left from 0.05, through where the paper was, and ends at
        // -3.8.
        Assert.Equal(0.05f - (10 * 0.4f - 0.15f), shot.Object.Position.X, 3);
    }

    [Fact]
    public void ASolidThatLetsPassReportsOnceAndDoesNotTurnTheShot()
    {
        using var field = new Field();
        field.Solid("F", new(1, 0), 0.2f).LetsPass = true;
        var shot = field.Solid("S", new(0, 0), 0.05f, new Body { Velocity = new(10, 0) });
        // The edges meet when S is at 0.75, between 0.6 and 0.8, thus in step 4. The full way of 4
        // shows that nothing slowed or turned it.
        Assert.Equal("4:*FS", field.Run(20));
        Assert.Equal(4, shot.Object.Position.X, 3);
        // F comes first by name, so this is the contact as F received it, with the normal pointing
        // from S to F.
        Assert.Equal(1, field.Contact.Normal.X, 3);
        Assert.Equal(0.8f, field.Contact.Point.X, 3);
    }

    [Fact]
    public void TwoSolidsOfOneShapeBothReportAndThrowBackOnce()
    {
        using var field = new Field();
        field.Solid("A", new(1, 0), 0.2f);
        field.Solid("B", new(1, 0), 0.2f);
        var shot = field.Solid("S", new(0, 0), 0.05f, new Body { Velocity = new(10, 0) });
        Assert.Equal("4:*AS 4:*BS", field.Run(20));
        // Turned once for each solid, the velocity would be back at 10.
        Assert.Equal(-10, shot.Body!.Velocity.X, 3);
    }

    [Fact]
    public void ABoxFliesAsWellAsACircle()
    {
        using var field = new Field();
        field.Walls(new(10, 6));
        var box = field.Put("S", new(0.5f, 0.2f), new BoxCollider(new(0.2f, 0.2f)), new Body { Velocity = new(8, 6) });
        field.Put("T", new(0, 0), new BoxCollider(new(0.01f, 8)) { IsTrigger = true });
        // T is higher than the field, so the box cannot get round it. In 2.5 seconds it crosses
        // the middle once on the way left and once on the way back.
        Assert.Equal(2, field.Run(125).Split("+ST").Length - 1);
        // The way of 20 added to the start at 0.5, folded at 4.9, since half the box is 0.1.
        // Height works alike, with 15 added to 0.2.
        Assert.Equal(Mirrored(20.5f, 4.9f), box.Object.Position.X, 2);
        Assert.Equal(Mirrored(15.2f, 2.9f), box.Object.Position.Y, 2);
    }

    [Fact]
    public void AShotThatLeavesASolidIsNotTurnedBack()
    {
        using var field = new Field();
        var floor = field.Wall("F", new(0, 0), new(10, 1));
        var shot = field.Solid("S", new(0, -2), 0.05f, new Body { Velocity = new(0, 10) });
        floor.ExcludedLayers = 1 << Field.Shots;
        shot.Object.Layer = Field.Shots;
        // Eleven steps of 0.2 bring the shot from -2 to 0.2, inside the floor. Only then may the
        // two meet, and a shot that is already within must fly on unheard.
        field.Run(11);
        floor.ExcludedLayers = 0;
        Assert.Equal("", field.Run(10));
        Assert.Equal(2.2f, shot.Object.Position.Y, 3);
    }

    [Fact]
    public void AnArcFallsWithTheUsualWeightAndComesToRestOnTheFloor()
    {
        using var field = new Field();
        field.Walls(new(20, 8));
        var shot = field.Solid("S", new(-8, 0), 0.1f, new Body { GravityScale = 1, Bounciness = 0.4f, Friction = 0.4f });
        shot.Body!.Push(new(3, 4));
        field.Run(50);
        Assert.Equal(-5, shot.Object.Position.X, 2);
        // The wide tolerance is for gravity applied step by step: over one second that differs
        // from the exact fall by about 0.1.
        Assert.Equal(4 - 9.81f / 2, shot.Object.Position.Y, 0.11f);
        field.Run(400);
        var place = shot.Object.Position;
        Assert.Equal(-3.9f, place.Y, 2);
        Assert.Equal("", field.Run(100));
        // Compared exactly: at rest the body must not creep or tremble, nor touch the floor anew.
        Assert.Equal(place, shot.Object.Position);
    }

    [Fact]
    public void GravityDampingAndTurningActAsSet()
    {
        using var field = new Field();
        var fall = field.Solid("F", new(0, 0), 0.1f, new Body { GravityScale = 4, Velocity = new(0.5f, -0.5f), FreezeRotation = false, AngularVelocity = 90, AngularDamping = 2 });
        var slow = field.Solid("S", new(0, 9), 0.1f, new Body { Velocity = new(10, 0), LinearDamping = 1 });
        // Fifty steps are one second, so the factors below are the exponential of the damping
        // alone. The angle is the sum of a turning speed that fades: 90 * (1 - exp(-2)) / 2, about
        // 39 degrees.
        field.Run(50);
        Assert.Equal(-0.5f - 4 * 9.81f, fall.Body!.Velocity.Y, 0.01f);
        Assert.Equal(90 * MathF.Exp(-2), fall.Body.AngularVelocity, 0.5f);
        Assert.Equal(90 * (1 - MathF.Exp(-2)) / 2, fall.Object.Rotation, 1f);
        Assert.Equal(10 * MathF.Exp(-1), slow.Body!.Velocity.X, 0.1f);
    }

    [Fact]
    public void ObjectsAreDrawnBetweenTwoStepsWithoutDisturbingTheFlight()
    {
        using var field = new Field();
        var shot = field.Solid("S", new(0, 0), 0.1f, new Body { Velocity = new(6, 0) });
        var last = 0f;
        for (var i = 0; i < 60; i++)
        {
            field.Session.Update();
            var x = shot.Object.Position.X;
            // Speed 6 gives 0.1 for each frame of a sixtieth of a second, although physics steps
            // are longer than a frame. The first three frames are not held to it.
            if (i > 2) Assert.Equal(0.1f, x - last, 3);
            last = x;
            // Turned by hand between frames; the 60 degrees asserted below show that drawing does
            // not overwrite it.
            shot.Object.Rotation += 1;
        }
        // Puts the object from its drawn place back to where physics has it, which is 6 after one
        // second.
        field.Physics.BeginStep();
        Assert.Equal(6, shot.Object.Position.X, 3);
        Assert.Equal(60, shot.Object.Rotation, 3);
        shot.Object.Position = new(-1, 2);
        field.Run(1);
        // A place set from outside is where the flight goes on: -1 and one step of 0.12.
        Assert.Equal(new Vector2(-0.88f, 2), shot.Object.Position);
    }

    [Fact]
    public void MovingEverythingEveryStepAllocatesNothing()
    {
        using var field = new Field();
        field.Walls(new(16, 9));
        for (var i = 0; i < 20; i++)
        {
            field.Trigger("T", new(i % 5 * 3 - 6, i / 5 * 2 - 3), 0.5f, new Body { Kind = BodyKind.Kinematic, AngularVelocity = 10, FreezeRotation = false });
            Shoot(field, new(i * 0.1f, 0), i * 18, 15);
        }
        // Runs unmeasured first, so that one-time costs such as compiling methods and growing
        // lists do not count. Step is called directly because Field.Run builds strings, which
        // allocates.
        for (var i = 0; i < 500; i++) field.Physics.Step(0.02f);
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 500; i++) field.Physics.Step(0.02f);
        }));
    }

    /// <summary>
    /// The layer keeps shots from touching each other. The object carries no listener of the field,
    /// so a touch is on record only if the thing struck has one.
    /// </summary>
    private static Shot Shoot(Field field, Vector2 place, float degrees, float speed, float radius = 0.05f)
    {
        var shot = new Shot(Angle.Direction(degrees), speed);
        field.Session.Scenes.Add(new SceneObject("shot") { Layer = Field.Shots, Components = [new Body(), new CircleCollider(radius), shot] }, place);
        return shot;
    }

    /// <summary>Where a straight way ends that is folded between two walls.</summary>
    private static float Mirrored(float way, float half)
    {
        // The path repeats after four halves, there and back: 20.5 with half 4.9 leaves 5.8 of
        // 25.4, on the way there, so 0.9. 15.2 with half 2.9 leaves 6.5 of 18.1, past the turn at
        // 5.8, so 2.2. The way must not lie below -half, as the remainder would be negative.
        var turn = (way + half) % (4 * half);
        return turn <= 2 * half ? turn - half : 3 * half - turn;
    }
}
