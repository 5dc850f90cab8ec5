/*
 * Lowers the max HP by a rounded percentage of itself, which depends on the watch, and the
 * answer's text names the same loss beforehand.
 */
namespace Game;

/// <summary>Takes a share of the max HP for good.</summary>
public sealed class EventEffect_DecreaseMaxHp : BaseMysteryEventEffect
{
    public required int reducePercent { get; init; }
    public required int abyssOverrideReducePercent { get; init; }

    public override string Sign => "hud-heart";

    private int Loss => Rounding.RoundEven(OfWatch(reducePercent, abyssOverrideReducePercent) / 100f * Game.Saves.Run.saveStats!.MaxHp);

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [("MAXHP_LOSS", Hearts(Loss))];

    public override Steps Apply(MysteryEventManager meeting)
    {
        var (hp, loss) = (Game.Saves.Run.saveStats!, Loss);
        // Loss is read once, before this line, because it follows MaxHp: 10% of 70 is 7, but read
        // again at 63 it would be 6.
        hp.AddMaxHp(-loss);
        Log.Info($"[미지 이벤트] MaxHp -{loss} → MaxHp: {hp.MaxHp}, CurrentHp: {hp.CurrentHp}");
        meeting.Hurt();
        yield break;
    }
}
