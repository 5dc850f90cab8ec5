namespace Game;

/// <summary>A lantern burns from the start of a battle, before the first turn.</summary>
public sealed class SummonWispOnBattleStartEffect : BaseStartBattleEffect
{
    public int summonDuration { get; init; }
    public int damage { get; init; }

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        base.Setup(player, sprite, visualUtil);
        player?.DeckEffectManager?.SummonWisp(player, summonDuration, damage);
    }

    public override void ApplyEffect() { }
}
