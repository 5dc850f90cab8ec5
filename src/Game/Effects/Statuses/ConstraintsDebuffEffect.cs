namespace Game;

/// <summary>Costs its user a ward on the field.</summary>
public sealed class ConstraintsDebuffEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_Apply_Constraints_MySelf";
    protected override int? AmountForEnemy(float fold) => null;

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eDebuffType.Constraints, amount);
}
