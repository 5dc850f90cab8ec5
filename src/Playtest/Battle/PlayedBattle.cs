namespace Playtest;

/// <summary>A real battle, played by a script.</summary>
public sealed class PlayedBattle : IDisposable
{
    /// <summary>A free place of the screen, where no button is in the way of an aim.</summary>
    private static readonly Vector2 free = new(0, -1);

    private readonly Random whims;

    public PlayedBattle(BattleSetup setup, int seed = 1)
    {
        Game = new PlayedGame(setup.Open, seed);
        whims = new Random(seed);
        Enter();
    }

    public PlayedGame Game { get; }
    public BattleSystem Battle => BattleSystem.instance!;
    public Player Player => Battle.Player;
    public List<Enemy> Enemies => Battle.Enemies;
    public List<string> Faults => Game.Faults;

    /// <summary>The battle is over and has shown its result.</summary>
    public bool IsOver => Battle.CurrentResultState is not (eResultState.Null or eResultState.Cutscene);

    /// <summary>Leaves this battle, whatever is going on there, for the first one of a new run.</summary>
    public void LeaveFor(BattleSetup setup)
    {
        setup.Open();
        Enter();
    }

    /// <summary>Waits until the player may aim; false when the battle is decided before.</summary>
    public bool UntilAim(float limit = 120) => Game.RunUntil(() => Player.CanAim || Battle.IsDecided, limit) && !Battle.IsDecided;

    /// <summary>Waits until the player may aim again or the battle is decided.</summary>
    public bool UntilNext(float limit = 120)
    {
        Game.RunFrames(1);
        return UntilAim(limit);
    }

    /// <summary>Waits for the result, and turns the pages of the tale that follows a lord.</summary>
    public bool UntilOver(float limit = 60) => Game.RunUntil(() =>
    {
        if (Battle.endingCutsceneManager!.nextStepBtn is { Object.ActiveInTree: true } next) next.Click();
        return IsOver;
    }, limit);

    /// <summary>Shoots as a player with the keyboard does: an angle in degrees, counter-clockwise from the right, and a power from 0 to 1.</summary>
    public void Shoot(float angle, float power = 1)
    {
        var aim = Player.GlobalClickHandler!;
        aim.StartAiming();
        aim.AimingKeyBoard(angle + 180, 0); // whoever pulls anew need not turn from the last aim to this one
        aim.AimingKeyBoard(angle + 180, power);
        aim.ReleaseAiming();
        Game.RunFrames(1);
    }

    /// <summary>Gives an enemy another plan for its coming turn; a step has the kind and the value.</summary>
    public void Plan(Enemy enemy, params ReadOnlySpan<(EnemyPattern Kind, int Value)> steps)
    {
        enemy.PatternDelete();
        foreach (var (kind, value) in steps) enemy.Plan(new Pattern { patternName = kind, minValue = value, maxValue = value });
    }

    /// <summary>Gives an enemy one of its own plans for the coming turn.</summary>
    public void Plan(Enemy enemy, int plan)
    {
        enemy.PatternDelete();
        enemy.Plan(plan);
    }

    public void EndTurn() => Battle.turnoverBtn!.Click();

    /// <summary>Does anything that a player may do when it is allowed to aim.</summary>
    public void PlayAtRandom()
    {
        switch (whims.Next(20))
        {
            case 0: EndTurn(); break;
            case 1: Shoot(whims.Next(360), whims.NextSingle()); break;
            default: Shoot(whims.Next(15, 165), 0.5f + whims.NextSingle() / 2); break;
        }
        if (whims.Next(2) == 0) HoldShot(after: whims.NextSingle() * 2, whims.NextSingle());
    }

    private void Enter()
    {
        Game.RunUntil(() => !Game.Session.Scenes.IsLoading);
        Game.RunFrames(1);
        Game.Input.MovePointer(Game.Session.Screen.ToPixels(free));
    }

    /// <summary>Presses while the shot flies, and lets go; some weapons care.</summary>
    private void HoldShot(float after, float seconds)
    {
        Game.RunUntil(() => Player.IsShootingActionFinished, after);
        Game.Input.Press();
        Game.Run(seconds);
        Game.Input.Release();
        Game.RunFrames(1);
    }

    public void Dispose() => Game.Dispose();
}
