/*
 * Heals a percentage of the max HP that depends on the watch, then raises the event for changed
 * HP.
 */
namespace Game;

/// <summary>Heals a share of the max HP, and never nothing.</summary>
public sealed class EventEffect_HealHP : BaseMysteryEventEffect
{
    public required int normalPercent { get; init; }
    public required int abyssPercent { get; init; }

    public override string Sign => "sym-heal";

    /// <summary>
    /// 1% of 30 rounds to 0 and is lifted to 1. Healing leaves MaxHp alone, so the log can read
    /// this again afterwards.
    /// </summary>
    private int Healed => Math.Max(1, Rounding.RoundEven(OfWatch(normalPercent, abyssPercent) / 100f * Game.Saves.Run.saveStats!.MaxHp));

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [("HP_HEAL", Hearts(Healed))];

    public override Steps Apply(MysteryEventManager meeting)
    {
        var hp = Game.Saves.Run.saveStats!;
        hp.AddCurrentHp(Healed);
        Log.Info($"[미지 이벤트] 체력 {Healed} 회복 → 현재 체력: {hp.CurrentHp}");
        InfoUIEventDispatcher.NotifyHpChanged();
        yield break;
    }
}
