namespace Game;

/// <summary>Its user shoots without aiming.</summary>
public sealed class DisarrayDebuffEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_Apply_Disarray_MySelf";
    protected override int? AmountForEnemy(float fold) => null;

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eDebuffType.Disarray, amount);
}
