using System.Text.Json;

namespace Playtest;

/// <summary>
/// What somebody thinks of wards who has fought many battles with them. <c>experience.json</c> holds the HP that three of a ward spare a pupil in a
/// hard battle, for each hand; <see cref="Practice"/> finds them out.
/// </summary>
internal static class Experience
{
    /// <summary>What any ward does that is taken by a shot, if only by making room.</summary>
    private const float Least = 4;

    /// <summary>How much more an upgraded ward is worth.</summary>
    private const float Upgrade = 1.4f;

    /// <summary>Nobody wants to touch one.</summary>
    private const float Curse = -6;

    private static readonly Dictionary<string, Dictionary<string, int>> learned = Read();

    /// <summary>The least that any hand gives a ward, for the hands that cannot have practised with it.</summary>
    private static readonly Dictionary<string, int> least = learned.Values.SelectMany(static hand => hand).GroupBy(static ward => ward.Key).ToDictionary(static ward => ward.Key, static ward => ward.Min(static told => told.Value));

    public static float Of(Hand hand, ScrollSO ward, int level) =>
        ward.Rarity == eObjectRarity.Curses ? Curse :
        learned[hand.Name].TryGetValue(ward.CodeName, out var spared) || least.TryGetValue(ward.CodeName, out spared) ? Math.Max(1, Least + spared) * (level > 0 ? Upgrade : 1) : 1;

    private static Dictionary<string, Dictionary<string, int>> Read()
    {
        using var file = typeof(Experience).Assembly.GetManifestResourceStream("experience.json")!;
        return JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, int>>>(file)!;
    }
}
