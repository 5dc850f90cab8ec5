/*
 * Adds randomly drawn curses to the satchel and shows them, for this effect and, through Curse,
 * for a failed EventEffect_TalismanGame.
 */
namespace Game;

/// <summary>Puts curses into the satchel, each another one.</summary>
public sealed class EventEffect_ObtainCurseScroll : BaseMysteryEventEffect
{
    public required int normalCount { get; init; }
    public required int abyssCount { get; init; }

    public override string Sign => "intent-curse";

    private int Count => OfWatch(normalCount, abyssCount);

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [("CURSE_COUNT", $"{Count}")];

    public override Steps Apply(MysteryEventManager meeting)
    {
        Curse(meeting, Count);
        yield break;
    }

    public static void Curse(MysteryEventManager meeting, int count)
    {
        var curses = Game.Catalogue.WardsOf(ScrollPool.Curse);
        curses.Shuffle();
        // Taking from the shuffled list uses no entry twice, and a count beyond its length gives
        // them all. The spread runs Add at once, so the panel gets finished wards and adds nothing
        // itself.
        List<DeckData> gained = [.. curses.Take(count).Select(static curse => Game.Satchel.Add(curse))];
        if (gained.Count > 0) meeting.ShowUntilRead((panel, onSeen) => panel.ShowInstant(gained, onSeen));
    }
}
