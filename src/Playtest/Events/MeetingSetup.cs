namespace Playtest;

/// <summary>How a strange meeting begins. It happens only when its conditions hold.</summary>
public sealed record MeetingSetup(int Event)
{
    public string Pupil { get; init; } = "Wren";

    /// <summary>From 0. What happens in one act only begins in that one.</summary>
    public int Act { get; init; }
    public string? Deck { get; init; }
    public string? Relics { get; init; }
    public int? Hp { get; init; }
    public int Coins { get; init; } = 100;
    public int Watch { get; init; }

    /// <summary>Whatever else shall be different, right before it begins.</summary>
    public Action<GameDataManager>? Arrange { get; init; }

    /// <summary>Begins a run in the first slot, in the place of one that is there, and enters the meeting.</summary>
    public void Open() => new BattleSetup
    {
        Scene = MysteryEventScene.Name, Node = NodeType.Event, Pupil = Pupil, Deck = Deck, Relics = Relics, Hp = Hp, Watch = Watch,
        Act = GameDataManager.instance.Catalogue.Events.Find(meeting => meeting.ID == Event)?.Act ?? Act,
        Arrange = game =>
        {
            (game.Saves.Map!.preMysteryEventID, game.Saves.Run.gold) = (Event, Coins);
            Arrange?.Invoke(game);
        },
    }.Open();
}
