namespace Game;

/// <summary>The first attack of a battle is stronger.</summary>
public sealed class FirstAttackBonusEffect : SingleAttackBonus
{
    protected override bool IsReady { get => IsAvailable; set => SetAvailable(value); }

    protected override void Join(Player player) => IsReady = true;
}
