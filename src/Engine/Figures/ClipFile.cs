using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>The movements of a drawing as they are written beside it, in <c>NAME.clips.json</c>.</summary>
internal static partial class ClipFile
{
    public const string Suffix = ".clips.json";

    /// <summary>The clips that everything has which has none of that name itself.</summary>
    public const string Common = "common";

    private static readonly Dictionary<string, Ease> Eases = new()
    {
        ["sine"] = Ease.InOutSine, ["linear"] = Ease.Linear, ["in"] = Ease.InQuad, ["out"] = Ease.OutQuad, ["back"] = Ease.OutBack,
    };

    /// <summary>Reads the clips of a figure, or of something without parts.</summary>
    /// <exception cref="JsonException">Something in the file has no meaning.</exception>
    public static Dictionary<string, Clip> Read(ReadOnlySpan<byte> json, FigureEntry? figure)
    {
        var texts = JsonSerializer.Deserialize(json, Format.Default.DictionaryStringClipText)!;
        return texts.ToDictionary(t => t.Key, t => Build(t.Key, t.Value, figure));
    }

    private static Clip Build(string name, ClipText text, FigureEntry? figure)
    {
        if (!(text.Length > 0)) throw new JsonException($"Clip \"{name}\" needs a length above 0.");
        var tracks = text.Parts.Select(p => new Track(PartNumber(p.Key), [.. p.Value.Select(k => ReadKey(k, text))])).ToArray();
        foreach (var track in tracks)
        {
            for (var i = 1; i < track.Keys.Length; i++)
                if (track.Keys[i].At < track.Keys[i - 1].At) throw new JsonException($"Clip \"{name}\" has keys that do not follow each other in time.");
            if (track.Keys[^1].At > text.Length + 0.001f) throw new JsonException($"Clip \"{name}\" has a key after its end.");
        }
        return new Clip(name, text.Length, text.Loop, text.On, text.Aims, tracks, [.. (text.Events ?? []).OrderBy(e => e.At)]);

        int PartNumber(string part)
        {
            if (part == "all") return 0;
            var number = figure is null ? -1 : Array.FindIndex(figure.Parts, p => p.Name == part);
            return number >= 0 ? number + 1 : throw new JsonException($"Clip \"{name}\" moves \"{part}\", which the drawing does not have.");
        }

        ClipKey ReadKey(KeyText key, ClipText clip)
        {
            var ease = key.Ease ?? clip.Ease ?? "sine";
            if (ease != "hold" && !Eases.ContainsKey(ease)) throw new JsonException($"Clip \"{name}\" has the unknown ease \"{ease}\".");
            var pose = new Pose(Pair(key.Move, 0) * new Vector2(1, -1) * (figure?.Scale ?? 1), -key.Turn, Pair(key.Scale, 1), key.Dissolve, key.Hidden);
            return new ClipKey(key.At, pose, ease == "hold" ? null : Eases[ease]);
        }

        Vector2 Pair(float[]? pair, float missing) => pair switch
        {
            null => new Vector2(missing),
            [var x, var y] => new Vector2(x, y),
            _ => throw new JsonException($"Clip \"{name}\" has a move or scale that is not a pair."),
        };
    }

    private sealed record ClipText(Dictionary<string, KeyText[]> Parts)
    {
        public float Length { get; init; }
        public bool Loop { get; init; }
        public string? On { get; init; }
        public bool Aims { get; init; }
        public string? Ease { get; init; }
        public ClipEvent[]? Events { get; init; }
    }

    /// <summary>Places and turns as in an SVG transform: down and clockwise.</summary>
    private sealed record KeyText
    {
        public required float At { get; init; }
        public float[]? Move { get; init; }
        public float Turn { get; init; }
        public float[]? Scale { get; init; }
        public float Dissolve { get; init; }
        public bool Hidden { get; init; }
        public string? Ease { get; init; }
    }

    [JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
    [JsonSerializable(typeof(Dictionary<string, ClipText>))]
    private sealed partial class Format : JsonSerializerContext;
}
