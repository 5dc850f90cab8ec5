/*
 * Checks that the look of combatants keeps time with what happens to them. The tests start a
 * battle at the aiming stage, let it run, and read animator states, clips, flashes or positions.
 * Where a moment matters, one RunUntil stops at the start of a pose and the next at the loss of
 * HP, and the game's clock gives the time between. Small local functions make a change and return
 * the look that follows, so that a sequence can be compared as one string.
 */
namespace Game.Tests;

/// <summary>How combatants move with what happens to them.</summary>
public class FigureTests
{
    [Fact]
    public void ThePupilAimsLetsGoAndComesToRest()
    {
        using var battle = new PlayedBattle(new BattleSetup()).AtAim();
        var graphics = battle.Player.Graphics!;
        graphics.SetupAiming(0.9f);
        graphics.AimAt(130);
        // The arguments are evaluated from left to right, so the poses follow in this order. The
        // full pose begins exactly at the 0.9 given to SetupAiming: 0.89 is still light.
        Assert.Equal("light full loose", string.Join(" ", Pose(() => graphics.OnUpdateAiming(0.89f)), Pose(() => graphics.OnUpdateAiming(0.9f)), Pose(graphics.OnRelease)));
        Assert.True(battle.Player.chracterRenderer is FigureSprite { FlipX: true });
        battle.Game.Run(0.6f);
        Assert.Equal(("", false), (graphics.Animator.State, ((FigureSprite)battle.Player.chracterRenderer!).FlipX));

        string Pose(Action change)
        {
            change();
            return graphics.Animator.State;
        }
    }

    /// <summary>More can harm players: a lord fills much of what they look at.</summary>
    [Theory]
    [InlineData("struck", 1)]
    [InlineData("changing", 1)]
    [InlineData("changing", 3)]
    public void ALordFlashesAtMostThreeTimesInASecond(string deed, int speed)
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "TheFordGiant", Arrange = game => game.Saves.Slot.speedIndex = speed - 1 }).AtAim();
        var (giant, frame, light) = (battle.Enemies[0], 0, 0f);
        List<int> flashes = [];
        battle.Game.Onlooker = () =>
        {
            // A blow every 8 frames is far more often than flashes are allowed, so the limit has
            // to hold against a steady stream of hits.
            if (deed == "struck" && frame % 8 == 0) giant.TakeDamage(1, battle.Player);
            var before = light;
            light = giant.chracterRenderer!.Look.Flash.A;
            // A flash is counted in a frame where its alpha rises. Fading adds nothing.
            if (light > before) flashes.Add(frame);
            frame++;
        };
        if (deed == "changing")
        {
            giant.TakeDamage(1, battle.Player); // many change by a blow, and it has a flash of its own
            giant.Act(new Transformation { First = 1, Second = 2, Alternates = true, Result = 3 }.Show(giant));
        }
        battle.Game.Run(5);

        // Without this, a giant that shows no flash at all would pass the next check.
        Assert.True(flashes.Count > 2);
        // Pairs each flash with the third one after it, 60 frames standing for a second. Frames 0,
        // 20, 40, 60 pass, but 0, 15, 30, 45 fail, as four flashes then fall within one second.
        Assert.All(flashes.Zip(flashes.Skip(3)), four => Assert.True(four.Second - four.First >= 60, string.Join(" ", flashes)));
    }

    [Fact]
    public void ABlowLandsWhenItHurts()
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "BroomImp SandalImp" }).AtAim();
        foreach (var enemy in battle.Enemies) battle.Plan(enemy, (EnemyPattern.Attack, 3));
        battle.EndTurn();
        foreach (var enemy in battle.Enemies)
        {
            // Read anew for each enemy, because the one before has already taken some.
            var hp = battle.Player.CurrentHp;
            Assert.True(battle.Game.RunUntil(() => enemy.EntityAnimator!.State == "attack"));
            var start = battle.Game.Session.Time.Now;
            Assert.True(battle.Game.RunUntil(() => battle.Player.CurrentHp < hp));
            Assert.Equal(0.4, battle.Game.Session.Time.Now - start, 0.05);
            Assert.InRange(enemy.SpriteController!.Object.Position.X - battle.Player.Object.Position.X, 1, 2.5f);
            Assert.Equal(enemy.SpriteController.Object.Position.X, enemy.Middle.X, 0.01f); // what happens to it is seen there
        }
    }

    [Fact]
    public void AnAnswerLandsWhenItHurts()
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "JarImp" }).AtAim();
        battle.Plan(battle.Enemies[0], (EnemyPattern.Attack, 3));
        battle.Player.Give(eBuffType.Counter, 5);
        battle.EndTurn();
        Assert.True(battle.Game.RunUntil(() => battle.Player.Graphics!.Animator.State == "counter"));
        var start = battle.Game.Session.Time.Now;
        Assert.True(battle.Game.RunUntil(() => !battle.Enemies[0].IsFullHealth));
        Assert.Equal(0.2, battle.Game.Session.Time.Now - start, 0.03);
    }

    /// <summary>A work that begins during another one is seen for its whole time.</summary>
    [Fact]
    public void AFoeIsSeenAtItsWorkAndThenAtRest()
    {
        var gate = new EnemySO { CodeName = "Gate", Id = 33008, Figure = "boss-hungry-gate", MinHp = 9, MaxHp = 9, SkillSpriteList = ["attack", "open", "shut"] };
        using var battle = new PlayedBattle(new BattleSetup { Arrange = game => BattleSetup.Meet(game, isAttackLimit: false, gate) }).AtAim();
        // The second work begins 0.5 after the first. It is looked at 0.4, 0.9 and 1.1 after its
        // own start: still shut at 0.9, idle at 1.1. If the end of the first work cleared the
        // look, the third reading would no longer be shut.
        Assert.Equal("open, shut, shut, idle", string.Join(", ", Begin(1, 0.5f), Begin(2, 0.4f), LookAfter(0.5f), LookAfter(0.2f)));

        string Begin(int work, float time)
        {
            // Picks the clip from SkillSpriteList, where 1 is "open" and 2 is "shut".
            battle.Enemies[0].SpriteController!.skillIndex = work;
            battle.Enemies[0].ShowSkill(1);
            return LookAfter(time);
        }

        string LookAfter(float time)
        {
            battle.Game.Run(time);
            return ((FigureSprite)battle.Enemies[0].chracterRenderer!).Clip;
        }
    }
}
