namespace Game;

/// <summary>Mending a seal: for a relic, or for a share of the max HP.</summary>
public sealed class EventEffect_SealDrawing : PaintingEffect
{
    public required float hpPenaltyPercent { get; init; }

    public override string Sign => "hud-sign-seal";

    /// <summary>The well also gives what the run has offered already.</summary>
    protected override IEnumerable<RelicSO> Prizes => Game.Finds.Relics;

    protected override void Punish(MysteryEventManager meeting)
    {
        var hp = Game.Saves.Run.saveStats!;
        hp.AddCurrentHp(-Rounding.RoundEven(hpPenaltyPercent * hp.MaxHp));
        meeting.Hurt();
    }
}
