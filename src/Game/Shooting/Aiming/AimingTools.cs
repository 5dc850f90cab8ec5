/*
 * Builds the object tree for aiming and hands back the parts that callers drive. Make creates
 * sprites and components first and the tree last, because the parts refer to one another: the
 * click handler needs the reticle and the path line, and the line needs the turning object. That
 * object is also returned as the launch point, so the drawn path starts exactly there.
 */
namespace Game;

/// <summary>All that a player aims with. <paramref name="Object"/> belongs where shots leave the figure.</summary>
public sealed record AimingTools(SceneObject Object, GlobalClickHandler ClickHandler, Reticle Reticle, ExpectedPathLine Line, SceneObject LaunchPoint)
{
    public static AimingTools Make()
    {
        var tip = BehindThePupil();
        var arc = BehindThePupil();
        var cross = new Sprite("hud-cross") { SortingLayer = SortingLayers.DeckProjectile };
        var pull = new SceneObject("Pull") { LocalPosition = new(1, 0), Components = [tip] };
        var point = new Point { sprite = pull, amplitude = 1.5f, maxStretch = 1.5f };
        // The tip is a child of the turning object and so swings round with the arc. The path line
        // sends the shot against this object's right side, so a tip at x = 1 lies opposite the
        // flight.
        var turning = new SceneObject("Turning") { Components = [point], Children = [pull, new("Arc") { LocalScale = new(2), Components = [arc] }] };
        var marks = Enumerable.Range(0, Reticle.FixedAngles).Select(_ => Mark()).ToArray();
        var keys = new AimKeys();
        // ReticleAnimation below gets the same tip and arc, so both components change the sprites
        // that hang in the tree.
        var reticle = new Reticle { points = [point], marks = marks, changedSpritesByWeapon = { [eReticlePointType.Head] = tip, [eReticlePointType.Point0] = arc }, keys = keys };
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
                keys.MakeSigns(reticle),
            ],
        });
        // Beside the reticle, not under it, so switching the reticle off leaves the path alone.
        place.Add(new SceneObject("Way") { Components = [picture, line] });
        return new(place, clickHandler, reticle, line, turning);
    }

    /// <summary>
    /// The picture sits 1.8 from the mark's own origin, so turning the mark carries it along a
    /// circle.
    /// </summary>
    private static SceneObject Mark() => new("Mark")
    {
        Children =
        [
            new("Picture") { LocalPosition = new(1.8f, 0), LocalScale = new(0.6f), Components = [new Sprite("fx-aim-tip") { SortingLayer = SortingLayers.DeckProjectile }] },
        ],
    };

    private static Sprite BehindThePupil() => new() { SortingLayer = SortingLayers.Entity, Order = -1 };
}
