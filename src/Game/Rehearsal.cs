namespace Game;

/// <summary>
/// What runs for the first time takes long. So a game that nobody sees or hears goes ahead of the player's, on another core: to the title, on to the
/// map and its book, and into a battle.
/// </summary>
public static class Rehearsal
{
    /// <summary>To be called first of all: it then plays while the window opens.</summary>
    public static Task Begin(string contentFolder) => Task.Run(() => Play(contentFolder));

    private static void Play(string contentFolder)
    {
        using var session = new Session(new Platform { ContentFolder = contentFolder, Store = new KeyValueStore("") }, seed: 0);
        PaperWardGame.Start();
        Run(session, frames: 30);

        var game = GameDataManager.instance;
        game.Saves.Select(0);
        game.Run.Begin(game.Catalogue.Characters[0]);
        game.Saves.Slot.SetCharacterTutorialCompleted();
        Scenes.Load(GameDataManager.MapScene);
        Run(session, frames: 60);
        Scenes.FindFirst<BIP_RightManager>()!.bip_CollectionBtn.Click();
        Run(session, frames: 60);
        Scenes.Load(BattleScene.Name);
        Run(session, frames: 300);
    }

    private static void Run(Session session, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            session.Update();
            session.Screen.Compose();
        }
    }
}
