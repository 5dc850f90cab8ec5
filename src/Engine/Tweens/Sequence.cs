/*
 * Plays child tweens and calls by their start times, and Duration grows as they are added.
 * Children are marked so that the runner drops them, and the sequence moves them instead: Seek
 * calls Apply, which goes Forward or Back from reached, the time last shown, and seeks the
 * children on that stretch.
 */
namespace Engine;

/// <summary>Tweens, pauses and calls on one line of time.</summary>
public sealed class Sequence : Tween
{
    private const float BeforeStart = -1;

    private readonly List<(float At, Tween Tween)> tweens = [];
    private readonly List<(float At, Action Call)> calls = [];
    private float lastStart;
    private float reached;
    private int currentPass;

    /// <param name="owner">The sequence ends with this object or component.</param>
    public Sequence(object? owner) : base(owner, 0)
    {
        Ease(Engine.Ease.Linear);
        Session.Current.Tweens.Add(this);
    }

    /// <summary>Adds a tween after all that is there.</summary>
    public Sequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Lets a tween start together with the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    public Sequence Insert(float at, Tween tween)
    {
        tween.IsPartOfSequence = true;
        tweens.Add((at, tween));
        lastStart = at;
        Duration = Math.Max(Duration, at + tween.TotalDuration);
        return this;
    }

    public Sequence AppendPause(float seconds)
    {
        // A Join after the pause starts with the pause: after a tween of 1 second and a pause of
        // 2, at 1.
        lastStart = Duration;
        Duration += seconds;
        return this;
    }

    public Sequence AppendCall(Action call) => InsertCall(Duration, call);

    public Sequence InsertCall(float at, Action call)
    {
        calls.Add((at, call));
        Duration = Math.Max(Duration, at);
        return this;
    }

    protected override void Begin() => reached = BeforeStart;

    protected override void Apply(float time, int pass)
    {
        // Ends the old pass first, so that calls and endings between the last step and its end are
        // not lost.
        if (pass != currentPass)
        {
            if (IsBackAndForth && currentPass % 2 == 1) Back(0);
            else Forward(Duration);
            currentPass = pass;
            if (!IsBackAndForth)
            {
                Back(0);
                // Below zero, so that calls placed at 0 run again in the new pass.
                reached = BeforeStart;
            }
        }
        if (time > reached) Forward(time);
        else if (time < reached) Back(time);
    }

    private void Forward(float time)
    {
        var from = reached;
        reached = time;
        for (var i = 0; i < tweens.Count; i++)
        {
            var (at, tween) = tweens[i];
            var end = at + tween.TotalDuration;
            // A child whose end was stepped over still gets its last value: going from 1.4 to 1.6,
            // one that ends at 1.5 is sought at its full length.
            if (at <= time && end >= from && IsThere(tween)) tween.SeekInSequence(time < end ? time - at : tween.TotalDuration); // the difference may fall short of it
        }
        // A call may kill the sequence, which stops the calls after it.
        for (var i = 0; i < calls.Count && IsActive; i++)
            if (calls[i].At > from && calls[i].At <= time) calls[i].Call();
    }

    private void Back(float time)
    {
        // Last added first, so where two children change one value, the start value of the earlier
        // one remains.
        for (var i = tweens.Count - 1; i >= 0; i--)
        {
            var (at, tween) = tweens[i];
            if (at < reached && IsThere(tween)) tween.SeekInSequence(Math.Max(0, time - at));
        }
        reached = time;
    }

    private static bool IsThere(Tween tween) => tween.IsActive && (tween.Target is null || tween.Target.Exists);
}
