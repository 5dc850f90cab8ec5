namespace Engine;

/// <summary>A sequence of steps spread over frames. It belongs to a component and ends with it.</summary>
public sealed class Routine
{
    private readonly Session session;
    private readonly IEnumerator<Wait> steps;
    private Wait wait;
    private WaitStart waitStart;
    private bool isStepping;

    internal Routine(Session session, Component owner, IEnumerator<Wait> steps) => (this.session, Owner, this.steps) = (session, owner, steps);

    public bool IsRunning { get; private set; } = true;

    internal Component Owner { get; }
    internal bool HasEnded { get; private set; }
    internal bool IsOnRealTime => wait.IsOnRealTime;
    internal int EndFrame { get; private set; }

    /// <summary>No further step runs; the one being executed runs to its end. What the routine waits for goes on.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        if (!isStepping) Release();
    }

    /// <summary>Stops the routine, the one it waits for, and so on.</summary>
    public void StopWithAwaited()
    {
        for (var routine = this; routine is not null; routine = routine.wait.Awaited) routine.Stop();
    }

    internal void Step()
    {
        isStepping = true;
        var goesOn = false;
        try
        {
            do goesOn = steps.MoveNext();
            while (goesOn && IsRunning && steps.Current.IsNeedless);
        }
        catch (Exception fault)
        {
            session.Log.Exception(fault, Owner);
        }
        isStepping = false;
        if (goesOn && IsRunning)
        {
            wait = steps.Current;
            waitStart = WaitStart.At(session.Time);
            return;
        }
        if (IsRunning)
        {
            IsRunning = false;
            HasEnded = true;
            EndFrame = session.Time.Frame;
        }
        Release();
    }

    internal void StepIfDue(bool afterPhysics)
    {
        if (!IsRunning) return;
        if (afterPhysics ? wait.IsForPhysics : IsWaitOver()) Step();
    }

    private bool IsWaitOver()
    {
        try
        {
            return wait.IsOver(session.Time, waitStart);
        }
        catch (Exception fault)
        {
            session.Log.Exception(fault, Owner);
            Stop();
            return false;
        }
    }

    /// <summary>Runs the <c>finally</c> blocks that the steps are in, so that whatever they hold is given back.</summary>
    private void Release() => session.Log.Guard(steps.Dispose, Owner);
}
