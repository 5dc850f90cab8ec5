/*
 * Leaves the choice and the change of the wards to the spawner. The use's share scales both
 * numbers, so a smaller share reaches fewer wards and strengthens them less.
 */
namespace Game;

/// <summary>Turns wards on the field into strong basic ones.</summary>
public sealed class ChangeRandomScrollsEffect : ActingEffect
{
    public int targetCount { get; init; } = 5;
    public int amplifyValue { get; init; } = 2;

    public override string? DeckDescKey => "Deck_ChangeRandomScrolls";
    public override string description => Describe(targetCount, amplifyValue);

    protected override void Act(WardUse use)
    {
        use.User.BattleSystem?.ScrollSpawner.TurnIntoBasics(use.ShareOf(targetCount), use.ShareOf(amplifyValue));
        ShowGain(use);
    }
}
