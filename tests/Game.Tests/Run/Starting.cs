namespace Game.Tests;

internal static class Starting
{
    public static bool ReachesTitle(this PlayedGame game) => game.RunUntil(() => game.Session.Scenes.Active.Name == GameDataManager.TitleScene, 5);

    /// <summary>Ends the program as a power cut would: nobody is told, nothing more is written.</summary>
    public static void Kill(this PlayedGame game) => game.Session.Store.Dispose();
}
