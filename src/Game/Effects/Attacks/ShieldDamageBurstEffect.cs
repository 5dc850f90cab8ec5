namespace Game;

/// <summary>Strikes with a share of somebody's shield.</summary>
public sealed class ShieldDamageBurstEffect : AttackEffect
{
    /// <summary>Whose shield counts.</summary>
    public eTargetType damageSourceType { get; init; }

    public override string? DeckDescKey => damageSourceType == eTargetType.Self ? "Deck_ShieldDamageBurst_Player" : "Deck_ShieldDamageBurst_Enemy";

    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) => throw new NotImplementedException();

    public enum eTargetType { Self, Target }
}
