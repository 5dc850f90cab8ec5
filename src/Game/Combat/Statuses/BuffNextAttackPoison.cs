namespace Game;

/// <summary>Shows the poison that the bearer's next attack ward will give. The bearer's <see cref="PlayerStateManager"/> knows what it gives.</summary>
public sealed class BuffNextAttackPoison : StatusBase
{
    public override void OnApply(int value, object? extraData) => BaseValue += value;

    /// <summary>A foe keeps what it gave, so its poison grows with every grant.</summary>
    public override void OnRemove()
    {
        if (Owner.IsPlayer) Owner.PlayerStateManager?.ConsumePoisonOnNextAttack();
    }
}
