namespace Game;

/// <summary>Makes wards of one kind. They lie there for the player, whoever made them.</summary>
public sealed class SpawnTokenScrollEffect : ActingEffect
{
    public required ScrollSO tokenScroll { get; init; }

    public override string? DeckDescKey { get; init; } = "Deck_Spawn_TokenScroll";
    public override string description => Describe(value, tokenScroll.GetEffectsByLevel(0)[0].value);
    protected override Wait Pause => Wait.Frame;

    protected override void Act(WardUse use)
    {
        use.User.BattleSystem?.ScrollSpawner.SpawnSpecificScroll(tokenScroll, use.ShareOf(value));
        ShowGain(use);
    }
}
