/*
 * Turns clips into bytes and back, with a count before each list and neither field names nor a
 * version. Reading relies on order alone, so a field added, removed or moved in a writing method
 * needs the same change in its reading counterpart, and files already stored must be written
 * again.
 */
namespace Engine;

/// <summary>The clips of a drawing as the build stores them.</summary>
internal static class ClipFile
{
    /// <summary>The clips that everything has which has none of that name itself.</summary>
    public const string Common = "common";

    public static string Of(string drawing) => $"art/{drawing}.clips";

    public static void Write(Stream stream, IReadOnlyCollection<Clip> clips)
    {
        // Disposing the writer closes the caller's stream too.
        using var to = new BinaryWriter(stream);
        to.Write(clips.Count);
        foreach (var clip in clips)
        {
            to.Write(clip.Name);
            to.Write(clip.Length);
            to.Write(clip.Loops);
            to.Write(clip.On);
            to.Write(clip.Aims);
            to.Write(clip.Tracks.Length);
            foreach (var track in clip.Tracks)
            {
                to.Write(track.Part);
                to.Write(track.Keys.Length);
                foreach (var key in track.Keys) Write(to, key);
            }
            to.Write(clip.Events.Length);
            foreach (var (at, call, with) in clip.Events)
            {
                to.Write(at);
                to.Write(call);
                to.Write(with);
            }
        }
    }

    public static Dictionary<string, Clip> Read(Stream stream)
    {
        using var from = new BinaryReader(stream);
        // Two clips of one name make this throw, since the name is the key.
        return from.ReadAll(ReadClip).ToDictionary(c => c.Name);
    }

    /// <summary>
    /// Arguments are evaluated from left to right, so the order of the reads here is the order of
    /// the bytes.
    /// </summary>
    private static Clip ReadClip(BinaryReader from) => new(from.ReadString(), from.ReadSingle(), from.ReadBoolean(), from.ReadString(), from.ReadBoolean(),
        from.ReadAll(static f => new Track(f.ReadInt32(), f.ReadAll(ReadKey))),
        from.ReadAll(static f => new ClipEvent(f.ReadSingle(), f.ReadString(), f.ReadInt32())));

    private static void Write(BinaryWriter to, in ClipKey key)
    {
        to.Write(key.At);
        // A key without an ease is stored as -1. The signed byte leaves 0 to 127 for real ones.
        to.Write((sbyte)(key.Ease ?? (Ease)(-1)));
        to.Write(key.Pose.Move);
        to.Write(key.Pose.Turn);
        to.Write(key.Pose.Scale);
        to.Write(key.Pose.Dissolve);
        to.Write(key.Pose.IsHidden);
    }

    private static ClipKey ReadKey(BinaryReader from)
    {
        var (at, ease) = (from.ReadSingle(), from.ReadSByte());
        var pose = new Pose(from.ReadVector(), from.ReadSingle(), from.ReadVector(), from.ReadSingle(), from.ReadBoolean());
        // Any negative number comes back as no ease, which makes the pose jump instead of glide.
        return new ClipKey(at, pose, ease < 0 ? null : (Ease)ease);
    }
}
