using Engine;
using Engine.Desktop;
using Game;

var content = Path.Combine(AppContext.BaseDirectory, "content");
var saves = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "PaperWard");

_ = Rehearsal.Begin(content);
using var game = new DesktopGame("Paper Ward", content, saves);
var log = game.Session.Log;
if (!game.Session.Store.IsTaken) LogFile.Keep(log, saves);
var tellsAll = args.Contains("--log");
log.Written += (level, text) =>
{
    if (tellsAll || level >= LogLevel.Error) Console.Error.WriteLine($"{level}: {text}");
};
AppDomain.CurrentDomain.UnhandledException += (_, end) => log.Error($"The game has crashed: {end.ExceptionObject}");
PaperWardGame.Start();
game.Run();
