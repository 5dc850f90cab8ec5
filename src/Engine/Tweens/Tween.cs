namespace Engine;

/// <summary>
/// A change over time. It starts by itself in the next tween step, unless a <see cref="Sequence"/> takes it in, and ends silently with its target.
/// </summary>
public abstract class Tween
{
    private float position;
    private Ease ease = Engine.Ease.OutQuad;
    private Action? started;
    private Action? completed;
    private float delay;
    private int loops = 1;
    private bool hasStarted;
    private bool isOverInSequence;

    protected Tween(object? target, float duration) => (Target, Duration) = (target, Math.Max(0, duration));

    /// <summary>What the tween changes or belongs to; when that has gone, the tween has too.</summary>
    public object? Target { get; private set; }

    /// <summary>True until the tween has completed or was killed.</summary>
    public bool IsActive { get; private set; } = true;

    public bool IsPlaying => IsActive && !IsPaused;

    internal bool IsRealTime { get; private set; }
    internal bool IsPaused { get; private set; }

    /// <summary>Inside a sequence the tween has no time of its own.</summary>
    internal bool IsPartOfSequence { get; set; }

    /// <summary>The length of one pass.</summary>
    protected float Duration { get; set; }

    /// <summary>Every second pass runs backwards.</summary>
    protected bool IsBackAndForth { get; private set; }

    internal float TotalDuration => delay + Length;

    /// <summary>All passes, without the delay.</summary>
    private float Length => loops < 0 ? float.PositiveInfinity : Duration * loops;

    public Tween Ease(Ease value)
    {
        ease = value;
        return this;
    }

    public Tween Delay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Repeats the tween; a negative number repeats it for ever.</summary>
    public Tween Loop(int times = -1, bool backAndForth = false)
    {
        (loops, IsBackAndForth) = (times, backAndForth);
        return this;
    }

    /// <summary>The tween goes on while game time stands.</summary>
    public Tween OnRealTime()
    {
        IsRealTime = true;
        return this;
    }

    /// <summary>Runs when the first change is about to be made, after the delay.</summary>
    public Tween OnStart(Action action)
    {
        started = action;
        return this;
    }

    /// <summary>Runs when the tween reaches its end; a later call replaces the action, also while the tween runs.</summary>
    public Tween OnComplete(Action? action)
    {
        completed = action;
        return this;
    }

    public Tween Pause()
    {
        IsPaused = true;
        return this;
    }

    public Tween Play()
    {
        IsPaused = false;
        return this;
    }

    /// <summary>Ends the tween where it is, without its completion; or at its end, with it.</summary>
    public void Kill(bool complete = false)
    {
        if (!IsActive) return;
        if (complete && !float.IsInfinity(TotalDuration)) Seek(TotalDuration);
        IsActive = false;
        if (complete) completed?.Invoke();
    }

    internal void Advance(float delta)
    {
        position += delta;
        Seek(position);
        if (!IsActive || position < TotalDuration) return;
        IsActive = false;
        completed?.Invoke();
    }

    /// <summary>As <see cref="Seek"/>, and runs the completion each time the end is passed.</summary>
    internal void SeekInSequence(float time)
    {
        Seek(time);
        var isOver = time >= TotalDuration;
        if (isOver && !isOverInSequence) completed?.Invoke();
        isOverInSequence = isOver;
    }

    /// <summary>Puts the target where it belongs at a time counted from the start, delay included.</summary>
    internal void Seek(float time)
    {
        if (time < delay && !hasStarted) return;
        if (!hasStarted)
        {
            hasStarted = true;
            started?.Invoke();
            Begin();
        }
        var inside = time >= TotalDuration ? Length : Math.Clamp(time - delay, 0, Length); // a difference may fall short of the end
        var pass = Duration <= 0 ? loops - 1 : (int)(inside / Duration);
        if (loops > 0 && pass >= loops) pass = loops - 1;
        var t = Duration <= 0 ? Duration : inside - pass * Duration;
        if (IsBackAndForth && pass % 2 == 1) t = Duration - t;
        Apply(t, pass);
    }

    /// <summary>How far the movement has come at a time of the pass.</summary>
    protected float Progress(float time) => ease.At(Duration <= 0 ? 1 : time / Duration);

    /// <summary>The moment to read the values from which the tween starts.</summary>
    protected abstract void Begin();

    protected abstract void Apply(float time, int pass);
}
