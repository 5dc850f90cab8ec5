namespace Game;

/// <summary>Poison for every enemy at the start of a battle, and more of it with relics that strengthen poison.</summary>
public sealed class ApplyPoisonToAllOnFirstTurnEffect : BaseStartBattleEffect
{
    public int baseAmount { get; init; }

    public override void ApplyEffect()
    {
        var amount = player!.RelicMgr.ModifyDebuffValue(eDebuffType.Poison, baseAmount);
        foreach (var enemy in player.BattleSystem!.AliveEnemies) enemy.ApplyPoisonDamage(amount);
    }
}
