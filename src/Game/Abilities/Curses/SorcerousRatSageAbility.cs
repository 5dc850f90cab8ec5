/*
 * Seals up to three free wards for two turns at each prayer and keeps a running total for an
 * achievement.
 */
namespace Game;

/// <summary>Prays, and some wards are closed: shots pass through them.</summary>
public sealed class SorcerousRatSageAbility : CursingAbility
{
    private const int Wards = 3, Turns = 2, LongPrayer = 10;

    private int sealedWards;

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.Sealing, "Bind");

    protected override void Curse()
    {
        ShowSkill(1, WorkTime);
        var wards = PickFreeWards(Wards);
        if (wards.Length == 0) return;
        AudioController.PlaySound(new("curse"));
        Lay(ScrollDebuff.Seal, Turns, LightStroke.Gold, wards);
        sealedWards += wards.Length;
        // Steps of three can jump over 10, as in 3, 6, 9, 12, so an exact comparison could miss
        // it.
        if (sealedWards >= LongPrayer) AchievementManager.Unlock(eAchievement.EnemyAbilities_IlchonBeopsa_4);
    }
}
