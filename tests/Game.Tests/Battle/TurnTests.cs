/*
 * Measures a battle's turns in frames, and compares the wards that come each turn with their
 * shadows. In the first test, event handlers and a loop that watches the turn banner both report
 * to Note, which stores each moment with the frames since the one before. The loop runs until as
 * many moments are seen as the cycle table holds, and then the two lists are compared as text.
 */
namespace Game.Tests;

/// <summary>The order of a battle, and its pauses.</summary>
public sealed class TurnTests
{
    /// <summary>Seconds since the moment before, and the frames that it takes to see that something else has ended.</summary>
    private static readonly (string Moment, float Pause, int Frames)[] cycle =
    [
        ("your turn", 0, 0),
        ("the banner goes", 1.4f, 0),
        ("wards come", 1, 0),
        ("the player starts", 0.2f, 1),
        ("the aim begins", 0, 1),
        ("the shot is over", 0, 0),
        ("the tray is sorted and closed", 0.5f, 2),
        ("the player's turn ends", 1, 3),
        ("enemy turn", 0, 1),
        ("the banner goes", 1.4f, 0),
        ("enemies get ready", 0.2f, 0),
        ("an enemy plays", 0.5f, 0),
        ("it has struck", 0, 0),
        ("an enemy plays", 1.5f, 1),
        ("it has struck", 0, 0),
        ("your turn", 1.5f, 1),
    ];

    [Fact]
    public void ATurnCycleKeepsItsOrderAndItsPauses()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "", Enemies = "BroomImp JarImp", Relics = "" });
        var stage = battle.Battle;
        List<(string, int)> seen = [];
        var last = 0;
        stage.OnTurnStartedHandler += _ => Note("wards come");
        stage.OnShotStarted += () => Note("the aim begins");
        stage.OnDeckCollectEnd += () => Note("the tray is sorted and closed");
        stage.OnMyTurnEnded += () => Note("the player's turn ends");
        stage.OnEnemyStartHandler += () => Note("enemies get ready");
        battle.Player.OnMyStartHandler += () => Note("the player starts");
        foreach (var enemy in battle.Enemies)
        {
            enemy.OnPatternHandler += () => Note("an enemy plays");
            enemy.OnEffectExecutedHandler += () => Note("it has struck");
        }

        var isBannerShown = false;
        while (seen.Count < cycle.Length)
        {
            // The run stops when the banner appears or goes, or when the player can aim. Moments
            // in between are noted by the handlers while it runs.
            Assert.True(battle.Game.RunUntil(() => stage.uiTurnPanel!.Object.Active != isBannerShown || battle.Player.CanAim));
            if (battle.Player.CanAim)
            {
                // A fixed attack of 1 for each enemy gives the enemy turn a known course.
                foreach (var enemy in battle.Enemies) battle.Plan(enemy, (EnemyPattern.Attack, 1));
                battle.Shoot(-30);
                Assert.True(battle.Game.RunUntil(() => battle.Player.IsShootingActionFinished));
                // Moving the mark here makes the next note read 0 frames, as the table has it, so
                // the time the shot takes is left out of the comparison.
                last = battle.Game.Session.Time.Frame;
                Note("the shot is over");
                continue;
            }
            isBannerShown = !isBannerShown;
            // The flag has just been flipped, so false means that the banner went; otherwise the
            // turn state tells whose banner came.
            Note(!isBannerShown ? "the banner goes" : stage.TurnState == eTurnState.PlayerTurn ? "your turn" : "enemy turn");
        }
        // Pauses count 60 frames to the second: 0.5 s and 2 frames make 30 + 2 = 32. Rounding
        // comes before the cast, which would otherwise cut a product such as 83.99 down to 83.
        Assert.Equal(Lines(cycle.Select(step => (step.Moment, (int)MathF.Round(step.Pause * 60) + step.Frames))), Lines(seen));
        Assert.Empty(battle.Faults);

        static string Lines(IEnumerable<(string, int)> moments) => string.Join('\n', moments);

        void Note(string moment)
        {
            var now = battle.Game.Session.Time.Frame;
            // The first moment has none before it and counts as 0.
            seen.Add((moment, seen.Count == 0 ? 0 : now - last));
            last = now;
        }
    }

    /// <summary>Whatever adds wards or takes some.</summary>
    [Fact]
    public void AsManyShadowsGatherAsWardsCome()
    {
        using var battle = new PlayedBattle(new BattleSetup { Watch = 11, Deck = "InkDart*30", Relics = "SecondInkwell", Statuses = "Constraints*2" });
        List<(int Shadows, int Wards)> turns = [];
        while (turns.Count < 3)
        {
            // The wards are counted before the new ones come, so that the difference at the aim is
            // what this turn brought.
            var (shadows, before) = (0, battle.Battle.ScrollSpawner.SpawnedList.Count);
            // The condition stores the count as it tests it, so shadows keeps the number from the
            // first check that found any.
            Assert.True(battle.Game.RunUntil(() => (shadows = Scenes.FindAll<Sprite>().Count(static sprite => sprite.Object.Name == "Ward's shadow")) > 0));
            Assert.True(battle.UntilAim());
            turns.Add((shadows, battle.Battle.ScrollSpawner.SpawnedList.Count - before));
            battle.EndTurn();
        }
        Assert.Equal([(6, 6), (5, 5), (6, 6)], turns);
    }
}
