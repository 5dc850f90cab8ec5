/*
 * Replaces up to rerollCount randomly drawn removable wards, and queues one panel for each pair of
 * old and new.
 */
namespace Game;

/// <summary>Turns some wards into others.</summary>
public sealed class EventEffect_RerollScrollRandom : BaseMysteryEventEffect
{
    public required int rerollCount { get; init; }

    /// <summary>The new ones come upgraded.</summary>
    public bool shouldUpgrade { get; init; }

    public override string Sign => "hud-deck";

    public override Steps Apply(MysteryEventManager meeting)
    {
        var wards = Game.Satchel.Wards.GetRemovableScrollDecks();
        wards.Shuffle();
        // One draw serves the whole loop.
        var draw = new WardDraw();
        foreach (var before in wards.Take(rerollCount))
        {
            // A ward without a replacement still uses up its turn, so fewer than rerollCount may
            // change.
            if (draw.Replace(before) is not { } after) continue;
            if (shouldUpgrade) after.Upgrade();
            meeting.ShowUntilRead((panel, onSeen) => panel.SetupForTransformResult(before, after, onSeen));
        }
        yield break;
    }
}
