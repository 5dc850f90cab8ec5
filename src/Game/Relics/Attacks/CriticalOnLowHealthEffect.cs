namespace Game;

/// <summary>Critical attacks while the player's HP are low; with very few HP they do not run out.</summary>
public sealed class CriticalOnLowHealthEffect : BaseDynamicEffectOnLowHealth
{
    /// <summary>The status to which the relic has added a charge.</summary>
    private StatusBase? charged;

    public eBuffType buffTypeToGrant { get; init; } = eBuffType.GuaranteedCritical;

    public override void ApplyEffect() => charged = player!.StatusMgr.AddBuff(buffTypeToGrant, 1, player);
    public override void RemoveEffect() => player!.StatusMgr.TakeBack(charged);
}
