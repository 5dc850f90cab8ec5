/*
 * Two ways in, one for the player and one for an enemy that copies the ward, settle victims,
 * amount and shield and hand them to Poison, which applies them and waits. The enemy's only victim
 * is the player.
 */
namespace Game;

/// <summary>Poisons one, some or all, sometimes its user too.</summary>
public sealed class PoisonEffect : BuffEffect
{
    private const int Everyone = -1;

    /// <summary>How many enemies; -1 means all.</summary>
    public int targetCount { get; set; } = 1;

    /// <summary>So many times somebody gets it, maybe the same enemy again.</summary>
    public bool useRandomTarget { get; init; }
    public bool includeSelf { get; init; }

    /// <summary>An enemy that is poisoned already brings shield.</summary>
    public bool useCondition { get; init; }
    public int bonusShield { get; init; }

    public override string? DeckDescKey =>
        useCondition ? "Deck_Poison_Conditional_Shield"
        : targetCount == Everyone ? includeSelf ? "Deck_Poison_All_Including_Self" : "Deck_Poison_All"
        : useRandomTarget ? "Deck_Poison_Random"
        : "Deck_Poison_Single";

    public override string description =>
        useCondition ? Describe(value, bonusShield)
        : useRandomTarget && targetCount != Everyone ? Describe(targetCount, value)
        : Describe(value);

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        var enemies = EnemiesOf(user);
        // Without a set target, only a single, not random, enemy in front can bring shield;
        // otherwise first stays null, which counts as not poisoned.
        var first = target ?? (useRandomTarget || targetCount != 1 ? null : enemies.FirstOrDefault());
        // Poison is an iterator and starts only when its steps are taken, but its arguments are
        // worked out here, so its own poison can't meet the condition.
        return Poison(user, ChooseFrom(enemies), user.RelicMgr.ModifyDebuffValue(eDebuffType.Poison, value), IsPoisoned(first) ? bonusShield : 0);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        var player = enemy.BattleSystem!.Player;
        // A random count of 3 poisons the player three times; when not random it is once, whatever
        // the count.
        var victims = Enumerable.Repeat(player, useRandomTarget ? targetCount : 1);
        return Poison(enemy, victims, Fold(value, fold), IsPoisoned(player) ? Fold(bonusShield, fold) : 0);
    }

    private IEnumerable<Entity> ChooseFrom(List<Enemy> enemies)
    {
        // The draws are made while Poison loops. With no enemies the range is empty and nothing is
        // picked.
        if (useRandomTarget) return Enumerable.Range(0, enemies.Count > 0 ? targetCount : 0).Select(_ => Rng.Pick(enemies));
        if (target is not null) return [target];
        return targetCount == Everyone ? enemies : enemies.Take(targetCount);
    }

    private Steps Poison(Entity user, IEnumerable<Entity> victims, int amount, int shield)
    {
        foreach (var victim in victims) victim.ApplyPoisonDamage(amount);
        if (includeSelf) user.ApplyPoisonDamage(amount);
        if (user.IsPlayer) user.PlayPositiveAnim(this);
        // The callers work out the shield without asking for useCondition, so this check keeps it
        // from other wards.
        if (useCondition) user.AddShield(shield);
        yield return Wait.Seconds(0.7f);
    }

    private static bool IsPoisoned(Entity? one) => one is not null && one.StatusMgr.HasDebuffType(eDebuffType.Poison);
}
