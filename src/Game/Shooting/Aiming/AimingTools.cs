namespace Game;

/// <summary>All that a player aims with. <paramref name="Object"/> belongs where shots leave the figure.</summary>
public sealed record AimingTools(SceneObject Object, GlobalClickHandler ClickHandler, Reticle Reticle, ExpectedPathLine Line, SceneObject LaunchPoint)
{
    public static AimingTools Make()
    {
        var tip = BehindThePupil("fx-aim-tip");
        var arc = BehindThePupil("fx-aim-arc");
        var cross = new Sprite("hud-cross") { SortingLayer = SortingLayers.DeckProjectile };
        var pull = new SceneObject("Pull") { LocalPosition = new(1, 0), Components = [tip] };
        var point = new Point { sprite = pull, amplitude = 1.5f, maxStretch = 1.5f };
        var turning = new SceneObject("Turning") { Components = [point], Children = [pull, new("Arc") { LocalScale = new(2), Components = [arc] }] };
        var marks = Enumerable.Range(0, Reticle.FixedAngles).Select(_ => Mark()).ToArray();
        var reticle = new Reticle { points = [point], marks = marks };
        var picture = new PathPicture();
        var line = new ExpectedPathLine { startDir = turning, picture = picture };
        var place = new SceneObject("Aim");
        var hint = new DragAnimationTimer { dragAnimationPrefab = DragAnimation.Make };
        var clickHandler = new GlobalClickHandler { shootTrs = place, reticle = reticle, expectedPathLine = line, dragAnimationTimer = hint };
        place.Add(hint);
        place.Add(clickHandler);
        place.Add(new SceneObject("Reticle")
        {
            Active = false,
            Components = [reticle, new ReticleAnimation { reticle = reticle, head = tip, halfCircle = arc, cancel = cross }],
            Children =
            [
                turning, .. marks,
                new("Cancel") { LocalPosition = new(0.1f, 1.15f), LocalScale = new(0.6f), Components = [cross] },
                new("Way back") { Rect = new(), Components = [new Canvas(CanvasKind.World) { SortingLayer = SortingLayers.UI }], Children = [Shoot(), WayBack()] },
            ],
        });
        place.Add(new SceneObject("Way") { Components = [picture, line] });
        return new(place, clickHandler, reticle, line, turning);
    }

    private static SceneObject Mark() => new("Mark")
    {
        Children =
        [
            new("Picture") { LocalPosition = new(1.8f, 0), LocalScale = new(0.6f), Components = [new Sprite("fx-aim-tip") { SortingLayer = SortingLayers.DeckProjectile }] },
        ],
    };

    /// <summary>What shoots, for those who have never done it.</summary>
    private static SceneObject Shoot()
    {
        var key = ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Space, new(200, -45), static () => FocusOrder.Current.Top is UIFocusManager { SceneType: eSceneType.Tutorial });
        key.Get<ShortcutIcon>()!.iconImage.Object.Add(new SceneObject("Arrow") { Rect = UIRect.At(-98, 2, 86, 22), Components = [new Image("shot-arrow")] });
        return key;
    }

    /// <summary>The key that takes the aim back. With mouse and stick the hand goes back by itself, and a guide only shows how to aim.</summary>
    private static SceneObject WayBack()
    {
        var key = ShortcutIcon.Make(eControllerKey.Null, eKeyboardKey.Ctrl, new(200, -105), static () => FocusOrder.Current.Top is UIFocusManager);
        key.Get<ShortcutIcon>()!.iconImage.Object.Add(new SceneObject("Cross") { Rect = UIRect.At(-90, 2, 50, 50), Components = [new Image("hud-cross")] });
        return key;
    }

    private static Sprite BehindThePupil(string name) => new(name) { SortingLayer = SortingLayers.Entity, Order = -1 };
}
