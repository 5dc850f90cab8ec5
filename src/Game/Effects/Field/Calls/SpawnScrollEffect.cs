/*
 * Fills the field by a count that subclasses can replace through CountFor; the use's share scales
 * it only afterwards.
 */
namespace Game;

/// <summary>Calls waiting wards onto the field.</summary>
public class SpawnScrollEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_Spawn_Scroll";

    protected override void Act(WardUse use)
    {
        use.FillField(use.ShareOf(CountFor(use.User)));
        ShowGain(use);
    }

    protected virtual int CountFor(Entity user) => value;
}
