namespace Game;

/// <summary>Shows the poison that the bearer's next attack ward will give. The bearer's <see cref="PlayerStateManager"/> knows what it gives.</summary>
public sealed class BuffNextAttackPoison : StatusBase
{
    public override void OnApply(int value, object? extraData) => BaseValue += value;

    public override void OnRemove() => Owner.PlayerStateManager?.ConsumePoisonOnNextAttack();
}
