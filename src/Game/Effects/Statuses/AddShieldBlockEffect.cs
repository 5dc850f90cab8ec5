namespace Game;

/// <summary>Its user gains no shield for a while.</summary>
public sealed class AddShieldBlockEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_NoShieldThisTurn";

    /// <summary>An enemy suffers one turn for each fold, whatever the ward says.</summary>
    protected override int? AmountForEnemy(float fold) => Fold(1, fold);

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eDebuffType.ShieldBlock, amount);
}
