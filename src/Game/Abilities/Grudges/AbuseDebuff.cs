/*
 * Checks the player's collected total when the player's turn ends and calls Hurt if it reaches
 * Wards, while CountDown uses up Left at each start of the enemies' turn.
 */
namespace Game;

/// <summary>A shot that collects many wards costs HP when the turn ends.</summary>
public sealed class AbuseDebuff : BaseAbilityDebuff
{
    public required int Wards { get; init; }
    public required int Damage { get; init; }

    protected override DescInfo Describe() => EnemyAbilityBase.Describe(eAbilityType.Abuse, "Abuse", "AbuseDebuff", [Wards, Damage, Left]);

    protected override void OnEnable()
    {
        Battle.OnEnemyStartHandler += CountDown;
        Battle.OnMyTurnEnded += Judge;
    }

    protected override void OnDisable()
    {
        // Without this the battle's events would go on calling a debuff that has ended.
        Battle.OnEnemyStartHandler -= CountDown;
        Battle.OnMyTurnEnded -= Judge;
    }

    private void Judge()
    {
        if (Player.ScrollCollector!.TotalCollectCount >= Wards) Hurt(Damage, 0.5f);
    }
}
