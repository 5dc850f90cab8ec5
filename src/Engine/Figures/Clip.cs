namespace Engine;

/// <summary>One movement of a figure.</summary>
/// <param name="On">The trigger, flag or value (<c>Name=1</c>) that starts it as a state; empty for none.</param>
/// <param name="Aims">While it plays, the figure points its weapon where it aims.</param>
internal sealed record Clip(string Name, float Length, bool Loops, string On, bool Aims, Track[] Tracks, ClipEvent[] Events)
{
    /// <summary>A movement that ends in another pose than it began in: whoever has fallen stays down.</summary>
    public bool Stays { get; } = !Loops && Tracks.Any(t => t.Keys[^1].Pose != Pose.AsDrawn);

    /// <summary>Burns the whole figure away, or lets it come back from that.</summary>
    public bool Dissolves { get; } = Tracks.Any(t => t.Part == 0 && t.Keys.Any(k => k.Pose.Dissolve > 0));

    /// <summary>Adds the movement at a moment to the poses of the whole figure (first) and of its parts.</summary>
    public void AddTo(Span<Pose> poses, float time)
    {
        foreach (var track in Tracks) poses[track.Part] += track.At(time, Length, Loops);
    }
}

/// <summary>Something that happens in the middle of a movement: the call of an operation, with a number where it wants one.</summary>
internal sealed record ClipEvent(float At, string Call, int With = 0);

/// <summary>How one part moves in a clip. Part 0 is the whole figure.</summary>
internal sealed record Track(int Part, ClipKey[] Keys)
{
    public Pose At(float time, float length, bool loops)
    {
        var next = 0;
        while (next < Keys.Length && Keys[next].At <= time) next++;
        if (next == 0) return loops ? Between(Keys[^1], Keys[0], time + length, length + Keys[0].At) : Between(ClipKey.Start, Keys[0], time, Keys[0].At);
        if (next == Keys.Length) return loops ? Between(Keys[^1], Keys[0], time, length + Keys[0].At) : Keys[^1].Pose;
        return Between(Keys[next - 1], Keys[next], time, Keys[next].At);
    }

    private static Pose Between(in ClipKey from, in ClipKey to, float time, float end)
    {
        var span = end - from.At;
        return to.Ease is { } ease && span > 0 ? Pose.Between(from.Pose, to.Pose, ease.At((time - from.At) / span)) : from.Pose;
    }
}

/// <summary>The pose at a moment, and the way to it. Without an ease it is there at once.</summary>
internal readonly record struct ClipKey(float At, Pose Pose, Ease? Ease)
{
    /// <summary>A clip that does not loop starts as drawn.</summary>
    public static readonly ClipKey Start = new(0, Pose.AsDrawn, null);
}
