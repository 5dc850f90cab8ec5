using System.Numerics;
using Engine;
using Engine.Desktop;
using Game;
using Playtest;
using Workbench;

var options = new Options(args is ["--help"] ? [] : args);
if (options.Scene == "")
{
    Console.WriteLine($"""
        Opens any scene of the game in any state:

          dotnet run --project src/Workbench -- SCENE [--seed 7] [--language ko] [--size 1920x1080] [--play SCRIPT] [--shot picture.png] [--after 2]

        --play   plays in place of mouse and keys, and ends: {InputScript.Help}
        --shot   writes a picture after so many seconds (--after, 2 when left out) and ends.
        --tools  "no" leaves out what only developers see.

        Scenes:
          game      from its very start
          title     [--panel Slot] [--runs "Wren - Clover"] [--experience 250] [--watch 7]
          map       [--pupil Wren] [--act 1] [--steps 3] [--deck "InkDart*6 PaperScreen+"] [--relics "NAME"] [--hp 20] [--coins 500]
          battle    also rest, upgrade, shop:
                    [--pupil Wren] [--act 1] [--deck "InkDart*6 PaperScreen+"] [--enemies "NAME NAME"] [--relics "NAME"] [--hp 20] [--node Boss]
                    [--watch 4] [--coins 500] [--statuses "Counter*5"] [--enemy-statuses "Poison*3"] [--guide yes]
          run       plays itself, from the title to its end: [--hands Keyboard] [--pupil Wren] [--strong yes]
          films     are recorded anew, from the scripts beside them: [--film guide-wren] [--folder content/films]
          meeting   [--event 103] [--act 1] [--deck "InkDart*6"] [--relics "NAME"] [--hp 20] [--coins 500] [--watch 18]
        """);
    foreach (var known in TestScene.All) Console.WriteLine($"  {known.Name}");
    return 0;
}

if (options.Scene == "films")
{
    FilmRecorder.Run(options.Text("folder", "content/films"), options.Text("film", "*"));
    return 0;
}

Action? open = options.Scene switch
{
    "game" => PaperWardGame.Start,
    "battle" => () => OpenStage(BattleScene.Name, NodeType.Enemy),
    "rest" => () => OpenStage(RestSiteScene.Name, NodeType.RestSite),
    "upgrade" => () => OpenStage(UpgradeRoomScene.Name, NodeType.Upgrade),
    "shop" => () => OpenStage(SchoolShopScene.Name, NodeType.Merchant),
    "title" or "run" => () =>
    {
        PaperWardGame.SetUp();
        new TitleSetup
        {
            Panel = Enum.Parse<eReturnTitleType>(options.Text("panel", "Title")),
            Runs = options.Text("runs", "- - -"),
            Experience = (int)options.Number("experience", 0),
            Watch = (int)options.Number("watch", -1),
        }.Open();
    },
    "map" => () =>
    {
        PaperWardGame.SetUp();
        new MapSetup
        {
            Pupil = options.Text("pupil", "Wren"),
            Act = (int)options.Number("act", 1) - 1,
            Steps = (int)options.Number("steps", 0),
            Arrange = game =>
            {
                BattleSetup.Equip(game, options.Find("deck"), options.Find("relics"), options.Find("hp") is { } hp ? int.Parse(hp) : null);
                game.Saves.Run.gold = (int)options.Number("coins", game.Purse.Coins);
                game.Run.Save();
            },
        }.Open();
    },
    "meeting" => () =>
    {
        PaperWardGame.SetUp();
        new MeetingSetup((int)options.Number("event", 103))
        {
            Pupil = options.Text("pupil", "Wren"),
            Act = (int)options.Number("act", 1) - 1,
            Deck = options.Find("deck"),
            Relics = options.Find("relics"),
            Hp = options.Find("hp") is { } hp ? int.Parse(hp) : null,
            Coins = (int)options.Number("coins", 100),
            Watch = (int)options.Number("watch", 0),
        }.Open();
    },
    _ when TestScene.All.FirstOrDefault(scene => scene.Name == options.Scene) is { } scene => () =>
    {
        PaperWardGame.SetUp();
        scene.Open();
    },
    _ => null,
};
if (open is null)
{
    Console.Error.WriteLine($"There is no scene \"{options.Scene}\".");
    return 1;
}

var input = options.Find("play") is null && options.Scene != "run" ? null : new ScriptedInput();
using var store = new TemporaryFolder();
using var game = new DesktopGame(
    "Paper Ward: " + options.Scene, Path.Combine(AppContext.BaseDirectory, "content"), store.Path,
    (int)options.Number("seed", 1), isDevelopment: options.Text("tools") != "no", input);
game.Session.Log.Written += (level, text) => Console.Error.WriteLine($"{level}: {text}");
if (options.Find("size")?.Split('x') is [var width, var height])
    game.Window.Apply(new Vector2(int.Parse(width), int.Parse(height)), WindowMode.Windowed, verticalSync: true);
if (options.Find("language") is { } language) game.Session.Texts.Language = language;
open();

if (options.Scene == "run")
{
    var hands = Enum.Parse<InputDevice>(options.Text("hands", nameof(InputDevice.Mouse)));
    using var player = new RunPlayer(options.Text("pupil", "Wren"), (int)options.Number("seed", 1), options.Text("strong") == "yes", hands, new PlayedGame(game.Session, input!, game.RunPicture)) { StaysInGame = true };
    Console.WriteLine(player.Play());
}
else if (input is not null)
{
    var script = new InputScript(options.Text("play"), input, game.SavePicture);
    // How long pictures take to load is no part of the script.
    while (!game.Session.HasQuit && (game.Session.Scenes.IsLoading || script.Advance())) game.RunFrame();
}
else if (options.Find("shot") is { } picture)
{
    var end = options.Number("after", 2);
    while (game.Session.Time.RealNow < end && !game.Session.HasQuit) game.RunPicture();
    game.SavePicture(picture);
}
else
{
    game.Run();
}
return 0;

void OpenStage(string scene, NodeType node)
{
    PaperWardGame.SetUp();
    new BattleSetup
    {
        Scene = scene,
        Pupil = options.Text("pupil", "Wren"),
        Act = (int)options.Number("act", 1) - 1,
        Deck = options.Find("deck"),
        Enemies = options.Find("enemies"),
        Relics = options.Find("relics"),
        Hp = options.Find("hp") is { } hp ? int.Parse(hp) : null,
        Node = Enum.Parse<NodeType>(options.Text("node", node.ToString())),
        Watch = (int)options.Number("watch", 0),
        Arrange = game => game.Saves.Run.gold = (int)options.Number("coins", game.Purse.Coins),
        Statuses = options.Text("statuses"),
        EnemyStatuses = options.Text("enemy-statuses"),
        HasGuide = options.Text("guide") == "yes",
    }.Open();
}
