namespace Game;

/// <summary>Critical attacks while the player's HP are low; with very few HP they do not run out.</summary>
public sealed class CriticalOnLowHealthEffect : BaseDynamicEffectOnLowHealth
{
    public eBuffType buffTypeToGrant { get; init; } = eBuffType.GuaranteedCritical;

    public override void ApplyEffect() => player!.StatusMgr.AddBuff(buffTypeToGrant, 1, player);
    public override void RemoveEffect() => player!.StatusMgr.RemoveBuff(buffTypeToGrant);
}
