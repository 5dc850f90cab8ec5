namespace Game;

/// <summary>The basic ward's attack; relics and the field can make it stronger.</summary>
public sealed class BasicAttackEffect : AttackEffect, IDynamicDescription
{
    public override string Description => GetDynamicDescription(null);

    public override string GetDynamicDescription(Scroll? scroll) =>
        Describe(value + GetRelicBonusDamage(BattleSystem.instance.Alive()?.Player) + (scroll?.GetAmplifyBonus() ?? 0)) + BuffsDesc();

    public string GetStaticDescription() => base.Description;

    /// <summary>What the relics of the player, or those of the run outside battles, add to every basic attack.</summary>
    public int GetRelicBonusDamage(Player? player) => 0;

    public override int ApplyCommonDamageBonuses(Player user, ScrollSO? scrollSO, int initialDamage) =>
        initialDamage + GetRelicBonusDamage(user) + AmplificationOf(scrollSO);

    public override int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) =>
        base.GetDamageAmount(enemy, scrollSO) + GetRelicBonusDamage(enemy.BattleSystem?.Player) + AmplificationOf(scrollSO);

    private static int AmplificationOf(ScrollSO? scrollSO) =>
        GameDataManager.instance.CurrentlyExecutingDeck is { } deck && deck.SO == scrollSO ? deck.AmplifyDamage : 0;
}
