namespace Game;

/// <summary>Strikes with a share of somebody's shield.</summary>
public sealed class ShieldDamageBurstEffect : AttackEffect
{
    /// <summary>Whose shield counts.</summary>
    public eTargetType damageSourceType { get; init; }

    public override string? DeckDescKey => damageSourceType == eTargetType.Self ? "Deck_ShieldDamageBurst_Player" : "Deck_ShieldDamageBurst_Enemy";

    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) =>
        ApplyCommonDamageBonuses(user, scrollSO, RollCritical(user, ShareOf(damageSourceType == eTargetType.Self ? user : GetTarget(EnemiesOf(user)))));

    public override int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) =>
        RollCritical(enemy, ShareOf(damageSourceType == eTargetType.Self ? enemy : enemy.BattleSystem?.Player));

    private int ShareOf(Entity? source) => source is null ? 0 : Rounding.RoundAway(value / 100f * source.ShieldPoint);

    public enum eTargetType { Self, Target }
}
