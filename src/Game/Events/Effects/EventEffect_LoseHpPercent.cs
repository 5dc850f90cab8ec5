namespace Game;

/// <summary>Takes a share of the HP. Who has none left does not leave the meeting.</summary>
public class EventEffect_LoseHpPercent : BaseMysteryEventEffect
{
    public required int percent { get; init; }
    public required int abyssPercent { get; init; }

    /// <summary>The share is that of the current HP, not of the max HP.</summary>
    public bool isBasedOnCurrentHp { get; init; }

    public override string Sign => "hud-heart";

    /// <summary>The pupil has no more than that.</summary>
    public bool IsDeadly => HpLoss >= Game.Saves.Run.saveStats!.CurrentHp;

    protected float Share => OfWatch(percent, abyssPercent) / 100f;

    private int HpLoss => Loss(Game.Saves.Run.saveStats!);

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) =>
        [("HP_LOSS", Hearts(HpLoss)), ("HP_LEFT", Hearts(Game.Saves.Run.saveStats!.CurrentHp - HpLoss))];

    public override Steps Apply(MysteryEventManager meeting)
    {
        var (hp, loss) = (Game.Saves.Run.saveStats!, HpLoss);
        hp.AddCurrentHp(-loss);
        Log.Info($"[미지 이벤트] 체력 {loss} 감소 → 남은 체력: {hp.CurrentHp}");
        meeting.Hurt();
        yield break;
    }

    protected virtual int Loss(SaveStats hp) => Rounding.RoundAway(Share * (isBasedOnCurrentHp ? hp.CurrentHp : hp.MaxHp));
}

/// <summary>Leaves no more HP than a share of the max HP. Who has less loses nothing.</summary>
public sealed class EventEffect_SetHpPercent : EventEffect_LoseHpPercent
{
    protected override int Loss(SaveStats hp) => Math.Max(0, hp.CurrentHp - Rounding.RoundEven(Share * hp.MaxHp));
}
