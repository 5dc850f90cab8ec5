namespace Game;

/// <summary>Power for the battle, at the price of fewer wards in every turn.</summary>
public sealed class AllScrollDamageUpEffect : BaseStartBattleEffect
{
    public int addStrength { get; init; }

    /// <summary>How many wards do not come.</summary>
    public int spawnReduce { get; init; }

    /// <summary>It takes its price to the end.</summary>
    public override bool IsAvailable => true;

    public override void ApplyEffect() => player!.StatusMgr.AddBuff(eBuffType.Strength, addStrength);

    protected override void Join(Player player) => player.BattleSystem?.ScrollSpawner.SetRelicRespawnReduction(spawnReduce);
}
