/*
 * Reduces the damage of its recipients in two separate iterators, one for the player's use and one
 * for an enemy's. Both read the chills condition first, apply the reduction next and hand out the
 * extra last.
 */
namespace Game;

/// <summary>Makes somebody strike less hard. When that one shivered already, it may call wards as well.</summary>
public sealed class ChillEffect : BuffEffect
{
    public TargetType targetType { get; init; }
    public bool useCondition { get; init; }
    public int createScrollCount { get; init; }

    /// <summary>The share of the damage that is left.</summary>
    public float reduceAmount { get; init; } = 0.8f;

    public override string? DeckDescKey => targetType switch
    {
        TargetType.Player => "Deck_Apply_Chills_MySelf",
        TargetType.AllEnemies => "Deck_Apply_Chills_AllEnemies",
        _ => useCondition ? "Deck_Apply_Chills_Conditional" : "Deck_Apply_Chills",
    };

    public override string description => Describe(value, createScrollCount);

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        // Without enemies the whole effect ends here, even when targetType is the player.
        if (EnemiesOf(user) is not [var first, ..]) yield break;
        // Read before the loop below, so that only chills from before this use count. A set target
        // is checked in preference to the first enemy.
        var callsWards = useCondition && (target ?? first).StatusMgr.HasDebuffType(eDebuffType.Chills);
        foreach (var one in RecipientsOf(user, targetType)) one.ApplyDamageReduction(value, reduceAmount, user);
        user.PlayPositiveAnim(this);
        if (callsWards) user.BattleSystem?.ScrollSpawner.RequestSpawn(createScrollCount);
        yield return Wait.Seconds(delay);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        var battle = enemy.BattleSystem!;
        // An enemy's use checks the player's chills whatever targetType says, and its reward is
        // obstacles instead of wards.
        var makesObstacles = useCondition && battle.Player.StatusMgr.HasDebuffType(eDebuffType.Chills);
        // Turns and obstacles grow with the fold, while reduceAmount stays as it is.
        RecipientOf(enemy, targetType).ApplyDamageReduction(Fold(value, fold), reduceAmount, enemy);
        if (makesObstacles) battle.CreateObstacles(Fold(createScrollCount, fold));
        yield return Wait.Seconds(delay);
    }
}
