namespace Game;

/// <summary>The first attack of a battle is stronger.</summary>
public sealed class FirstAttackBonusEffect : SingleAttackBonus
{
    protected override bool IsReady { get => IsAvailable; set => SetAvailable(value); }

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        base.Setup(player, sprite, visualUtil);
        IsReady = true;
    }
}
