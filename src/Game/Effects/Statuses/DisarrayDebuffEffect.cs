namespace Game;

/// <summary>Its user shoots without aiming.</summary>
public sealed class DisarrayDebuffEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Apply_Disarray_MySelf";
    protected override bool IsForPlayer => true;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eDebuffType.Disarray, value);
}
