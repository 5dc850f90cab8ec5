using System.Text.Json;
using Playtest;

namespace Workbench;

/// <summary>What is to be seen in a film, as it stands in its file beside it.</summary>
internal sealed record FilmScript
{
    private static readonly JsonSerializerOptions format = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
    };

    public string Pupil { get; init; } = "Wren";
    public int Act { get; init; } = 1;
    public string Deck { get; init; } = "";
    public string Enemies { get; init; } = "";
    public int Seed { get; init; } = 1;

    /// <summary>Where the wards hang, each with x, y and its turn in degrees. Others are taken away.</summary>
    public required float[][] Wards { get; init; }

    /// <summary>The size of the film in pixels. The guides show it as large as this.</summary>
    public int Width { get; init; } = 680;
    public int Height { get; init; } = 290;

    /// <summary>Names, numbers and the mouse are to be seen. In the guides nobody shall read, and many play them with keys or a pad.</summary>
    public bool HasWords { get; init; }

    /// <summary>What of the world is shown: the middle, and the width.</summary>
    public required float[] View { get; init; }

    /// <summary>
    /// What the player does, as in <see cref="InputScript"/>. Each take begins anew, at the moment when the pupil may aim. <c>shot on</c> and <c>shot off</c>
    /// say what of it is filmed.
    /// </summary>
    public required string[] Takes { get; init; }

    public static FilmScript Read(string file) => JsonSerializer.Deserialize<FilmScript>(File.ReadAllText(file), format)!;
}
