/*
 * Plays a battle and compares the camera's place and size with those it had at the start. The
 * constructor keeps the camera and its resting position; each test then disturbs the view by a
 * shake, a zoom, an aim, a banner or a new window size, runs some frames and looks again. xUnit
 * makes a new instance for each test, so none sees a view that another has moved.
 */
namespace Game.Tests;

public sealed class CameraTests : IDisposable
{
    private readonly PlayedBattle battle = new(new BattleSetup());
    private readonly Camera camera;
    private readonly Vector2 rest;

    public CameraTests() => (camera, rest) = (battle.Game.Session.Screen.Camera!, battle.Game.Session.Screen.Camera!.Object.Position);

    public void Dispose() => battle.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AShakeEndsAtRestAndHappensOnlyToWhoeverLikesIt(bool isLiked)
    {
        GameSettingManager.instance.SettingData.screenShakeToggleIsOn = isLiked;
        CameraMoxa.Shake();
        battle.Game.Run(0.1f);
        // The second shake starts 0.1 seconds after the first and must still lead back to rest,
        // not to wherever it found the camera.
        CameraMoxa.Shake();
        var hasMoved = false;
        // Looks after each single frame: the camera ends at rest in both cases, so a look at the
        // end alone would miss the movement.
        for (var i = 0; i < 30; i++)
        {
            battle.Game.RunFrames(1);
            hasMoved |= camera.Object.Position != rest;
        }
        Assert.Equal(isLiked, hasMoved);
        Assert.Equal(rest, camera.Object.Position);
    }

    [Fact]
    public void AZoomComesBackToTheWholeStage()
    {
        CameraMoxa.DOOrthoSize(1.05f, 0.3f);
        battle.Game.Run(0.2f);
        // The size is multiplied: 5.4 * 1.05 = 5.67 is the goal, and after 0.2 of the 0.3 seconds
        // most of the way is done.
        Assert.InRange(camera.Size, 5.5f, 5.67f);
        CameraMoxa.DOOrthoSize(1, 0.3f);
        battle.Game.Run(0.4f);
        Assert.Equal(5.4f, camera.Size);
    }

    /// <summary>All else of the strip makes room, and the view widens.</summary>
    [Fact]
    public void TheHpLieOnTheBeamWhileThePlayerAims()
    {
        var aim = battle.AtAim().Player.GlobalClickHandler!;
        aim.StartAiming();
        aim.AimingKeyBoard(240, 1);
        battle.Game.Run(0.5f);
        Assert.True(camera.Size > 5.4f);
        var roof = Scenes.FindAll<Sprite>().Single(static sprite => sprite.Picture?.Name == "bg-roof");
        // The size is half the height of the view, so the sum is its upper edge, and the roof has
        // to begin there or above.
        Assert.True(roof.Bounds.Min.Y >= rest.Y + camera.Size);
    }

    /// <summary>Only the lord stays bright before the dark, once. The banner is there before the camera has found its place.</summary>
    [Fact]
    public void ALordIsWhereItsBannerShowsIt()
    {
        using var lord = new PlayedBattle(new BattleSetup { Node = NodeType.Boss });
        ((NoWindow)lord.Game.Session.Platform.Window).Size = new(1280, 800);
        lord.Game.Run(1);
        var (shown, figure) = (lord.Battle.uiBossTurnPanel!.Lord, lord.Enemies[0].Object.GetInChildren<FigureSprite>()!);
        Assert.True(shown.Object.ActiveInTree);
        Assert.True(Vector2.Distance(figure.Object.Position, shown.Object.Position) < 0.01f);
    }

    /// <summary>At once, also in the middle of an aim; but a shot keeps the walls that its line has promised.</summary>
    [Fact]
    public void TheWholeStageStaysInViewWhateverTheWindowBecomes()
    {
        var window = (NoWindow)battle.Game.Session.Platform.Window;
        battle.AtAim();
        window.Size = new(1024, 768);
        battle.Game.RunFrames(1);
        var narrow = camera.Object.Position;
        Assert.True(narrow.Y > rest.Y);

        battle.Shoot(60);
        window.Size = new(1920, 1080);
        battle.Game.RunFrames(1);
        // The window is wide again, but the view of the narrow one holds until the shot is over.
        Assert.Equal(narrow, camera.Object.Position);
        Assert.True(battle.UntilNext());
        Assert.Equal(rest, camera.Object.Position);
    }
}
