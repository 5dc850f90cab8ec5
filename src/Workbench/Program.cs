/*
 * Opens one scene of the game as the command line describes it. Without a scene it prints the help
 * and the names of the test scenes. Otherwise Show picks a setup, starts the game on a temporary
 * store, opens the setup, and lets RunPlayer, a script, the wait for a picture or the game's own
 * loop carry it on. Films go to FilmRecorder before any of this. The exit code is 1 for an unknown
 * name and 0 when Show comes to its end.
 */
using System.Numerics;
using Engine;
using Engine.Desktop;
using Game;
using Playtest;
using Workbench;

// Options would throw on a lone "--help", since it has no value; an empty list leaves Scene empty
// instead, which leads to the help.
var options = new Options(args is ["--help"] ? [] : args);
if (options.Scene == "")
{
    Console.WriteLine($"""
        Opens any scene of the game in any state:

          dotnet run --project src/Workbench -- SCENE [--seed 7] [--language ko] [--size 1920x1080] [--play SCRIPT] [--shot picture.png] [--after 2]

        --play   plays in place of mouse and keys, and ends: {InputScript.Help}
                 Places are those of the world: 0,0 is the middle of the picture, 9.6,5.4 its upper right corner. Where one shoots, both lie 0.4 higher.
        --shot   writes a picture after so many seconds (--after, 2 when left out) and ends.
        --tools  "no" leaves out what only developers see.

        Scenes:
          game      from its very start
          title     [--panel Slot] [--runs "Wren - Clover"] [--experience 250] [--watch 7]
          map       [--pupil Wren] [--act 1] [--steps 3] [--deck "InkDart*6 PaperScreen+"] [--relics "NAME"] [--hp 20] [--coins 500]
          battle    also rest, upgrade, shop:
                    [--pupil Wren] [--act 1] [--deck "InkDart*6 PaperScreen+"] [--enemies "NAME NAME"] [--relics "NAME"] [--hp 20] [--node Boss]
                    [--watch 4] [--coins 500] [--statuses "Pierce*5"] [--enemy-statuses "Poison*3"] [--guide yes] [--speed 3]
          run       plays itself, from the title to its end: [--hands Keyboard] [--pupil Wren] [--strong yes]
          films     are recorded anew, from the scripts beside them: [--film guide-wren] [--folder content/films]
          meeting   [--event 103] [--act 1] [--deck "InkDart*6"] [--relics "NAME"] [--hp 20] [--coins 500] [--watch 18]
        """);
    foreach (var known in TestScene.All) Console.WriteLine($"  {known.Name}");
    return 0;
}

// Only an unknown name becomes a short message and exit code 1. Other exceptions, such as that of
// a number which cannot be parsed, pass through.
try
{
    return Show();
}
catch (UnknownNameException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}

int Show()
{
    if (options.Scene == "films")
    {
        FilmRecorder.Run(options.Text("folder", "content/films"), options.Text("film", "*"));
        return 0;
    }

    // The setup is built here, but its Open is first called by open() below, once the DesktopGame
    // exists. Acts count from 1 on the command line and from 0 in the setups, so "--act 1" becomes
    // 0.
    Action? open = options.Scene switch
    {
        "game" => PaperWardGame.Start,
        "title" or "run" => new TitleSetup
        {
            Panel = Names.Find<eReturnTitleType>(options.Text("panel", "Title")),
            Runs = options.Text("runs", "- - -"),
            Experience = options.Whole("experience") ?? 0,
            Watch = options.Whole("watch") ?? -1,
        }.Open,
        "map" => new MapSetup
        {
            Pupil = options.Text("pupil", "Wren"),
            Act = (options.Whole("act") ?? 1) - 1,
            Steps = options.Whole("steps") ?? 0,
            Arrange = game =>
            {
                // The run is saved last, so that what was equipped and the coins are already in
                // it. Without --coins the gold is set to what the purse holds.
                BattleSetup.Equip(game, options.Find("deck"), options.Find("relics"), options.Whole("hp"));
                game.Saves.Run.gold = options.Whole("coins") ?? game.Purse.Coins;
                game.Run.Save();
            },
        }.Open,
        "battle" => StageOf(BattleScene.Name, NodeType.Enemy).Open,
        "rest" => StageOf(RestSiteScene.Name, NodeType.RestSite).Open,
        "upgrade" => StageOf(UpgradeRoomScene.Name, NodeType.Upgrade).Open,
        "shop" => StageOf(SchoolShopScene.Name, NodeType.Merchant).Open,
        "meeting" => new MeetingSetup(options.Whole("event") ?? 103)
        {
            Pupil = options.Text("pupil", "Wren"),
            Act = (options.Whole("act") ?? 1) - 1,
            Deck = options.Find("deck"),
            Relics = options.Find("relics"),
            Hp = options.Whole("hp"),
            Coins = options.Whole("coins") ?? 100,
            Watch = options.Whole("watch") ?? 0,
        }.Open,
        _ => TestScene.All.FirstOrDefault(scene => scene.Name == options.Scene) is { } scene ? scene.Open : null,
    };
    if (open is null)
    {
        throw new UnknownNameException(options.Scene, TestScene.All.Select(scene => scene.Name).Concat(["game", "title", "map", "battle", "rest", "upgrade", "shop", "run", "films", "meeting"]));
    }

    // Scripted input is made for --play and for the scene "run"; with null the game is left to its
    // own devices.
    var input = options.Find("play") is null && options.Scene != "run" ? null : new ScriptedInput();
    // Declared before the game and therefore disposed after it: the folder is deleted only when
    // the game has let go of its saves.
    using var store = new TemporaryFolder();
    using var game = new DesktopGame(
        "Paper Ward: " + options.Scene, Path.Combine(AppContext.BaseDirectory, "content"), store.Path,
        options.Whole("seed") ?? 1, isDevelopment: options.Text("tools") != "no", input);
    game.Session.Log.Written += (level, text) => Console.Error.WriteLine($"{level}: {text}");
    // Applies only when the text splits into exactly two parts, as "1920x1080" does; otherwise the
    // window stays as it is.
    if (options.Find("size")?.Split('x') is [var width, var height])
        game.Window.Apply(new Vector2(int.Parse(width), int.Parse(height)), WindowMode.Windowed, verticalSync: true);
    if (options.Find("language") is { } language) game.Session.Texts.Language = language;
    if (options.Scene != "game") PaperWardGame.SetUp();
    open();

    // The first branch that fits wins: "run" goes before --play, and --play before --shot.
    if (options.Scene == "run")
    {
        var hands = Names.Find<InputDevice>(options.Text("hands", nameof(InputDevice.Mouse)));
        // The input cannot be null here, because the scene "run" had one made above.
        using var player = new RunPlayer(options.Text("pupil", "Wren"), options.Whole("seed") ?? 1, options.Text("strong") == "yes", hands, new PlayedGame(game.Session, input!, game.RunPicture)) { StaysInGame = true };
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
        // The end is a time on the session's own clock, not a span from here, so what the clock
        // counted before this loop is part of it. The picture is written even if the game quits
        // early.
        var end = options.Number("after", 2);
        while (game.Session.Time.RealNow < end && !game.Session.HasQuit) game.RunPicture();
        game.SavePicture(picture);
    }
    else
    {
        game.Run();
    }
    return 0;
}

// Shared by battle, rest, upgrade and shop, which differ only in their scene and usual node.
// --node replaces that node, so "battle --node Boss" keeps the battle scene but stands on a boss
// node.
BattleSetup StageOf(string scene, NodeType node) => new()
{
    Scene = scene,
    Pupil = options.Text("pupil", "Wren"),
    Act = (options.Whole("act") ?? 1) - 1,
    Deck = options.Find("deck"),
    Enemies = options.Find("enemies"),
    Relics = options.Find("relics"),
    Hp = options.Whole("hp"),
    Node = Names.Find<NodeType>(options.Text("node", node.ToString())),
    Watch = options.Whole("watch") ?? 0,
    Arrange = game =>
    {
        // Speeds count from 1 outside and from 0 in the save: "--speed 3" is stored as 2, and none
        // as 0.
        game.Saves.Run.gold = options.Whole("coins") ?? game.Purse.Coins;
        game.Saves.Slot.speedIndex = (options.Whole("speed") ?? 1) - 1;
    },
    Statuses = options.Text("statuses"),
    EnemyStatuses = options.Text("enemy-statuses"),
    HasGuide = options.Text("guide") == "yes",
};
