namespace Game;

/// <summary>A lantern burns from the start of a battle, before the first turn.</summary>
public sealed class SummonWispOnBattleStartEffect : BaseStartBattleEffect
{
    public int summonDuration { get; init; }
    public int damage { get; init; }

    public override void ApplyEffect() { }

    protected override void Join(Player player) => player.DeckEffectManager?.SummonWisp(player, summonDuration, damage);
}
