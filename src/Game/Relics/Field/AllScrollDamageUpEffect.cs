namespace Game;

/// <summary>Power for the battle, at the price of fewer wards in every turn.</summary>
public sealed class AllScrollDamageUpEffect : BaseRelicEffect
{
    public int addStrength { get; init; }

    /// <summary>How many wards do not come.</summary>
    public int spawnReduce { get; init; }

    protected override void Join(Player player)
    {
        player.BattleSystem?.ScrollSpawner.SetRelicRespawnReduction(spawnReduce);
        player.StatusMgr.AddBuff(eBuffType.Strength, addStrength);
    }
}
