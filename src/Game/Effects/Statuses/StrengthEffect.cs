namespace Game;

/// <summary>Gives power.</summary>
public sealed class StrengthEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_Add_Strength";

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.Strength, amount);
}
