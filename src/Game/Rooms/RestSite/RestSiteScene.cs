/*
 * Puts together the object tree of a rest site from the common stage, with its own backdrop and
 * title, a skip button and a stream of particles at the player's head. The one skip button goes to
 * the input handler, which presses it, and to RestSiteSystem, which shows it and hears its clicks.
 * Build returns the stage's own objects, followed by the one that carries the room.
 */
namespace Game;

/// <summary>The scene of every rest site: the hot spring behind the school, where nobody fights.</summary>
public static class RestSiteScene
{
    public const string Name = "03_RestSite";

    public static IEnumerable<SceneObject> Build()
    {
        var stage = Stage.Make(eSceneType.RestSite, speed: GameSpeedBtn.Make());
        stage.Field.Background.SetSprite([Assets.Picture("bg-rest-far"), Assets.Picture("bg-rest-mid"), Assets.Picture("bg-rest-near")]);
        stage.TurnPanel.BattleTurnTxt.Term = "CommonUI/TurnPanel_Title_RestSite";
        stage.Player.UiEntityStatPanel!.Object.Rect!.Size = new(200, 26);

        var skip = WordButton.Quiet("CommonUI/Btn_Skip", UIRect.Box(1612, 966, 276, 104, Anchors.BottomRight));
        // Hidden at first: RestSiteSystem sets this anew at each update from Player.CanAim.
        skip.Object.Active = false;
        skip.Object.Add(ShortcutIcon.Make(eControllerKey.NorthButton, eKeyboardKey.Backspace, new(-128, 50), static () => UIFocusManager.IsFree));
        skip.Object.Add(Stage.Rise());
        stage.Hud.Add(skip.Object);

        var comfort = Comfort();
        comfort.LocalPosition = stage.Player.headOffset;
        stage.Player.Object.Add(comfort);

        stage.Focus.Add(new RestSiteUIFocusInputHandler { player = stage.Player, turnSkipBtn = skip });
        // The particles do not play at once; the room starts them whenever the player is healed.
        var room = new RestSiteSystem { Stage = stage, spawnableSOs = GameDataManager.instance.Catalogue.Rooms.RestSite, skipButton = skip, healFX = comfort.Get<Particles>() };
        return [.. stage.Objects, new("Rest site") { Components = [room] }];
    }

    /// <summary>Small peaches rise beside the head of whoever is healed.</summary>
    private static SceneObject Comfort() => Spray.Stream("sym-heal", rate: 10, seconds: 0.3f, new()
    {
        PlaysAtOnce = false, Area = new(1.6f, 0.4f), Direction = (70, 110), Speed = (0.7f, 1.2f), Sway = 0.15f,
        Life = (0.8f, 1.2f), Size = (0.32f, 0.56f), Angle = (-15, 15),
    });
}
