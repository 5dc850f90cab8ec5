using Game;
using Playtest;

/// <summary>Finds out what each ward is worth to each hand, and prints it as the players of <see cref="BalanceBenchmark"/> read it.</summary>
internal static class PracticeBenchmark
{
    public static void Run(int battles)
    {
        var spared = Hand.ReadAll(Path.Combine(AppContext.BaseDirectory, "content")).ToDictionary(static hand => hand, hand => Spared(hand, battles));
        var lines = from hand in spared.Keys
                    let wards = from ward in spared[hand].Keys
                                let worth = Worth(hand, ward)
                                orderby worth descending
                                select $"\"{ward.Name}\": {worth}"
                    select $"  \"{hand.Name}\": {{ {string.Join(", ", wards)} }}";
        Console.WriteLine($"{{\n{string.Join(",\n", lines)}\n}}");

        // a ward of another hand is worth the same to all who have nothing that goes with it: so chance matters less
        int Worth(Hand hand, (int ID, string Name) ward) => (int)Math.Round(hand.Wards.Contains(ward.ID)
            ? spared[hand][ward]
            : spared.Where(other => !other.Key.Wards.Contains(ward.ID) && other.Value.ContainsKey(ward)).Average(other => other.Value[ward]));
    }

    /// <summary>The HP that three of each ward spare the pupil in a battle.</summary>
    private static Dictionary<(int ID, string Name), double> Spared(Hand hand, int battles)
    {
        using var practice = new Practice(hand, seed: 0);
        var usual = practice.CostWith(ward: null, 10 * battles);
        return practice.Wards.AsParallel().Select(ward => (Ward: (ward.ID, ward.CodeName), HP: IsSpent(ward) ? 0 : usual - Cost(hand, ward, battles))).ToDictionary(static ward => ward.Ward, static ward => ward.HP);
    }

    /// <summary>One use is all that the run has of it, however much that spares.</summary>
    private static bool IsSpent(ScrollSO ward) => ward.GetEffectsByLevel(0).Any(static effect => effect is RemoveFromDeckEffect);

    private static double Cost(Hand hand, ScrollSO ward, int battles)
    {
        using var practice = new Practice(hand, seed: ward.ID);
        return practice.CostWith(ward.CodeName, battles);
    }
}
