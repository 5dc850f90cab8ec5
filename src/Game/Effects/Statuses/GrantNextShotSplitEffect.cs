namespace Game;

/// <summary>The next shot splits at the ward it hits.</summary>
public sealed class GrantNextShotSplitEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_NextShotSplit";
    protected override Wait Pause => Wait.Frame;

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.NextShotSplit, amount);
}
