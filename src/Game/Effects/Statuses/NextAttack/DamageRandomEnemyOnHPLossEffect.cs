namespace Game;

/// <summary>HP that the player loses in its own turn strike somebody.</summary>
public sealed class DamageRandomEnemyOnHPLossEffect : BuffEffect
{
    /// <summary>In turns.</summary>
    public int durationTurn { get; init; } = 2;

    public override string? DeckDescKey => "Deck_DamageRandomEnemyOnHPLoss";
    public override string description => Describe(durationTurn, value);

    protected override void Give(WardUse use) => (use.User as Player)?.StatusMgr.AddBuff(eBuffType.DamageRandomEnemyOnHPLoss, value, durationTurn);
}
