namespace Engine;

/// <summary>
/// The two clocks of the game. Game time can be slowed or stopped by claims; real time cannot. Sixty frames make a second
/// of real time, whatever the display does.
/// </summary>
public sealed class GameTime
{
    /// <summary>Seconds of real time in every frame.</summary>
    public const float FrameLength = 1f / 60;

    /// <summary>The length of a physics step unless a claim asks for a finer one.</summary>
    public const float UsualPhysicsStep = 0.02f;

    private readonly List<TimeClaim> claims = [];
    private double owedToPhysics;

    /// <summary>Seconds of game time in this frame.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds of real time in this frame.</summary>
    public float RealDelta => FrameLength;

    /// <summary>Seconds of game time since the start.</summary>
    public float Now => (float)ExactNow;

    /// <summary>Seconds of real time since the start.</summary>
    public float RealNow => (float)ExactRealNow;

    /// <summary>Seconds of real time since the start in which game time did not stand still, however fast it went.</summary>
    public float Played => (float)ExactPlayed;

    /// <summary>The number of this frame, from 1.</summary>
    public int Frame { get; private set; }

    public float Scale => InForce?.Scale ?? 1;
    public float PhysicsStep => InForce?.PhysicsStep ?? UsualPhysicsStep;
    public bool IsPaused => Scale == 0;

    /// <summary>How much of the time to the next physics step has passed, for drawing between steps.</summary>
    internal float ShareOfNextStep => (float)Math.Min(owedToPhysics / PhysicsStep, 1);

    internal double ExactNow { get; private set; }
    internal double ExactRealNow { get; private set; }
    internal double ExactPlayed { get; private set; }

    private TimeClaim? InForce
    {
        get
        {
            TimeClaim? first = null;
            foreach (var claim in claims)
                if (claim.IsLive && (first is null || claim.Rank <= first.Rank)) first = claim;
            return first;
        }
    }

    /// <summary>
    /// Asks for another speed of game time until the claim is disposed or its owner stops running. Of several claims the one with the lowest
    /// rank is in force, of equal ones the youngest; they never multiply.
    /// </summary>
    public TimeClaim Claim(int rank, float scale, Component owner, float physicsStep = UsualPhysicsStep)
    {
        var claim = new TimeClaim(rank, scale, physicsStep, owner);
        claims.Add(claim);
        return claim;
    }

    internal void BeginFrame()
    {
        claims.RemoveAll(static c => !c.IsLive);
        Frame++;
        Delta = FrameLength * Scale;
        ExactRealNow += FrameLength;
        ExactNow += Delta;
        if (!IsPaused) ExactPlayed += FrameLength;
        owedToPhysics += Delta;
    }

    internal bool TakePhysicsStep()
    {
        if (IsPaused || owedToPhysics < PhysicsStep) return false;
        owedToPhysics -= PhysicsStep;
        return true;
    }
}

/// <summary>Somebody's wish for the speed of game time.</summary>
public sealed class TimeClaim : IDisposable
{
    private readonly Component owner;
    private bool isGivenUp;

    internal TimeClaim(int rank, float scale, float physicsStep, Component owner) =>
        (Rank, Scale, PhysicsStep, this.owner) = (rank, scale, physicsStep, owner);

    public int Rank { get; }
    public float Scale { get; set; }
    public float PhysicsStep { get; }

    internal bool IsLive => !isGivenUp && owner.IsRunning;

    public void Dispose() => isGivenUp = true;
}
