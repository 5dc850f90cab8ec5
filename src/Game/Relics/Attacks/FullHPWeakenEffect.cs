namespace Game;

/// <summary>Whoever is attacked in full health is vulnerable, and so to this attack already.</summary>
public sealed class FullHPWeakenEffect : BaseRelicEffect
{
    public int debuffAmount { get; init; }

    public override void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        if (trigger != RelicEffectTrigger.OnAttack || target is not Enemy { IsFullHealth: true }) return;
        if (target.StatusMgr.AddBuff(eDebuffType.Vulnerable, debuffAmount) is not null) PlayRelicIconEffect();
    }
}
