namespace Game;

/// <summary>The basic ward's attack; relics and the field can make it stronger.</summary>
public sealed class BasicAttackEffect : AttackEffect
{
    public override string Description => Describe(value + GetRelicBonusDamage(BattleSystem.instance.Alive()?.Player)) + BuffsDesc();

    public override string GetStaticDescription() => base.Description;

    /// <summary>What the relics of the player, or those of the run outside battles, add to every basic attack.</summary>
    public static int GetRelicBonusDamage(Player? player)
    {
        var relic = player.Exists ? player.RelicMgr.GetRelic<BasicDamageUpEffect>()
            : GameDataManager.instance.Satchel.Relics.SelectMany(static owned => owned.Effect.Parts).OfType<BasicDamageUpEffect>().FirstOrDefault();
        return relic?.bonusDamage ?? 0;
    }

    /// <summary>The player's luck doubles what relics and the field have added, too; an enemy's doubles the ward alone.</summary>
    protected override int GetDamageAmount(WardUse use)
    {
        var gained = GetRelicBonusDamage(use.User.BattleSystem?.Player) + (use.Card?.AmplifyDamage ?? 0);
        return use.User.IsPlayer ? RollCritical(use.User, value + gained) : RollCritical(use.User, value) + gained;
    }
}
