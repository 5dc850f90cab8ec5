namespace Game;

/// <summary>Lets the pupil paint a sign by hand. Good work is worth a relic, and bad work has its price.</summary>
public abstract class PaintingEffect : BaseMysteryEventEffect
{
    public sealed override int Endings => 2;

    /// <summary>The relics that may come of it, as far as the pupil does not have them.</summary>
    protected abstract IEnumerable<RelicSO> Prizes { get; }

    /// <summary>What the log says when the pupil has them all.</summary>
    protected virtual string NothingLeft => "획득 가능한 유물이 없습니다.";

    public sealed override Steps Apply(MysteryEventManager meeting)
    {
        var painting = PaintingGame.Make(Sign);
        meeting.Cover(painting);
        yield return Wait.Until(() => painting.Result is not null);
        meeting.Ending = painting.Result == true ? 0 : 1;
        if (meeting.Ending == 0) Reward(meeting);
        else Punish(meeting);
    }

    protected abstract void Punish(MysteryEventManager meeting);

    protected virtual void Reward(MysteryEventManager meeting, RelicSO prize) => EventEffect_AcquireRelic.Give(meeting, prize);

    private void Reward(MysteryEventManager meeting)
    {
        List<RelicSO> prizes = [.. Prizes.Except(Game.Satchel.Relics)];
        if (prizes.Count > 0) Reward(meeting, Rng.Pick(prizes));
        else Log.Warning(NothingLeft);
    }
}
