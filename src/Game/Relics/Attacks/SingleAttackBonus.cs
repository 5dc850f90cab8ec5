namespace Game;

/// <summary>Strengthens one attack of the player, the next one after the relic is ready.</summary>
public abstract class SingleAttackBonus : BaseRelicEffect, IAttackModifier
{
    public int bonusDamage { get; init; }

    protected abstract bool IsReady { get; set; }

    public int ModifyAttack(int baseDamage, Entity? target)
    {
        if (!IsReady) return baseDamage;
        if (target.Exists)
        {
            IsReady = false;
            PlayRelicIconEffect();
            player!.StatusChanged(); // numbers that were shown with the bonus
        }
        return baseDamage + bonusDamage;
    }
}
