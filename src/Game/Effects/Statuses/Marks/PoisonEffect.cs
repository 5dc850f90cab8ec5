/*
 * Give settles one amount, notes whether the enemy is poisoned beforehand, then poisons the
 * victims, the user if asked, and at last adds the shield. Victims decides who they are: random
 * draws, the one just hit, or the first from the front.
 */
namespace Game;

/// <summary>Poisons one, some or all, sometimes its user too.</summary>
public sealed class PoisonEffect : BuffEffect
{
    private const int Everyone = -1;

    /// <summary>How many enemies; -1 means all.</summary>
    public int targetCount { get; init; } = 1;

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

    protected override Wait Pause => Wait.Seconds(0.7f);

    protected override void Give(WardUse use)
    {
        // A player's amount comes from its relics and leaves the share out; for other users the
        // share scales the value.
        var amount = use.User is Player player ? player.RelicMgr.ModifyDebuffValue(eDebuffType.Poison, value) : use.ShareOf(value);
        // Asked before the loop, so that poison from this very use can't meet the condition.
        var findsPoison = useCondition && !useRandomTarget && targetCount == 1
            && use.Recipients(TargetType.SingleEnemy).Any(static one => one.StatusMgr.HasDebuffType(eDebuffType.Poison));
        foreach (var victim in Victims(use))
        {
            if (use.User.IsPlayer && !use.Target.Exists) Pour(use.User, victim);
            victim.ApplyPoisonDamage(amount);
        }
        if (includeSelf) use.User.ApplyPoisonDamage(amount);
        if (findsPoison) use.User.AddShield(use.ShareOf(bonusShield));
    }

    private static void Pour(Entity user, Entity victim)
    {
        LightStroke.Show(LightStroke.Green, user.Middle, victim.Middle);
        victim.PlayEffect(Landings.Poison, 1);
    }

    private IEnumerable<Entity> Victims(WardUse use)
    {
        var rivals = use.Rivals;
        // Each draw is made as the loop reaches it, so a count of 3 may pick one enemy twice.
        // Without rivals the range is empty and nothing is picked.
        if (useRandomTarget) return Enumerable.Range(0, rivals.Count > 0 ? targetCount : 0).Select(_ => Rng.Pick(rivals));
        // Whoever was hit comes before the count: even with -1 only that one is poisoned.
        if (use.Target.Exists) return [use.Target];
        return targetCount == Everyone ? rivals : rivals.Take(targetCount);
    }
}
