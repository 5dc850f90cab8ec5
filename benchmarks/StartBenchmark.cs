using System.Diagnostics;
using Engine;
using Engine.Desktop;
using Game;
using Playtest;

/// <summary>How long somebody waits from the start of the program to the first picture of a scene with all its drawings. Only the first benchmark can tell.</summary>
internal static class StartBenchmark
{
    public static void Run()
    {
        using var store = new TemporaryFolder();
        using var game = new DesktopGame("Benchmark", Path.Combine(AppContext.BaseDirectory, "content"), store.Path, seed: 1);
        PaperWardGame.SetUp();
        TestScene.All.First(static scene => scene.Name == "looks").Open();
        do game.RunPicture();
        while (game.Session.Scenes.IsLoading || game.Session.Assets.IsReading || game.Session.Time.Frame < 2);
        Console.WriteLine($"start to the first picture: {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s");
    }
}
