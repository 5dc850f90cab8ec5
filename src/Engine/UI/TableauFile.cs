using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>What lies in a <see cref="Tableau"/>, back to front.</summary>
internal sealed partial record TableauFile(string About, TableauLayer[] Layers)
{
    /// <exception cref="JsonException">Something in the file has no meaning.</exception>
    public static TableauFile Read(ReadOnlySpan<byte> text) => JsonSerializer.Deserialize(text, Format.Default.TableauFile)!;

    [JsonSourceGenerationOptions(
        PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow, RespectRequiredConstructorParameters = true)]
    [JsonSerializable(typeof(TableauFile))]
    private sealed partial class Format : JsonSerializerContext;
}

/// <summary>A drawing in a tableau. Places are pixels from the upper left corner, turns go clockwise.</summary>
/// <param name="Parts">Only these parts of it.</param>
/// <param name="At">Where the point lies on which it stands; none for the middle of the page.</param>
/// <param name="Scale">How much larger it is than usual.</param>
/// <param name="Flip">Looks the other way.</param>
/// <param name="Mirrored">Upside down, as in water.</param>
/// <param name="Sign">The sign on a ward.</param>
/// <param name="Tint">Multiplies its colours.</param>
/// <param name="Ink">Shows it as a print in this colour.</param>
/// <param name="Window">Left, top, width and height of what can be seen of it.</param>
internal sealed record TableauLayer(
    string Drawing, string[]? Parts = null, float[]? At = null, float Scale = 1, float Turn = 0, bool Flip = false, bool Mirrored = false,
    string? Sign = null, string? Tint = null, string? Ink = null, float[]? Window = null)
{
    [JsonIgnore]
    public IEnumerable<string> Pictures => Parts?.Select(p => $"{Drawing}/{p}") ?? [Drawing];
}
