using System.Numerics;
using Engine;
using Engine.Desktop;
using Game;
using Playtest;
using Workbench;

var options = new Options(args);
if (options.Scene == "")
{
    Console.WriteLine("""
        Opens any scene of the game in any state:

          dotnet run --project src/Workbench -- SCENE [--seed 7] [--language ko] [--size 1920x1080] [--shot picture.png] [--after 2]

        --shot writes a picture after so many seconds (--after, 2 when left out) and ends.
        "game" is the game from its start, with the tools for developers.

        Scenes:
        """);
    foreach (var known in TestScene.All) Console.WriteLine($"  {known.Name}");
    return 0;
}

var scene = TestScene.All.FirstOrDefault(s => s.Name == options.Scene);
if (scene is null && options.Scene != "game")
{
    Console.Error.WriteLine($"There is no scene \"{options.Scene}\".");
    return 1;
}

var store = options.Text("store", Path.Combine(Path.GetTempPath(), "paper-ward-workbench"));
using var game = new DesktopGame("Paper Ward: " + options.Scene, Path.Combine(AppContext.BaseDirectory, "content"), store, (int)options.Number("seed", 1), isDevelopment: true);
game.Session.Log.Written += (level, text) => Console.Error.WriteLine($"{level}: {text}");
if (options.Has("size"))
{
    var size = options.Text("size").Split('x');
    game.Window.Apply(new Vector2(int.Parse(size[0]), int.Parse(size[1])), WindowMode.Windowed, verticalSync: true);
}
if (options.Has("language")) game.Session.Texts.Language = options.Text("language");

if (scene is null)
{
    PaperWardGame.Start();
}
else
{
    PaperWardGame.SetUp();
    scene.Open();
}

if (!options.Has("shot"))
{
    game.Run();
    return 0;
}

var end = options.Number("after", 2);
while (game.Session.Time.RealNow < end && !game.Session.HasQuit) game.RunPicture();
game.SavePicture(options.Text("shot"));
return 0;
