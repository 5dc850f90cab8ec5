/*
 * Gives the player strengthBonus as power when told of PlayerTurnEnd, unless the player attacked
 * during that turn.
 */
namespace Game;

/// <summary>Power for a turn without an attack.</summary>
public sealed class NoAttackStrengthEffect : BaseRelicEffect
{
    public int strengthBonus { get; init; }

    public override void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        if (trigger != RelicEffectTrigger.PlayerTurnEnd || player!.DidAttackThisTurn) return;
        player.AddPower(strengthBonus);
        PlayRelicIconEffect();
    }
}
