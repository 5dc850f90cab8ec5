namespace Game;

/// <summary>Mending a seal: for a relic, or for a share of the max HP.</summary>
public sealed class EventEffect_SealDrawing : PaintingEffect
{
    public required float hpPenaltyPercent { get; init; }

    public override string Sign => "hud-sign-seal";

    /// <summary>The well also gives what the run has offered already.</summary>
    protected override IEnumerable<RelicSO> Prizes => Game.Finds.Relics;

    protected override string NothingLeft => "[봉인진 성공] " + base.NothingLeft;

    private int Penalty => Rounding.RoundEven(hpPenaltyPercent * Game.Saves.Run.saveStats!.MaxHp);

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [("HP_LOSS", Hearts(Penalty))];

    protected override void Reward(MysteryEventManager meeting, RelicSO prize)
    {
        base.Reward(meeting, prize);
        Log.Info($"[봉인진 성공] 유물 획득: {prize.DisplayName}");
    }

    protected override void Punish(MysteryEventManager meeting)
    {
        var hp = Game.Saves.Run.saveStats!;
        hp.AddCurrentHp(-Penalty);
        Log.Info($"[봉인진 실패] 체력 {Penalty} 감소 (현재: {hp.CurrentHp})");
        meeting.Hurt();
    }
}
