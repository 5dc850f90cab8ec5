using System.Numerics;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using Engine;

namespace Baker;

/// <summary>The clips beside a drawing, read by the game's own rules, so that what is wrong with them is found here.</summary>
internal sealed partial record ClipSource(string File, byte[] Bytes)
{
    public static ClipSource Beside(string drawing)
    {
        var file = Path.ChangeExtension(drawing, null) + ClipFile.Suffix;
        return new ClipSource(file, System.IO.File.Exists(file) ? System.IO.File.ReadAllBytes(file) : []);
    }

    /// <summary>Where the parts stand when the clip <c>idle</c> begins; hidden ones nowhere.</summary>
    public Matrix3x2[] FirstPlaces(FigureEntry figure)
    {
        var poses = new Pose[figure.Parts.Length + 1];
        poses.AsSpan().Fill(Pose.AsDrawn);
        if (Bytes.Length > 0 && Read(figure).TryGetValue("idle", out var idle)) idle.AddTo(poses, 0);
        var places = new Matrix3x2[figure.Parts.Length];
        figure.Place(poses, places);
        for (var i = 0; i < places.Length; i++)
            if (poses[i + 1].IsHidden) places[i] = default;
        return places;
    }

    public Dictionary<string, Clip> Read(FigureEntry? figure)
    {
        try
        {
            return ClipFile.Read(Bytes, figure);
        }
        catch (JsonException fault) when (fault.LineNumber is { } line)
        {
            throw new ContentFault(File, (int)line + 1, (int)(fault.BytePositionInLine ?? 0) + 1, fault.Message);
        }
        catch (JsonException fault)
        {
            throw new ContentFault(File, LineOf(fault.Message), 1, fault.Message);
        }
    }

    /// <summary>The line where the words lie that the message quotes, one after another.</summary>
    private int LineOf(string message)
    {
        var text = Encoding.UTF8.GetString(Bytes);
        var at = 0;
        foreach (Match word in Quoted().Matches(message)) at = Math.Max(at, text.IndexOf(word.Value, at, StringComparison.Ordinal));
        return text.AsSpan(0, at).Count('\n') + 1;
    }

    [GeneratedRegex("\"[^\"]+\"")]
    private static partial Regex Quoted();
}
