namespace Game;

/// <summary>Costs its user a ward on the field.</summary>
public sealed class ConstraintsDebuffEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Apply_Constraints_MySelf";

    protected override void Give(WardUse use) => (use.User as Player)?.StatusMgr.AddBuff(eDebuffType.Constraints, value);
}
