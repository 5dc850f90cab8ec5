/*
 * Sets up colliders on a Field, runs physics steps and compares the contacts it writes down with
 * an expected line. The step number in each entry counts on over all runs of one field, while each
 * run returns only its own entries. Two names in an entry stand in ordinal order, whichever side
 * heard it. Handlers are tried through Field.Entered, which is called while the step is still
 * reporting, so they can change the field in the middle of it.
 */
namespace Engine.Tests;

/// <summary>Who hears of which touch, when, and in which order.</summary>
public class ContactTests
{
    /// <summary>Two overlapping circles; what happens to them after two steps, and what is heard before and after.</summary>
    public static readonly TheoryData<string, string, Action<Field, Collider, Collider>> Changes = new()
    {
        { "nothing", "", (_, _, _) => { } },
        { "switched off", "3:-AB", (_, _, b) => b.Enabled = false },
        { "switched off and on again", "", (_, _, b) => { b.Enabled = false; b.Enabled = true; } },
        { "deactivated", "3:-AB", (_, _, b) => b.Object.Active = false },
        { "destroyed", "3:-AB", (field, _, b) => { b.Object.Destroy(); field.Session.Scenes.RunDestroys(); } },
        { "moved away", "3:-AB", (_, _, b) => b.Object.Position = new(5, 0) },
        { "shrunk with their objects", "3:-AB", (_, a, b) => a.Object.LocalScale = b.Object.LocalScale = new(0.1f) },
        { "layer excluded", "3:-AB", (_, a, b) => { a.Object.Layer = Field.Shots; b.ExcludedLayers |= 1 << Field.Shots; } },
        { "on layers that do not meet", "3:-AB", (_, a, b) => a.Object.Layer = b.Object.Layer = Field.Shots },
        { "ignored", "3:-AB", (field, a, b) => field.Physics.Ignore(b, a) },
        { "not simulated", "3:-AB", (_, a, _) => a.Body!.Enabled = false },
        { "made solid", "3:-AB 3:*AB", (_, a, b) => a.IsTrigger = b.IsTrigger = false },
        { "made solid but passable", "3:-AB 3:*AB", (_, a, b) => { a.IsTrigger = b.IsTrigger = false; b.LetsPass = true; } },
    };

    /// <summary>
    /// The change falls between steps 2 and 3, so what it causes has to carry a 3. Run clears the
    /// record before it steps, so a contact reported within the call itself would be lost and the
    /// expected entry would be missing.
    /// </summary>
    [Theory]
    [MemberData(nameof(Changes))]
    public void AChangeIsHeardInTheNextStepAndNeverWithinTheCall(string change, string expected, Action<Field, Collider, Collider> make)
    {
        using var field = new Field();
        var a = field.Trigger("A", new(0, 0), 1, new Body());
        var b = field.Trigger("B", new(0.5f, 0), 1);
        Assert.Equal("1:+AB", field.Run(2));
        make(field, a, b);
        Assert.Equal(expected, field.Run(2));
        Assert.True(field.Session.Faults().Count == 0, change);
    }

    [Fact]
    public void WhatIsAllowedAgainEntersAgain()
    {
        using var field = new Field();
        var a = field.Trigger("A", new(0, 0), 1);
        var b = field.Trigger("B", new(0.5f, 0), 1);
        a.Object.Layer = Field.Shots;
        b.ExcludedLayers = 1 << Field.Shots;
        // It is enough that one of the two excludes the other's layer.
        Assert.Equal("", field.Run(2));
        b.ExcludedLayers = 0;
        Assert.Equal("3:+AB", field.Run(2));
        field.Physics.Ignore(a, b);
        field.Run(2);
        field.Physics.Ignore(a, b, false);
        // Each run takes two steps, read or not: steps 5 and 6 pass while the pair is ignored, so
        // it enters again in 7. In the same way 9 and 10 pass before the entry in 11.
        Assert.Equal("7:+AB", field.Run(2));
        b.Enabled = false;
        field.Run(2);
        b.Enabled = true;
        Assert.Equal("11:+AB", field.Run(2));
    }

    [Fact]
    public void OneStepReportsWhatEndedThenTriggersThenSolidsThenWhatLasts()
    {
        using var field = new Field { HearsStays = true };
        var shot = field.Solid("S", new(0, 0), 0.2f, new Body());
        field.Trigger("D", new(0, 1), 1);
        field.Trigger("C", new(0.1f, 0), 1);
        var gone = field.Trigger("A", new(0, 0), 1);
        field.Wall("W", new(1, 0), new(1, 4));
        field.Trigger("B", new(0.4f, 0), 0.1f);
        // Puts the others on one layer that does not meet itself; otherwise the overlapping
        // triggers would report each other too.
        field.OnlyMeets(shot);
        // At rest S overlaps D, C and A. It enters them here, so that the next step has something
        // to end and something to last.
        field.Run(1);
        gone.Enabled = false;
        shot.Body!.Velocity = new(20, 0);
        // S travels 0.4 in this step, meets B after 0.1 and the wall after 0.3. D was added before
        // C and also comes first among those that last, so the names do not decide the order.
        Assert.Equal("2:-AS 2:+BS 2:*SW 2:=DS 2:=CS", field.Run(1));
    }

    [Fact]
    public void AHandlerMayCreateDestroyMoveAndSwitchOff()
    {
        using var field = new Field();
        var a = field.Trigger("A", new(0, 0), 1, new Body());
        var b = field.Trigger("B", new(0.5f, 0), 1);
        field.Entered = (_, _) =>
        {
            // Cleared first, or the entry of D would run the handler again.
            field.Entered = null;
            b.Object.Destroy();
            // Carries the destruction out at once, while the step is still reporting, instead of
            // at the end of a frame.
            field.Session.Scenes.RunDestroys();
            field.Trigger("D", new(-0.5f, 0), 1);
            a.Object.Position = new(-0.1f, 0);
        };
        // What the handler does in step 1 is heard in step 2, the exit of the destroyed B
        // included.
        Assert.Equal("1:+AB 2:-AB 2:+AD", field.Run(3));
        Assert.Empty(field.Session.Faults());
    }

    [Fact]
    public void AColliderThatAHandlerSwitchesOffEntersNothingMoreInThatStep()
    {
        using var field = new Field();
        var a = field.Trigger("A", new(0, 0), 1);
        field.Trigger("B", new(0.5f, 0), 1);
        // Overlaps A, at a distance of 1.2 with radii that add up to 1.3, but not B. So the only
        // other entry in this step would be that of A and C, and A is off by then.
        field.Trigger("C", new(-1.2f, 0), 0.3f);
        field.Entered = (_, _) => a.Enabled = false;
        Assert.Equal("1:+AB", field.Run(1));
    }

    [Fact]
    public void AFaultInAHandlerIsLoggedAndTheOthersHearAllTheSame()
    {
        using var field = new Field();
        field.Trigger("A", new(0, 0), 1);
        field.Trigger("B", new(0.5f, 0), 1);
        field.Trigger("C", new(-0.5f, 0), 1);
        field.Entered = (_, _) => throw new InvalidOperationException("torn");
        // Field writes the line before it calls the handler, and the second side finds the line
        // there and returns. So each pair throws once and is still on record.
        Assert.Equal("1:+AB 1:+AC 1:+BC", field.Run(1));
        Assert.NotEmpty(field.Session.Faults());
        Assert.All(field.Session.Faults(), line => Assert.Contains("torn", line));
    }

    [Fact]
    public void ATouchBelongsToTheColliderThatTouchedAndNotToItsBody()
    {
        using var field = new Field();
        var shot = field.Solid("S", new(0, 0), 0.05f, new Body());
        // The collector has no body of its own and moves with that of its parent. It reaches W,
        // 1.5 away with two radii of 1, while the small S does not; the name heard therefore tells
        // collider and body apart.
        var collector = new SceneObject("C");
        collector.Add(new CircleCollider(1) { IsTrigger = true });
        shot.Object.Add(collector);
        var heard = new List<string>();
        var ward = field.Put("W", new(1.5f, 0), new CircleCollider(1) { IsTrigger = true }, null, new Listener(other => heard.Add(other.Object.Name)));
        field.Run(2);
        Assert.Equal(["C"], heard);
        Assert.Equal(shot.Body, collector.Get<Collider>()!.Body);
        Assert.Null(ward.Body);
        // Off its parent the collider loses the body it had from there.
        collector.SetParent(null, keepPlace: true);
        Assert.Null(collector.Get<Collider>()!.Body);
    }

    [Fact]
    public void AGrowingTriggerReportsEachColliderOnce()
    {
        using var field = new Field();
        field.Trigger("S", new(2, 0), 0.4f);
        var explosion = (CircleCollider)field.Trigger("E", new(0, 0), 0);
        var heard = "";
        for (var i = 1; i <= 12; i++)
        {
            // The radius grows by 0.25 a step and S begins at 1.6: step 6 reaches 1.5, step 7
            // reaches 1.75. The later steps must add nothing.
            explosion.Radius = 3f * i / 12;
            heard += field.Run(1);
        }
        Assert.Equal("7:+ES", heard);
    }

    [Fact]
    public void CollidersFollowAnObjectThatIsTweenedMovedAndTurned()
    {
        using var field = new Field();
        var parent = field.Session.Scenes.Add(new SceneObject("parent"));
        // With this offset the box reaches from 0 to 2 along its axis, so it turns around its end.
        var box = new BoxCollider(new(2, 0.2f)) { IsTrigger = true, Offset = new(1, 0) };
        field.Put("B", default, box).Object.SetParent(parent, keepPlace: false);
        field.Trigger("T", new(0, 4), 0.1f);
        Assert.Equal("", field.Run(1));
        parent.LocalRotation = 90;
        Assert.Equal("", field.Run(1));
        // Turned upright the box ends at a height of 2, below T. Scaled by 2.5 it reaches 5, and T
        // at 4 lies within.
        parent.LocalScale = new(2.5f);
        Assert.Equal("3:+BT", field.Run(1));
        parent.LocalPosition = new(1, 0);
        // The box is now 0.5 wide around x = 1, so it begins at 0.75 and T, which ends at 0.1, is
        // left.
        Assert.Equal("4:-BT", field.Run(1));
        AssertNear(new(1, 2.5f), box.Bounds.Center);
        AssertNear(new(0.5f, 5), box.Bounds.Size);
    }

    [Fact]
    public void ASolidContactCarriesItsPointAndANormalTowardsTheReceiver()
    {
        using var field = new Field();
        field.Solid("A", new(0, 0), 0.2f, new Body { Velocity = new(50, 0) });
        field.Wall("B", new(1.5f, 0), new(1, 1));
        Assert.Equal("1:*AB", field.Run(1));
        // A can travel 1 in this step and its edge meets the wall's face at x = 1 after 0.8. A
        // comes first by name, so the contact is the one A received, and its normal points back at
        // A.
        AssertNear(new(1, 0), field.Contact.Point);
        AssertNear(new(-1, 0), field.Contact.Normal);
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.001f, $"expected {expected}, got {actual}");

    private sealed class Listener(Action<Collider> heard) : Component
    {
        protected override void OnTriggerEnter(Collider other) => heard(other);
    }
}
