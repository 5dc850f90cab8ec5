using System.Numerics;

namespace Engine;

/// <summary>A drawing that moves in parts, shared by all who show it.</summary>
internal sealed class Figure(FigureEntry entry, Picture[] pictures, Dictionary<string, Clip> clips)
{
    public Dictionary<string, Clip> Clips { get; } = clips;

    /// <summary>The box around the pose <c>idle</c>, from the point the figure stands on.</summary>
    public Bounds Idle => entry.Idle;

    /// <summary>One pose for the whole figure and one for each part.</summary>
    public int PoseCount => pictures.Length + 1;

    public float AimShare(int pose) => pose == 0 ? 0 : entry.Parts[pose - 1].AimShare;

    /// <summary>Draws the parts in the order of the drawing.</summary>
    /// <param name="shown">Parts that are seen although their poses hide them.</param>
    /// <param name="only">When given, no other parts are drawn.</param>
    /// <param name="tints">The colours of parts that have one of their own.</param>
    public void Draw(DrawList list, ReadOnlySpan<Pose> poses, in Matrix3x2 change, HashSet<string> shown, string[]? only, Dictionary<string, Color> tints)
    {
        if (poses[0].IsHidden) return;
        Span<Matrix3x2> places = stackalloc Matrix3x2[pictures.Length];
        entry.Place(poses, places);
        var whole = list.Color;
        for (var i = 0; i < pictures.Length; i++)
        {
            var name = entry.Parts[i].Name;
            if (only?.Contains(name) == false || poses[i + 1].IsHidden && !shown.Contains(name)) continue;
            list.Color = tints.TryGetValue(name, out var tint) ? whole * tint : whole;
            pictures[i].Draw(list, places[i] * change);
        }
        list.Color = whole;
    }
}
