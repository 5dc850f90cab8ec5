namespace Game;

/// <summary>Strikes every enemy. What is attached is for the first one alone.</summary>
public sealed class AllEnemyAttackEffect : AttackEffect
{
    public AllEnemyAttackEffect() => HitPattern = new MultiTargetHit();

    public override string? DeckDescKey => "Deck_All_Enemies_Attack";
    public override bool AllowPierceBuff => false;
}
