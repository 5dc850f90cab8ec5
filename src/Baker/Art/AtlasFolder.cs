using System.Text.Json;
using Engine;

namespace Baker;

/// <summary>What <c>atlas.json</c> says about all drawings of a folder.</summary>
internal sealed record AtlasFolder
{
    public const string FileName = "atlas.json";

    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
    };

    public string Name { get; private set; } = "";

    /// <summary>One of <see cref="PressStyle.All"/>.</summary>
    public string Press { get; init; } = "figure";

    /// <summary>Units of the drawings for one pixel at 1080 lines.</summary>
    public float UnitsPerPixel { get; init; } = 1;

    /// <summary>How much larger than that the game shows them at most.</summary>
    public float CloseUp { get; init; } = 1;

    /// <summary>Pixels on the textures for one at 1080 lines. Soft landscapes are stretched in a larger window, all else is sharp in one of 2160.</summary>
    public float Sharpness => Press == "landscape" ? CloseUp : 2 * CloseUp;

    public static AtlasFolder Read(string folder)
    {
        var file = Path.Combine(folder, FileName);
        var text = File.Exists(file) ? File.ReadAllBytes(file) : "{}"u8.ToArray();
        try
        {
            var settings = JsonSerializer.Deserialize<AtlasFolder>(text, Format)!;
            if (!PressStyle.All.ContainsKey(settings.Press)) throw new JsonException($"There is no press \"{settings.Press}\".");
            return settings with { Name = Path.GetFileName(folder) };
        }
        catch (JsonException fault)
        {
            throw ContentFault.In(file, text, fault);
        }
    }
}
