namespace Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    private const string Clips = """
        {
          "idle":   { "length": 1, "loop": true, "ease": "linear", "parts": { "body": [ { "at": 0, "turn": 10 } ] } },
          "strike": { "on": "Attack", "length": 0.5, "ease": "linear", "parts": { "body": [ { "at": 0.25, "turn": 20 }, { "at": 0.5 } ] },
                      "events": [ { "at": 0.25, "call": "Hit", "with": 3 } ] },
          "fall":   { "on": "Dead", "length": 0.2, "parts": { "all": [ { "at": 0.2, "turn": 90 } ] } },
          "cast":   { "on": "Skill", "length": 0.5, "loop": true, "parts": { "body": [ { "at": 0, "turn": 5, "move": [3, 4] } ] } },
          "draw":   { "on": "Bow=1", "aims": true, "length": 1, "loop": true, "parts": { "arm": [ { "at": 0 } ] } },
          "loose":  { "on": "Bow=2", "length": 0.1, "parts": { "arm": [ { "at": 0, "hidden": true } ] } }
        }
        """;

    private const string Common = """
        { "burn": { "on": "Dissolve", "length": 0.5, "ease": "linear", "parts": { "all": [ { "at": 0 }, { "at": 0.5, "dissolve": 1 } ] },
                    "events": [ { "at": 0.5, "call": "Gone" } ] } }
        """;

    private readonly TestArt art = new(Clips, Common);
    private readonly Session session;
    private readonly Animator animator = new();
    private readonly FigureSprite hero;

    public AnimatorTests()
    {
        session = art.Play();
        hero = new FigureSprite("hero");
        session.Scenes.Add(new SceneObject("hero") { Components = [hero, animator] });
        session.Run(10);
    }

    private float BodyTurn => hero.Poses[1].Turn;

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
        session.Run(14);
        Assert.Empty(hits);
        session.Run(1);
        Assert.Equal([3], hits);
        Assert.Equal(-30, BodyTurn, 0.5f);
        session.Run(22);
        Assert.Equal("", animator.State);
        Assert.Equal(-10, BodyTurn, 0.5f);
        Assert.Equal([3], hits);
    }

    [Fact]
    public void AFlagHoldsItsStateAlsoAfterATriggerInBetween()
    {
        animator.SetBool("Skill", true);
        session.Run(60);
        Assert.Equal("cast", animator.State);
        Assert.Equal(new Vector2(6, -8), hero.Poses[1].Move); // two pixels for a unit, and up is up
        animator.SetTrigger("Attack");
        Assert.Equal("strike", animator.State);
        session.Run(31);
        Assert.Equal("cast", animator.State);
        animator.SetBool("Skill", false);
        Assert.Equal("", animator.State);
    }

    [Fact]
    public void AValueHoldsTheLastPoseAndAimsOnlyWhereTheClipDoes()
    {
        hero.AimAngle = 52;
        animator.SetInt("Bow", 1);
        session.Run(10);
        Assert.Equal(10, hero.Poses[2].Turn, 0.01f); // the arm is drawn at 42 degrees
        animator.SetInt("Bow", 2);
        session.Run(30);
        Assert.Equal(("loose", true), (animator.State, hero.Poses[2].IsHidden));
        animator.SetInt("Bow", 0);
        session.Run(10);
        Assert.Equal(("", false, 0f), (animator.State, hero.Poses[2].IsHidden, hero.Poses[2].Turn));
    }

    [Fact]
    public void WhoeverHasFallenStaysDown()
    {
        animator.SetTrigger("Dead");
        session.Run(120);
        Assert.Equal(-90, hero.Poses[0].Turn, 0.01f);
    }

    [Fact]
    public void ChangesGoOverIntoEachOther()
    {
        animator.SetBool("Skill", true);
        session.Run(3);
        Assert.InRange(hero.Poses[1].Move.X, 1, 5);
    }

    [Fact]
    public void AClipThatIsBothTheSpritesAndTheStatesPlaysOnce()
    {
        animator.SetTrigger("Attack");
        hero.Clip = "strike";
        session.Run(15);
        Assert.Equal(-20, BodyTurn, 0.5f);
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
        Assert.Equal(0.5f, label.Look.Dissolve, 0.05f);
        session.Run(20);
        Assert.Equal((1f, 1), (label.Look.Dissolve, gone));
        burning.Object.Active = false;
        Assert.Equal(0, label.Look.Dissolve);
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
        session.Run(60);
        Assert.Equal(turn, BodyTurn);
    }
}
