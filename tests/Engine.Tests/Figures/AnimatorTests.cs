/*
 * Checks how an animator lays the clips of triggers, flags and values over a figure's own clip.
 * The constructor starts a session on test art, adds a hero with both components and lets it idle;
 * the tests then set a condition, run updates and read the state and the poses. Sixty updates make
 * a second, so a clip of 0.5 seconds lasts 30. Turns of the two layers add up, which is why most
 * expected numbers are sums with the idle clip's -10.
 */
namespace Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    private const int Whole = 0, Body = 1, Arm = 2;

    /// <summary>
    /// The fourth value is what calls a clip up: a trigger or flag by its name, a number as
    /// "Bow=1", and "" for none. Only "draw" has the second switch on, and it is the one clip under
    /// which the arm aims.
    /// </summary>
    private static readonly Clip[] Clips =
    [
        new("idle", 1, true, "", false, [Moves(Body, At(0, turn: -10))], []),
        new("strike", 0.5f, false, "Attack", false, [Moves(Body, At(0.25f, turn: -20), At(0.5f))], [new(0.25f, "Hit", 3)]),
        new("fall", 0.2f, false, "Dead", false, [Moves(Whole, At(0.2f, turn: -90))], []),
        new("cast", 0.5f, true, "Skill", false, [Moves(Body, At(0, turn: -5, x: 6))], []),
        new("draw", 1, true, "Bow=1", true, [], []),
        new("loose", 0.1f, false, "Bow=2", false, [Moves(Arm, At(0, hidden: true))], []),
    ];

    /// <summary>
    /// Not tied to the hero's drawing: a thing without parts can play it too.
    /// </summary>
    private static readonly Clip[] Common = [new("burn", 0.5f, false, "Dissolve", false, [Moves(Whole, At(0), At(0.5f, dissolve: 1))], [new(0.5f, "Gone")])];

    private readonly TestArt art = new(Clips, Common);
    private readonly Session session;
    private readonly Animator animator = new();
    private readonly FigureSprite hero;

    public AnimatorTests()
    {
        session = art.Play();
        hero = new FigureSprite("hero");
        session.Scenes.Add(new SceneObject("hero") { Components = [hero, animator] });
        // The tests begin in the idle clip, with the body at -10.
        session.Run(10);
    }

    private float BodyTurn => hero.Poses[Body].Turn;

    private static Track Moves(int part, params ClipKey[] keys) => new(part, keys);

    /// <summary>
    /// Linear easing keeps the values between two keys easy to work out by hand.
    /// </summary>
    private static ClipKey At(float time, float turn = 0, float x = 0, float dissolve = 0, bool hidden = false) =>
        new(time, new Pose(new Vector2(x, 0), turn, Vector2.One, dissolve, hidden), Ease.Linear);

    public void Dispose()
    {
        session.Dispose();
        art.Dispose();
    }

    [Fact]
    public void ATriggerLaysItsClipOverTheSpritesOwnCallsItsOperationsAndEnds()
    {
        List<int> hits = [];
        animator.On("Hit", hits.Add);
        Assert.Equal(-10, BodyTurn, 0.01f);
        Assert.True(animator.IsInState("Enemy_Idle"));

        animator.SetTrigger("Attack");
        Assert.False(animator.IsInState("Enemy_Idle"));
        // The hit lies at 0.25 seconds, which is the 15th update and not the 14th.
        session.Run(14);
        Assert.Empty(hits);
        session.Run(1);
        Assert.Equal([3], hits);
        // Idle -10 and strike -20 together.
        Assert.Equal(-30, BodyTurn, 0.5f);
        // 37 updates in all: 30 for the strike, the rest for going back to the idle pose.
        session.Run(22);
        Assert.Equal("", animator.State);
        Assert.Equal(-10, BodyTurn, 0.5f);
        Assert.Equal([3], hits);

        animator.SetTrigger("Attack", from: 0.25f); // the blow falls at once
        // An operation exactly at the starting time is still called.
        session.Run(1);
        Assert.Equal([3, 3], hits);
        session.Run(16);
        Assert.Equal("", animator.State);
    }

    [Fact]
    public void OneThatKeepsStepWithAnotherStandsAsItDoes()
    {
        var (twin, follower) = (new FigureSprite("hero"), new Animator());
        session.Scenes.Add(new SceneObject("twin") { Components = [twin, follower] });
        animator.SetTrigger("Attack");
        session.Run(10);
        Assert.NotEqual(BodyTurn, twin.Poses[Body].Turn);
        follower.KeepStepWith(animator);
        // No update lies between: keeping step must set the pose at once.
        Assert.Equal(BodyTurn, twin.Poses[Body].Turn);
    }

    [Fact]
    public void AFlagHoldsItsStateAlsoAfterATriggerInBetween()
    {
        animator.SetBool("Skill", true);
        session.Run(60);
        Assert.Equal("cast", animator.State);
        // -10 - 5 = -15, and the idle clip moves nothing sideways.
        Assert.Equal((-15f, 6f), (BodyTurn, hero.Poses[Body].Move.X));
        animator.SetTrigger("Attack");
        Assert.Equal("strike", animator.State);
        // The strike is over after 30 updates, and the flag, still on, brings the cast back.
        session.Run(31);
        Assert.Equal("cast", animator.State);
        animator.SetBool("Skill", false);
        // Clearing the flag ends the state at once, without waiting for an update.
        Assert.Equal("", animator.State);
    }

    [Fact]
    public void AValueHoldsTheLastPoseAndAimsOnlyWhereTheClipDoes()
    {
        hero.AimAngle = 52;
        animator.SetInt("Bow", 1);
        session.Run(10);
        Assert.Equal(10, hero.Poses[Arm].Turn, 0.01f); // the arm is drawn at 42 degrees
        animator.SetInt("Bow", 2);
        // The clip is over after 6 updates, but a value keeps its state and last pose until it
        // changes.
        session.Run(30);
        Assert.Equal(("loose", true), (animator.State, hero.Poses[Arm].IsHidden));
        animator.SetInt("Bow", 0);
        session.Run(10);
        Assert.Equal(("", false, 0f), (animator.State, hero.Poses[Arm].IsHidden, hero.Poses[Arm].Turn));
    }

    [Fact]
    public void WhoeverHasFallenStaysDown()
    {
        animator.SetBool("Skill", true);
        animator.SetTrigger("Dead");
        session.Run(60);
        animator.SetTrigger("Attack");
        animator.SetBool("Skill", false);
        animator.SetInt("Bow", 1);
        session.Run(60);
        // The fall lasts 12 updates and is never left: neither a new trigger, a flag taken back
        // nor a value replaces it.
        Assert.Equal(("fall", -90), (animator.State, MathF.Round(hero.Poses[Whole].Turn)));
    }

    [Fact]
    public void WhoeverIsSwitchedOffStaysInTheLastPoseThoughNobodyLookedBefore()
    {
        animator.SetBool("Skill", true);
        session.Run(60);
        animator.Enabled = false;
        session.Run(10);
        // No pose was read during the 60 updates, yet the one left behind must be that of the last
        // update, -10 - 5, not an older one.
        Assert.Equal(-15, BodyTurn);
    }

    [Fact]
    public void AnotherDrawingBeginsAnew()
    {
        animator.SetTrigger("Attack");
        session.Run(5);
        hero.Drawing = "hero/arm";
        session.Run(5);
        // The strike would have run for 30 updates; the new drawing ends it after 5.
        Assert.Equal("", animator.State);
        Assert.Empty(session.Faults());
    }

    [Fact]
    public void ChangesGoOverIntoEachOther()
    {
        animator.SetBool("Skill", true);
        session.Run(3);
        // Three updates in, the cast's 6 units are reached only in part.
        Assert.InRange(hero.Poses[Body].Move.X, 1, 5);
    }

    [Fact]
    public void AClipThatIsBothTheSpritesAndTheStatesPlaysOnce()
    {
        animator.SetTrigger("Attack");
        hero.Clip = "strike";
        session.Run(15);
        // Played in both layers, the strike would give -40.
        Assert.Equal(-20, BodyTurn, 0.5f);

        animator.SetBool("Skill", true); // interrupts it: the strike ends, and does not begin anew
        session.Run(15);
        // Only the cast is left. A strike begun anew would be at its lowest now and make it -25.
        Assert.Equal(-5, BodyTurn, 0.5f);
    }

    [Fact]
    public void ThingsWithoutPartsBurnWithAllThatIsFixedToThem()
    {
        var burning = new Animator();
        var label = new Sprite(session.Assets.Picture("hero/arm"));
        var gone = 0;
        burning.On("Gone", () => gone++);
        session.Scenes.Add(new SceneObject("ward") { Components = [new Sprite(session.Assets.Picture("hero/body")), burning], Children = [new("sign") { Components = [label] }] });
        burning.SetTrigger("Dissolve");
        session.Run(15);
        // The label has no animator: the dissolve reaches it from its parent.
        Assert.Equal(0.5f, label.Look.Dissolve, 0.05f);
        session.Run(20);
        Assert.Equal((1f, 1), (label.Look.Dissolve, gone));
        burning.Object.Active = false;
        // A thing that is switched off takes back the dissolve it laid on its children.
        Assert.Equal(0, label.Look.Dissolve);
    }

    [Fact]
    public void MovingCostsNoMemory()
    {
        animator.On("Hit", static () => { });
        animator.SetBool("Skill", true);
        animator.SetTrigger("Attack");
        // A first round lets whatever is made only once be made before counting.
        session.Run(60);
        Assert.Equal(0, Garbage.Of(() =>
        {
            animator.SetTrigger("Attack");
            session.Run(60);
        }));
    }

    [Fact]
    public void WhatNobodyKnowsIsALineInTheLogAndSpeedNothingStands()
    {
        animator.SetTrigger("Sing");
        animator.SetTrigger("Sing");
        animator.SetInt("Bow", 7);
        animator.SetTrigger("Attack");
        session.Run(20);
        Assert.Equal(3, session.Log.Lines.Count(l => l.Level == LogLevel.Warning));
        Assert.Empty(session.Faults());

        var turn = BodyTurn;
        animator.Speed = 0;
        // The strike is 20 updates in, so at any other speed the turn would change.
        session.Run(60);
        Assert.Equal(turn, BodyTurn);
    }
}
