namespace Playtest;

/// <summary>How far a run has come when its map is opened.</summary>
public sealed record MapSetup
{
    public string Pupil { get; init; } = "Wren";
    public int Act { get; init; }

    /// <summary>Places entered so far.</summary>
    public int Steps { get; init; }

    /// <summary>The last of them is done.</summary>
    public bool IsCleared { get; init; } = true;

    /// <summary>Whatever else shall be different, before a scene opens.</summary>
    public Action<GameDataManager>? Arrange { get; init; }

    /// <summary>Begins a run in the first slot, and opens its map.</summary>
    public void Open()
    {
        Begin();
        Scenes.Load(GameDataManager.MapScene);
    }

    /// <summary>Only begins the run, for a scene that is somewhere on the way.</summary>
    public void Begin()
    {
        var game = GameDataManager.instance;
        var (saves, run) = (game.Saves, game.Run);
        saves.Select(0);
        var pupil = Names.Find(Pupil, game.Catalogue.Characters);
        saves.Slot.characterTutorial[pupil.ID] = true; // the first battle is like any other
        run.Begin(pupil);
        for (var act = 0; act < Act; act++) run.EndAct();
        run.TakeMap(MapGenerator.GetMap(game.Catalogue.Maps[Act]));
        for (var step = 1; step <= Steps; step++)
        {
            run.EnterNode(saves.Map!.nodes.First(saves.Map.IsOpen));
            if (step < Steps || IsCleared) run.ClearNode();
        }
        Arrange?.Invoke(game);
    }
}
