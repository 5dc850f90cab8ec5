using Engine;
using Engine.Desktop;
using Game;

var content = Path.Combine(AppContext.BaseDirectory, "content");
var saves = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "PaperWard");

using var game = new DesktopGame("Paper Ward", content, saves);
var tellsAll = args.Contains("--log");
game.Session.Log.Written += (level, text) =>
{
    if (tellsAll || level >= LogLevel.Error) Console.Error.WriteLine($"{level}: {text}");
};
PaperWardGame.Start();
game.Run();
