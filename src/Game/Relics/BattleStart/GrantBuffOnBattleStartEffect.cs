namespace Game;

/// <summary>A status at the start of a battle.</summary>
public sealed class GrantBuffOnBattleStartEffect : LendableStartEffect
{
    public eBuffType buffTypeToGrant { get; init; }
    public int buffAmount { get; init; }

    public override void ApplyEffect() => player!.StatusMgr.AddBuff(buffTypeToGrant, buffAmount, player);
}
