/*
 * Calls Hurt whenever the player's shield handler fires, until CountDown has used up the turns at
 * the starts of the enemies' turn.
 */
namespace Game;

/// <summary>Every gain of shield costs HP.</summary>
public sealed class KarmaDebuff : BaseAbilityDebuff
{
    public required int Damage { get; init; }

    protected override DescInfo Describe() => EnemyAbilityBase.Describe(eAbilityType.Karma, "Karma", "KarmaDebuff", [Damage, Left]);

    protected override void OnEnable()
    {
        Battle.OnEnemyStartHandler += CountDown;
        Player.OnGetShieldHandler += Judge;
    }

    protected override void OnDisable()
    {
        Battle.OnEnemyStartHandler -= CountDown;
        Player.OnGetShieldHandler -= Judge;
    }

    /// <summary>
    /// The amount gained is not asked: a small shield costs as much as a large one.
    /// </summary>
    private void Judge() => Hurt(Damage, 0.1f);
}
