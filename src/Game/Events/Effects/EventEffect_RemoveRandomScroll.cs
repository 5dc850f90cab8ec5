namespace Game;

/// <summary>Burns a ward. Those that the answer has already touched are spared.</summary>
public sealed class EventEffect_RemoveRandomScroll : BaseMysteryEventEffect
{
    public override string Sign => "map-upgrade";

    public override Steps Apply(MysteryEventManager meeting)
    {
        List<DeckData> wards = [.. Game.Satchel.Wards.GetSpareScrollDecks().Except(meeting.Touched)];
        if (wards.Count == 0) yield break;
        var burned = Rng.Pick(wards);
        meeting.Touched.Add(burned);
        Game.Satchel.Remove(burned);
        meeting.Show((panel, onSeen) => panel.SetupForRemoveResult(burned, onSeen));
    }
}
