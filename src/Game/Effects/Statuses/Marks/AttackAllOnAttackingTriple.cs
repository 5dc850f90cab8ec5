namespace Game;

/// <summary>The third hit on the enemy in front bursts over its whole side.</summary>
public sealed class AttackAllOnAttackingTriple : BuffEffect
{
    public override string? DeckDescKey => "Deck_AttackAllOnAttackingTriple";

    protected override void Give(WardUse use) => use.Front?.StatusMgr.AddBuff(eDebuffType.DelayedBlast, 3, value);
}
