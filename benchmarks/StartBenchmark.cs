using System.Diagnostics;
using Engine;
using Engine.Desktop;
using Game;
using Playtest;

/// <summary>How long somebody waits from the start of the program until the title appears, with all its drawings. Only the first benchmark can tell.</summary>
internal static class StartBenchmark
{
    public static void Run()
    {
        using var store = new TemporaryFolder();
        using var game = new DesktopGame("Benchmark", Path.Combine(AppContext.BaseDirectory, "content"), store.Path, seed: 1);
        // Not the very first start: in a window, as a screen without a window manager takes seconds to refuse anything else, and after the first lesson.
        var settings = new SettingData { gameVersion = GameVersion.Text, screenDropdownValue = Array.IndexOf(GameSettingManager.ScreenModes, WindowMode.Windowed) };
        game.Session.Store.Set(Saves.KeyOf(SaveKey.Setting), RecordText.Write(settings));
        PaperWardGame.Start();
        do game.RunPicture();
        while (game.Session.Scenes.Active.Name != GameDataManager.TitleScene || game.Session.Scenes.IsLoading || game.Session.Assets.IsReading);
        Console.WriteLine($"start to the title: {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s");
    }
}
