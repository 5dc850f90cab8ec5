namespace Engine;

/// <summary>Moves all tweens of the running game once a frame.</summary>
public sealed class TweenRunner
{
    private readonly Session session;
    private readonly List<Tween> running = [];

    internal TweenRunner(Session session) => this.session = session;

    /// <summary>Ends every tween that changes or belongs to this thing.</summary>
    public void KillAllOf(object target, bool complete = false)
    {
        for (var i = 0; i < running.Count; i++)
            if (running[i].Target == target) running[i].Kill(complete);
    }

    /// <summary>Ends every tween of an object, of its components and of everything below it.</summary>
    public void KillAllIn(SceneObject root)
    {
        for (var i = 0; i < running.Count; i++)
            if ((running[i].Target as SceneObject ?? (running[i].Target as Component)?.Object)?.IsWithin(root) == true) running[i].Kill();
    }

    internal void Add(Tween tween) => running.Add(tween);

    /// <summary>What changes this thing now, the oldest first.</summary>
    internal IEnumerable<Tween> Of(object? target) => running.Where(tween => tween.IsActive && tween.Target == target);

    internal void Advance()
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = running[i];
            if (!tween.IsPlaying || tween.IsPartOfSequence) continue;
            if (tween.Target is not null && !tween.Target.Exists)
            {
                tween.Kill();
                continue;
            }
            try
            {
                tween.Advance(tween.IsRealTime ? GameTime.FrameLength : session.Time.Delta);
            }
            catch (Exception fault)
            {
                session.Log.Exception(fault, tween.Target);
                tween.Kill();
            }
        }
        running.RemoveAll(static t => !t.IsActive || t.IsPartOfSequence);
    }
}
