using Engine;
using Engine.Desktop;
using Game;
using SDL;
using static SDL.SDL_GamepadAxis;
using static SDL.SDL_GamepadButton;

namespace Desktop.Tests;

/// <summary>The whole program on a real screen, played by someone who has nothing but a pad.</summary>
public sealed class PadPlayTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("paper-ward-pad").FullName;
    private readonly DesktopGame game;
    private VirtualPad pad;

    public PadPlayTests()
    {
        game = new DesktopGame("Test", Path.Combine(AppContext.BaseDirectory, "content"), folder, seed: 1);
        pad = VirtualPad.PlayStation();
        PaperWardGame.Start();
    }

    private static Player Player => BattleSystem.instance!.Player;

    public void Dispose()
    {
        pad.Dispose();
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void APadLeadsFromTheTitleIntoABattleAndMayBeLostInIt()
    {
        WaitFor(() => FocusIs("Title/Menu_Start") && !FadeSceneManager.Instance.IsShut);
        GameDataManager.instance.Saves.Shared.isViewIntro = true; // no tale before the first run
        game.Window.Apply(new Vector2(320, 180), WindowMode.Windowed, verticalSync: false); // small pictures are quick
        foreach (var next in new[] { "Book", "Wren", "Title/Btn_SetOut", "" })
        {
            Run(60); // until everything has come in
            Press(SDL_GAMEPAD_BUTTON_SOUTH);
            Assert.True(next == "" || FocusIs(next));
        }
        WaitFor(() => UIFocusManager.Instance is { SceneType: eSceneType.Tutorial } && !FadeSceneManager.Instance.IsShut);
        Press(SDL_GAMEPAD_BUTTON_NORTH); // skips the first lesson
        Run(30);
        Press(SDL_GAMEPAD_BUTTON_DPAD_LEFT); // and is sure
        Press(SDL_GAMEPAD_BUTTON_SOUTH);
        WaitFor(() => UIFocusManager.Instance?.CurrentFocus is MapNode && !FadeSceneManager.Instance.IsShut);
        Press(SDL_GAMEPAD_BUTTON_SOUTH); // the way of the act need not be seen to its end
        Run(60);
        Press(SDL_GAMEPAD_BUTTON_SOUTH);
        WaitFor(() => BattleSystem.instance is { tutorialGuidePanel.Object.Active: true });
        for (var page = 0; page < 2; page++) // so that is how the bow works, and a chorus
        {
            Run(60);
            Press(SDL_GAMEPAD_BUTTON_SOUTH);
        }
        WaitFor(() => BattleSystem.instance is { Player.CanAim: true });

        Aim();
        pad.Dispose();
        WaitFor(() => !Player.GlobalClickHandler!.IsAiming);
        Assert.Equal((true, 0), (Player.CanAim, Player.PlayerShotCount));
        pad = VirtualPad.Xbox();
        Aim();
        Press(SDL_GAMEPAD_BUTTON_SOUTH);
        Assert.Equal(1, Player.PlayerShotCount);

        pad.Lean(SDL_GAMEPAD_AXIS_LEFTX, 0);
        WaitFor(() => Player.CanAim);
        Press(SDL_GAMEPAD_BUTTON_NORTH);
        Assert.False(Player.CanAim);
        WaitFor(() => Player.CanAim);
        Assert.Equal(1, Player.PlayerShotCount);
        Assert.DoesNotContain(game.Session.Log.Lines, line => line.Level >= LogLevel.Error);
    }

    private static bool FocusIs(string name) => UIFocusManager.Instance?.CurrentFocus?.GetRectTransform()?.Object.Name == name;

    /// <summary>Leans the stick until the pad trembles with the pull.</summary>
    private void Aim()
    {
        pad.Lean(SDL_GAMEPAD_AXIS_LEFTX, -1);
        WaitFor(() => Player.GlobalClickHandler!.IsAiming && VirtualPad.Motors != default);
    }

    /// <summary>Holds a button for as long as a thumb does, through several updates.</summary>
    private void Press(SDL_GamepadButton button)
    {
        pad.Press(button);
        Run(5);
        pad.Release(button);
        Run(2);
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++) game.RunFrame();
    }

    /// <summary>Frames in which pictures are read do not count: a busy machine makes many of them.</summary>
    private void WaitFor(Func<bool> condition)
    {
        const int Limit = 3600;
        for (var i = 0; i < Limit && !condition(); i += game.Session.Assets.IsReading ? 0 : 1) game.RunFrame();
        Assert.True(condition());
    }
}
