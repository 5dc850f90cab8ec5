namespace Playtest;

/// <summary>The run that most scenes and tests need: its pupil has just set out, and nothing has happened yet.</summary>
public static class FirstRun
{
    /// <summary>Begins it in the first slot, in the place of one that is there.</summary>
    public static GameDataManager Begin(int watch = 0)
    {
        var game = GameDataManager.instance;
        game.Saves.Select(0);
        game.Run.Begin(game.Catalogue.Characters[0], watch);
        return game;
    }
}
