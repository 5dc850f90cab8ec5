using System.Numerics;

namespace Engine;

/// <summary>A drawing that moves in parts. All places are in pixels at 1080 lines, upwards from the point the figure stands on.</summary>
/// <param name="Scale">Pixels at 1080 lines for one unit of the drawing, in which its clips are written.</param>
/// <param name="Idle">The box around the pose <c>idle</c>.</param>
internal sealed record FigureEntry(string Name, float Scale, Bounds Idle, PartEntry[] Parts)
{
    /// <summary>The parts in such an order that each comes after the one it moves with.</summary>
    private readonly int[] fromRoot = [.. Enumerable.Range(0, Parts.Length).OrderBy(i => Depth(Parts, i))];

    /// <summary>Where each part stands in these poses (that of the whole figure first), from the part as drawn.</summary>
    public void Place(ReadOnlySpan<Pose> poses, Span<Matrix3x2> places)
    {
        var all = poses[0].About(Vector2.Zero);
        foreach (var i in fromRoot)
            places[i] = poses[i + 1].About(Parts[i].Pivot) * (Parts[i].On < 0 ? all : places[Parts[i].On]);
    }

    public void Write(BinaryWriter to)
    {
        to.Write(Name);
        to.Write(Scale);
        to.Write(Idle);
        to.Write(Parts.Length);
        foreach (var part in Parts)
        {
            to.Write(part.Name);
            to.Write(part.On);
            to.Write(part.Pivot);
            to.Write(part.AimShare);
        }
    }

    public static FigureEntry Read(BinaryReader from) => new(from.ReadString(), from.ReadSingle(), from.ReadBounds(),
        from.ReadAll(static f => new PartEntry(f.ReadString(), f.ReadInt32(), f.ReadVector(), f.ReadSingle())));

    private static int Depth(PartEntry[] parts, int part) => parts[part].On is >= 0 and var on ? Depth(parts, on) + 1 : 0;
}

/// <summary>A part of a figure; its picture has the name <c>figure/part</c>.</summary>
/// <param name="On">The number of the part it moves with, or -1.</param>
/// <param name="Pivot">The joint it turns about.</param>
/// <param name="AimShare">How much of the aiming it follows, 0 to 1.</param>
internal sealed record PartEntry(string Name, int On, Vector2 Pivot, float AimShare);
