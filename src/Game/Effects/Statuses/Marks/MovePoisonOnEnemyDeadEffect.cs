namespace Game;

/// <summary>When the enemy in front dies, its poison moves on to another one.</summary>
public sealed class MovePoisonOnEnemyDeadEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_MovePoisonOnEnemyDead";
    protected override bool IsForPlayer => true;

    protected override void Give(WardUse use) => use.Front?.StatusMgr.AddBuff(eDebuffType.PoisonContagion, value);
}
