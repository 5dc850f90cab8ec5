namespace Game;

/// <summary>After a turn without an attack, the next one is stronger.</summary>
public sealed class BonusDamage : SingleAttackBonus
{
    protected override bool IsReady { get; set; }

    public override void Trigger(RelicEffectTrigger trigger, Entity? target) => IsReady |= !player!.DidAttackThisTurn;
}
