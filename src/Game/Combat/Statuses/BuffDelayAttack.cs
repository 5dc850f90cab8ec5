namespace Game;

/// <summary>Storm: strikes all foes of its bearer when it ends.</summary>
public sealed class BuffDelayAttack : StatusBase
{
    public int damage { get; init; } = 20;
    public Template? particle { get; init; }

    public override void EndEffect()
    {
        if (Owner is Player player) player.DeckEffectManager?.ExecuteDelayedAttack(this, particle);
        else if (Owner.BattleSystem is { } battle) Owner.Attack(battle.Player, damage);
    }
}
