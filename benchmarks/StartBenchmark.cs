using System.Diagnostics;
using Engine;
using Engine.Desktop;
using Game;
using Playtest;

/// <summary>How long somebody waits from the start of the program until the title appears, with all its drawings. Only the first benchmark can tell, and only for one language.</summary>
internal static class StartBenchmark
{
    /// <param name="language">Its code. Some write the name of the game in letters of their own, or need large fonts.</param>
    public static void Run(string language)
    {
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        _ = Rehearsal.Begin(content);
        using var store = new TemporaryFolder();
        using var game = new DesktopGame("Benchmark", content, store.Path, seed: 1);
        // Not the very first start: in a window, as a screen without a window manager takes seconds to refuse anything else, and after the first lesson.
        var settings = new SettingData
        {
            gameVersion = GameVersion.Text,
            languageDropdownValue = Array.FindIndex(Localisation.Languages, known => known.Code == language),
            screenDropdownValue = Array.IndexOf(GameSettingManager.ScreenModes, WindowMode.Windowed),
        };
        game.Session.Store.Set(Saves.KeyOf(SaveKey.Setting), RecordText.Write(settings));
        PaperWardGame.Start();
        do game.RunPicture();
        while (game.Session.Scenes.Active.Name != GameDataManager.TitleScene || game.Session.Scenes.IsLoading || game.Session.Assets.IsReading);
        Console.WriteLine($"start to the title in {game.Session.Texts.Language}: {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s");
        OpenBook(game);
    }

    /// <summary>The first time is the longest. It comes a few seconds after the start, on the map.</summary>
    private static void OpenBook(DesktopGame game)
    {
        const int Frames = 120;
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalSeconds < 3;) game.RunPicture();
        new MapSetup().Open();
        for (var i = 0; i < Frames; i++) game.RunPicture();

        var longest = 0.0;
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            if (i == 0) game.Session.Scenes.FindFirst<BIP_RightManager>()!.bip_CollectionBtn.Click();
            game.Session.Update();
            game.Window.Draw(game.Session.Screen.Compose());
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            game.Window.Swap();
        }
        Console.WriteLine($"first look into the book: up to {longest:0} ms a frame");
    }
}
