/*
 * Plays scripted battles in a real game window and writes each script as one animated WebP beside
 * its file. Run records every take of a script with a recorder of its own, so each starts from a
 * new game, an empty store and the script's seed, and joins their pictures in order. Within a
 * take, Record opens the battle, waits until the player can aim, places the wards and then
 * advances input and game together, one frame at a time. Photograph crops and scales the screen to
 * the script's view.
 */
using System.Numerics;
using Engine;
using Engine.Desktop;
using Game;
using Playtest;
using SkiaSharp;

namespace Workbench;

/// <summary>Films the game at play: battles that a script leads, as small moving pictures for the guides.</summary>
internal sealed class FilmRecorder : IDisposable
{
    private const int Quality = 80;
    /// <summary>
    /// Game updates between two pictures. Adding a half rounds the frame rate, so 59.99 becomes 60
    /// instead of 59; at 60 updates and 20 pictures a second this would give 3. The last division
    /// drops any remainder, so film time matches game time only if the picture rate divides the
    /// update rate.
    /// </summary>
    private const int UpdatesAPicture = (int)(1 / GameTime.FrameLength + 0.5f) / FilmPlayer.Rate;

    private readonly FilmScript script;
    /// <summary>
    /// Holds the game's store as well as the passing screen picture, and is therefore deleted only
    /// after the game is disposed.
    /// </summary>
    private readonly TemporaryFolder store = new();
    private readonly ScriptedInput hand = new();
    private readonly DesktopGame game;

    private FilmRecorder(FilmScript script)
    {
        this.script = script;
        game = new DesktopGame("Paper Ward: film", Path.Combine(AppContext.BaseDirectory, "content"), store.Path, script.Seed, isDevelopment: false, hand);
        game.Window.Apply(new Vector2(1920, 1080), WindowMode.Windowed, verticalSync: false);
    }

    /// <summary>Records the film of every script in a folder, or only those of this name.</summary>
    public static void Run(string folder, string name)
    {
        // The name serves as a search pattern, so "*" takes every script in the folder.
        var scripts = Directory.GetFiles(folder, name + ".json");
        if (scripts.Length == 0) throw new FileNotFoundException($"There is no script \"{name}.json\" in {folder}.");
        foreach (var file in scripts.Order(StringComparer.Ordinal))
        {
            var script = FilmScript.Read(file);
            var pictures = script.Takes.SelectMany(take => Record(script, take)).ToArray();
            var film = Path.ChangeExtension(file, "webp");
            using var data = SKWebpEncoder.EncodeAnimated(pictures, new(SKWebpEncoderCompression.Lossy, Quality))!;
            File.WriteAllBytes(film, data.ToArray());
            Console.WriteLine($"{film}: {pictures.Length} pictures, {data.Size >> 10} KB");
        }
    }

    public void Dispose()
    {
        game.Dispose();
        store.Dispose();
    }

    private static List<SKWebpEncoderFrame> Record(FilmScript script, string take)
    {
        // The inner Record returns a finished list, not a lazy sequence, so the game may be
        // disposed as soon as it returns.
        using var recorder = new FilmRecorder(script);
        return recorder.Record(take);
    }

    private List<SKWebpEncoderFrame> Record(string take)
    {
        PaperWardGame.SetUp();
        // Scripts count acts from 1, the setup from 0: act 1 becomes 0.
        new BattleSetup { Pupil = script.Pupil, Act = script.Act - 1, Deck = script.Deck, Enemies = script.Enemies }.Open();
        while (BattleSystem.instance.Alive() is not { Player.CanAim: true }) game.RunFrame();
        // Comes after the wait for aiming and before the first scripted input, so the take starts
        // with its wards in place.
        HangWards(BattleSystem.instance!);
        BattleSystem.instance!.Player.GlobalClickHandler!.dragAnimationTimer?.StopTimer();
        var mark = new Sprite("hud-mouse") { SortingLayer = SortingLayers.UI };
        var mouse = new SceneObject("Mouse") { LocalScale = new(0.8f), Components = [mark] };
        if (script.HasWords) Running.Scenes.Add(mouse);

        var (pictures, isFilming) = (new List<SKWebpEncoderFrame>(), false);
        // The word "on" in a take starts the filming; any other word stops it.
        var play = new InputScript(take, hand, word => isFilming = word == "on");
        for (var update = 0; play.Advance(); update++)
        {
            game.RunFrame();
            // Updates are counted from the start of the take, filmed or not. With 3 updates a
            // picture, numbers 0, 3, 6 are taken, so filming switched on at 4 has its first
            // picture at 6.
            if (!isFilming || update % UpdatesAPicture > 0) continue;
            mouse.Position = Running.Screen.ToWorld(Running.Input.Pointer);
            mark.Picture = Running.Assets.Picture(Running.Input.PointerHeld ? "hud-mouse-hold" : "hud-mouse");
            // Repeated before each picture, because play may have brought new labels since the
            // last one.
            if (!script.HasWords) HideWords();
            pictures.Add(new(Photograph(), TimeSpan.FromSeconds(1.0 / FilmPlayer.Rate)));
        }
        return pictures;
    }

    private void HangWards(BattleSystem battle)
    {
        // A copy, since destroying wards below may change the spawned list.
        var wards = battle.ScrollSpawner.SpawnedList.ToArray();
        for (var i = 0; i < wards.Length; i++)
        {
            var ward = wards[i].CurrentItem!;
            // The script's entries are matched by position. With five wards spawned and three
            // entries, three are placed and two destroyed; entries beyond the spawned wards are
            // ignored.
            if (i < script.Wards.Length) ward.SetTransform(new(script.Wards[i][0], script.Wards[i][1]), script.Wards[i][2], 1);
            else ward.Object.Destroy();
        }
    }

    private static void HideWords()
    {
        foreach (var text in Running.Scenes.FindAll<Label>()) text.Enabled = false;
        foreach (var distance in Running.Scenes.FindAll<ShotputDistanceUI>()) distance.connectorLine.Enabled = false;
        foreach (var ball in Running.Scenes.FindAll<ShotputWeaponBehavior>()) ball.recordBox.Active = false;
    }

    private SKBitmap Photograph()
    {
        // One file is overwritten for each picture; the bitmap returned is drawn separately and
        // does not depend on it.
        var file = Path.Combine(store.Path, "picture.bmp");
        game.SavePicture(file);
        using var screen = SKImage.FromEncodedData(file);
        // The view is given by its centre and width, and its height follows from the film's
        // proportions. A view of 0, 0, 8 for a film of 400 by 300 is 6 high, so the corners are
        // (-4, 3) and (4, -3).
        var (corner, end) = (Place(-0.5f, 0.5f), Place(0.5f, -0.5f));
        var picture = new SKBitmap(new SKImageInfo(script.Width, script.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(picture);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        canvas.DrawImage(screen, new SKRect(corner.X, corner.Y, end.X, end.Y), new SKRect(0, 0, script.Width, script.Height), smooth);
        return picture;

        SKPoint Place(float x, float y)
        {
            var width = script.View[2];
            var pixels = Running.Screen.ToPixels(new(script.View[0] + x * width, script.View[1] + y * width * script.Height / script.Width));
            // Flips y, because the screen's pixels count upwards from the bottom and the image's
            // rows downwards from the top.
            return new(pixels.X, screen.Height - pixels.Y);
        }
    }
}
