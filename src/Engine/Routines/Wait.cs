namespace Engine;

/// <summary>What a routine waits for before its next step. <c>yield return default</c> waits for the next frame.</summary>
public readonly struct Wait
{
    /// <summary>A tenth of a frame, so that thirty frames make half a second although sums of sixtieths are not exact.</summary>
    private const float Tolerance = GameTime.FrameLength / 10;

    private readonly Kind kind;
    private readonly float seconds;
    private readonly object? subject;

    private Wait(Kind kind, float seconds = 0, object? subject = null) => (this.kind, this.seconds, this.subject) = (kind, seconds, subject);

    private enum Kind { Frame, Seconds, RealSeconds, Condition, Obstacle, PhysicsStep, Routine, Task }

    /// <summary>Until all updates of the next frame have run.</summary>
    public static Wait Frame => default;

    /// <summary>Until the next physics step is over.</summary>
    public static Wait PhysicsStep => new(Kind.PhysicsStep);

    /// <summary>Some seconds of game time: for ever while it stands.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    /// <summary>Until the condition holds; it is asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, subject: condition);

    /// <summary>As long as the condition holds. When it does not, the routine goes on at once, without the frame that any other wait takes.</summary>
    public static Wait While(Func<bool> condition) => new(Kind.Obstacle, subject: condition);

    /// <summary>Until another routine has ended by itself. One that was stopped is waited for in vain.</summary>
    public static Wait For(Routine routine) => new(Kind.Routine, subject: routine);

    /// <summary>Until a task is over. Its result, or its fault, is the caller's to read.</summary>
    public static Wait For(Task task) => new(Kind.Task, subject: task);

    public static implicit operator Wait(Routine routine) => For(routine);
    public static implicit operator Wait(Task task) => For(task);

    internal bool IsOnRealTime => kind is Kind.RealSeconds or Kind.Task;
    internal bool IsForPhysics => kind == Kind.PhysicsStep;
    internal bool IsNeedless => kind == Kind.Obstacle && !((Func<bool>)subject!)();
    internal Routine? Awaited => kind == Kind.Routine ? (Routine?)subject : null;

    internal bool IsOver(GameTime time, in WaitStart start) => kind switch
    {
        Kind.Frame => time.Frame > start.Frame,
        Kind.Seconds => time.Frame > start.Frame && time.ExactNow - start.Now >= seconds - Tolerance,
        Kind.RealSeconds => time.Frame > start.Frame && time.ExactRealNow - start.RealNow >= seconds - Tolerance,
        Kind.Condition => time.Frame > start.Frame && ((Func<bool>)subject!)(),
        Kind.Obstacle => time.Frame > start.Frame && !((Func<bool>)subject!)(),
        Kind.Routine => ((Routine)subject!) is { HasEnded: true } awaited && time.Frame > Math.Max(awaited.EndFrame, start.Frame),
        Kind.Task => ((Task)subject!).IsCompleted,
        _ => false,
    };
}

internal readonly record struct WaitStart(int Frame, double Now, double RealNow)
{
    public static WaitStart At(GameTime time) => new(time.Frame, time.ExactNow, time.ExactRealNow);
}
