/*
 * Lays an AbuseDebuff on the player and keeps hold of it, so that the choice of plan depends on
 * whether it still runs.
 */
namespace Game;

/// <summary>Shouts at the player, who for some turns has to pay for shots that collect many wards.</summary>
public sealed class BigFacedOgreAbility : EnemyAbilityBase
{
    private const int AbusePlan = 0, OtherPlan = 1;

    private AbuseDebuff? abuse;

    public int AbuseTurn { get; init; } = 2;
    public int AbuseDeckCount { get; init; } = 7;
    public int AbuseDamage { get; init; } = 5;

    /// <summary>
    /// CountDown destroys the debuff when its turns are used up; from then on Exists is false and
    /// the shout is planned again.
    /// </summary>
    public override int SelectPatternIndex() => abuse.Exists ? OtherPlan : AbusePlan;

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.Abuse, "Abuse", AbuseTurn, AbuseDeckCount, AbuseDamage);

    protected override void SetAbility() => _selfEnemy.OnAbilityHandler += Shout;

    private void Shout()
    {
        ShowSkill(1, 0.5f);
        AudioController.PlaySound(new("rage"));
        CameraMoxa.Shake(0.5f, 0.12f);
        _selfEnemy.PlayEffect(DeedSigns.Shout, 1);
        Player.PlayEffect(DeedSigns.Abuse, 2);
        abuse = Player.Object.Add(new AbuseDebuff { Left = AbuseTurn, Wards = AbuseDeckCount, Damage = AbuseDamage });
    }
}
