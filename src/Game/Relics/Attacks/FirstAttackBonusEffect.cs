namespace Game;

/// <summary>The first attack of a battle is stronger.</summary>
public sealed class FirstAttackBonusEffect : SingleAttackBonus
{
    protected override bool IsReady
    {
        get => IsAvailable;
        set
        {
            SetAvailable(value);
            if (!value) Log.Info($"[파괴의 인장] 첫 공격 피해 +{bonusDamage} 적용됨");
        }
    }

    protected override void Join(Player player) => IsReady = true;
}
