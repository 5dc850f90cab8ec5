namespace Engine;

/// <summary>Carries on the routines of the running game once a frame, in the order in which they were started.</summary>
public sealed class RoutineRunner
{
    private readonly Session session;
    private readonly List<Routine> running = [];

    internal RoutineRunner(Session session) => this.session = session;

    /// <summary>Starts a routine. Its first step runs before this call returns; one without a wait is then already over.</summary>
    public Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(session, owner, steps);
        if (owner.IsDestroyed || owner.Object is not { ActiveInTree: true })
        {
            session.Log.Error($"[Routine] {owner} is not active and cannot start a routine.");
            routine.Stop();
            return routine;
        }
        running.Add(routine);
        routine.Step();
        return routine;
    }

    public void StopAllOf(Component owner)
    {
        for (var i = 0; i < running.Count; i++)
            if (running[i].Owner == owner) running[i].Stop();
    }

    internal void Resume() => Run(afterPhysics: false);
    internal void ResumeAfterPhysics() => Run(afterPhysics: true);

    private void Run(bool afterPhysics)
    {
        var (count, isStill) = (running.Count, session.Time.Delta == 0);
        for (var i = 0; i < count; i++)
            if (!isStill || GoesOnInPause(running[i])) running[i].StepIfDue(afterPhysics);
        running.RemoveAll(static r => !r.IsRunning);
    }

    /// <summary>Frames in which game time stands still are none for a scene: a game that was stopped goes on as if nothing had been.</summary>
    private bool GoesOnInPause(Routine routine) => routine.IsOnRealTime || routine.Owner.Object.Scene == session.Scenes.Survivors;
}
