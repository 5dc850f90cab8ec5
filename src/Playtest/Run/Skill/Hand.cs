/*
 * Makes a hand of each ward file that serves a single pupil: neutral wards decide whose it is, but
 * the ids of all the file's wards go into the set.
 */
using System.Text.Json;

namespace Playtest;

/// <summary>Wards of one pupil that are good together: a file in <c>content/data/wards</c>.</summary>
public sealed record Hand(string Name, string Pupil, IReadOnlySet<int> Wards)
{
    public static List<Hand> ReadAll(string contentFolder) =>
    [
        .. from file in Directory.EnumerateFiles(Path.Combine(contentFolder, "data", "wards")).Order(StringComparer.Ordinal)
        let wards = JsonDocument.Parse(File.ReadAllText(file)).RootElement.EnumerateArray().ToList()
        let pupils = wards.Where(static ward => TextOf(ward, "pool") == nameof(ScrollPool.Neutral)).Select(static ward => TextOf(ward, "character")).Distinct().ToList()
        where pupils is [not null]
        select new Hand(Path.GetFileNameWithoutExtension(file), pupils[0]!, wards.Select(static ward => ward.GetProperty("id").GetInt32()).ToHashSet()),
    ];

    /// <summary>
    /// Null when the member is missing, so a file whose neutral wards name nobody, or not all the
    /// same pupil, is left out.
    /// </summary>
    private static string? TextOf(JsonElement ward, string member) => ward.TryGetProperty(member, out var text) ? text.GetString() : null;
}
