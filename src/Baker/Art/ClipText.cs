/*
 * Turns the JSON text of a drawing's movements into the engine's clips. Read parses a dictionary
 * of clips by name, and each entry passes through ToClip, ToTrack and ToKey, which check it and
 * convert its names, units and directions. Broken rules surface as JsonException at each of these
 * steps, and Read alone turns them into a ContentFault that knows the file and its text.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;
using Engine;

namespace Baker;

/// <summary>
/// The movements of a drawing as people write them, in <c>NAME.clips.json</c>. Places and turns are as in an SVG transform: down and clockwise.
/// </summary>
internal sealed record ClipText(Dictionary<string, ClipText.KeyText[]> Parts)
{
    public const string Suffix = ".clips.json";

    /// <summary>
    /// A misspelt property, or a missing "parts", "at" or "call", raises a JsonException here
    /// instead of silently leaving a default behind.
    /// </summary>
    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectRequiredConstructorParameters = true,
    };

    /// <summary>
    /// The null of "hold" is a valid entry, so a lookup must go by what TryGetValue returns and not
    /// by whether the ease is null.
    /// </summary>
    private static readonly Dictionary<string, Ease?> Eases = new()
    {
        ["sine"] = Engine.Ease.InOutSine, ["linear"] = Engine.Ease.Linear, ["in"] = Engine.Ease.InQuad, ["out"] = Engine.Ease.OutQuad,
        ["back"] = Engine.Ease.OutBack, ["hold"] = null,
    };

    public float Length { get; init; }
    public bool Loop { get; init; }
    public string On { get; init; } = "";
    public bool Aims { get; init; }
    public string Ease { get; init; } = "sine";
    public EventText[] Events { get; init; } = [];

    /// <summary>Reads the clips of a figure, or of things without parts.</summary>
    public static Clip[] Read(string file, byte[] text, FigureEntry? figure)
    {
        try
        {
            // The spread runs the lazy Select inside the try, so faults thrown by ToClip are
            // caught as well as those of the parser.
            return [.. JsonSerializer.Deserialize<Dictionary<string, ClipText>>(text, Format)!.Select(c => c.Value.ToClip(c.Key, figure))];
        }
        catch (JsonException fault)
        {
            throw ContentFault.In(file, text, fault);
        }
    }

    private Clip ToClip(string name, FigureEntry? figure)
    {
        // A length left out stays 0 and is refused here; the negated test would also refuse NaN.
        if (!(Length > 0)) throw new JsonException($"Clip \"{name}\" needs a length above 0.");
        // Events may be written in any order: they are sorted by time, and those at the same time
        // keep their written order. Keys are not sorted but must already be in order.
        return new Clip(name, Length, Loop, On, Aims, [.. Parts.Select(p => ToTrack(name, p.Key, p.Value, figure))],
            [.. Events.OrderBy(e => e.At).Select(e => new ClipEvent(e.At, e.Call, e.With))]);
    }

    private Track ToTrack(string name, string part, KeyText[] keys, FigureEntry? figure)
    {
        // Number 0 moves the whole and parts count from 1, so the third part gets 3. An unknown
        // name also yields 0, as FindIndex returns -1, which is why the next check looks at the
        // name too. Without a figure only "all" passes.
        var number = part == "all" ? 0 : 1 + Array.FindIndex(figure?.Parts ?? [], p => p.Name == part);
        if (number == 0 && part != "all") throw new JsonException($"Clip \"{name}\" moves \"{part}\", which the drawing does not have.");
        if (keys.Length == 0) throw new JsonException($"Clip \"{name}\" has no key for \"{part}\".");
        // Equal times are allowed: keys at 0, 1, 1 pass, while 0, 1, 0.5 fail.
        if (keys.Zip(keys.Skip(1)).Any(k => k.First.At > k.Second.At)) throw new JsonException($"Clip \"{name}\" has keys for \"{part}\" that do not follow each other in time.");
        // The order is settled by now, so testing the last key covers them all; the small
        // allowance forgives rounding.
        if (keys[^1].At > Length + 0.001f) throw new JsonException($"Clip \"{name}\" has a key for \"{part}\" after its end.");
        return new Track(number, [.. keys.Select(k => ToKey(name, part, k, figure?.Scale ?? 1))]);
    }

    private ClipKey ToKey(string name, string part, KeyText key, float scale)
    {
        if (!Eases.TryGetValue(key.Ease ?? Ease, out var ease)) throw new JsonException($"Clip \"{name}\" has the unknown ease \"{key.Ease ?? Ease}\".");
        // The file measures down and clockwise, the pose the other way, hence the two minus signs.
        // With a scale of 2, a move of [10, 5] becomes (20, -10) and a turn of 30 becomes -30. A
        // missing move is 0, a missing scale 1.
        var pose = new Pose(Pair(key.Move, 0) * new Vector2(scale, -scale), -key.Turn, Pair(key.Scale, 1), key.Dissolve, key.Hidden);
        return new ClipKey(key.At, pose, ease);

        Vector2 Pair(float[]? pair, float missing) => pair switch
        {
            null => new Vector2(missing),
            [var x, var y] => new Vector2(x, y),
            _ => throw new JsonException($"Clip \"{name}\" has a key for \"{part}\" with a move or scale that is not a pair."),
        };
    }

    internal sealed record KeyText(float At)
    {
        public float[]? Move { get; init; }
        public float Turn { get; init; }
        public float[]? Scale { get; init; }
        public float Dissolve { get; init; }
        public bool Hidden { get; init; }
        public string? Ease { get; init; }
    }

    internal sealed record EventText(float At, string Call, int With = 0);
}
