/*
 * Lays one of two debuffs on the player: karma if none is running when the plan is chosen,
 * otherwise silence. The choice is kept in isSilencing, which the description and Accuse share.
 */
namespace Game;

/// <summary>Lets the player pay for every shield, and while it does, takes the word from the first ward of the next shots.</summary>
public sealed class SpiritOfBetrayedInnocenceAbility : EnemyAbilityBase
{
    private KarmaDebuff? karma;
    private SilenceDebuff? silence;
    private bool isSilencing;

    public int KarmaTurn { get; init; } = 2;
    public int KarmaDamage { get; init; } = 2;

    public override int SelectPatternIndex()
    {
        // Fixed here because karma may run out before Accuse is called, and the deed must match
        // what was announced.
        isSilencing = karma.Exists;
        return base.SelectPatternIndex();
    }

    public override DescInfo GetDescInfo(int step) => isSilencing
        ? Describe(eAbilityType.Silence, "Silence")
        : Describe(eAbilityType.Karma, "Karma", KarmaTurn, KarmaDamage);

    protected override void SetAbility() => _selfEnemy.OnAbilityHandler += Accuse;

    private void Accuse()
    {
        ShowSkill(isSilencing ? 2 : 1, 0.5f);
        AudioController.PlaySound(new("curse"));
        Player.PlayEffect(isSilencing ? DeedSigns.Silence : DeedSigns.Karma, 2);
        if (!isSilencing) karma = Player.Object.Add(new KarmaDebuff { Left = KarmaTurn, Damage = KarmaDamage });
        else if (silence.Exists) silence.Prolong(1);
        else silence = Player.Object.Add(new SilenceDebuff { Left = 1 });
    }
}
