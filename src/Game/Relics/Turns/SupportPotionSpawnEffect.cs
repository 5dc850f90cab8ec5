namespace Game;

/// <summary>A spare flask on the field in every turn, for whoever throws flasks.</summary>
public sealed class SupportPotionSpawnEffect : BaseRelicEffect
{
    public override void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        if (trigger != RelicEffectTrigger.PlayerTurnStart || player?.WeaponBehavior?.WeaponData is not PotionWeaponData potions) return;
        potions.SpawnSupportPotion();
        PlayRelicIconEffect();
    }
}
