namespace Game;

/// <summary>Mending a seal: for a relic, or for a share of the max HP.</summary>
public sealed class EventEffect_SealDrawing : PaintingEffect
{
    public required float hpPenaltyPercent { get; init; }

    public override string Sign => "hud-sign-seal";

    /// <summary>The well also gives what the run has offered already.</summary>
    protected override IEnumerable<RelicSO> Prizes => Game.Finds.Relics;

    private int Penalty => Rounding.RoundEven(hpPenaltyPercent * Game.Saves.Run.saveStats!.MaxHp);

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [("HP_LOSS", Hearts(Penalty))];

    protected override void Punish(MysteryEventManager meeting)
    {
        Game.Saves.Run.saveStats!.AddCurrentHp(-Penalty);
        meeting.Hurt();
    }
}
