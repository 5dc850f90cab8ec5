namespace Game;

/// <summary>The enemy in front is poisoned whenever the user loses HP.</summary>
public sealed class PoisonOnPlayerTakeDamage : BuffEffect
{
    public override string? DeckDescKey => "Deck_PoisonOnPlayerTakeDamage";

    protected override void Give(WardUse use) => use.Front?.StatusMgr.AddBuff(eDebuffType.PainRebound, value, use.User);
}
