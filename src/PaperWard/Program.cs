/*
 * Starts the desktop game and returns 1 if it could not be opened, or 0 once Run has ended. The
 * log handlers are attached before PaperWardGame.Start and Run, so that they hear what those two
 * write.
 */
using Engine;
using Engine.Desktop;
using Game;

const string Title = "Paper Ward";
var content = Path.Combine(AppContext.BaseDirectory, "content");
var saves = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "PaperWard");

_ = Rehearsal.Begin(content);
using var game = Open();
if (game is null) return 1;
var log = game.Session.Log;
if (!game.Session.Store.IsTaken) LogFile.Keep(log, saves);
var tellsAll = args.Contains("--log");
// Without --log, only entries of level Error or above reach the console.
log.Written += (level, text) =>
{
    if (tellsAll || level >= LogLevel.Error) Console.Error.WriteLine($"{level}: {text}");
};
AppDomain.CurrentDomain.UnhandledException += (_, end) => log.Error($"The game has crashed: {end.ExceptionObject}");
PaperWardGame.Start();
game.Run();
return 0;

DesktopGame? Open()
{
    // Just these two kinds of failure become a notice and a null result; other exceptions pass
    // through.
    try
    {
        return new DesktopGame(Title, content, saves);
    }
    catch (Exception fault) when (fault is PlatformNotSupportedException or DllNotFoundException)
    {
        DesktopGame.Excuse(Title, content, fault is DllNotFoundException ? "Title/No_Library" : "Title/No_Graphics", fault);
        return null;
    }
}
