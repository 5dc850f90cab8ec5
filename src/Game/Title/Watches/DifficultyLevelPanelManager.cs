/*
 * Draws the chosen watch as an emblem: a figure in the moon, five big lamps below it in the list
 * and fifteen small ones. Make builds all of it once, and SetDifficultyLevelMark then switches
 * parts on, off or to another colour. DifficultyPanelManager calls that whenever its watch changes
 * or its focus is refreshed. The figures start inactive, so none shows before the first call.
 */
namespace Game;

/// <summary>The watch as a picture: a shadow in the moon, which grows worse every five watches, and the lamps that have been lit.</summary>
public sealed class DifficultyLevelPanelManager : Component
{
    /// <summary>
    /// The remainder by WatchesPerFigure also counts the big lamps, of which Make creates five; the
    /// two numbers have to change together.
    /// </summary>
    private const int WatchesPerFigure = 5, LastWatch = DifficultyPanelManager.LastWatch;
    private const float Ring = 252;

    private static readonly Color shadow = Color.Hex("#dcc58c"), redMoon = Color.Hex("#e2553a"), redShadow = Color.Hex("#7c2030"), unlit = Color.Hex("#5d5672");

    /// <summary>From the least to the worst; the last one comes with the last watch.</summary>
    private static readonly (string Drawing, Vector2 Place, float Scale)[] shadows =
    [
        ("enemy-candle-rat", new(0, -130), 1.6f), ("enemy-fox", new(0, -130), 1.6f), ("boss-tiger", new(-10, -136), 0.82f), ("boss-rising-dark", new(30, -150), 0.9f),
    ];

    /// <summary>How many of the small lamps the sixteenth watch lights, and each one after it.</summary>
    private static readonly int[] smallLamps = [3, 8, 12, 15];

    public required Image dspLowBaseCircleImg { get; init; }

    public required FigureSprite[] dspSkeletonSprites { get; init; }

    /// <summary>Stands in the moon when nothing else does.</summary>
    public required SceneObject QuietNight { get; init; }
    public required Image[] dspLowMarks { get; init; }
    public required Image[] dspHighMarks { get; init; }

    public static DifficultyLevelPanelManager Make()
    {
        var moon = new Image("title-moon");
        // The emblem exists before its scene object, because the children below are made from its
        // arrays. Figure i takes place and scale from shadows[i], so both keep the same order.
        var emblem = new DifficultyLevelPanelManager
        {
            dspLowBaseCircleImg = moon,
            QuietNight = new("Quiet")
            {
                Rect = UIRect.At(0, 0, 300, 120),
                Components = [new Label { Term = "Title/AbyssLevel_0", Style = TextStyles.Tale with { Color = Color.Hex("#6e5428") } }],
            },
            dspSkeletonSprites = [.. shadows.Select(static one => new FigureSprite(one.Drawing))],
            dspLowMarks = [.. Enumerable.Range(0, 5).Select(static _ => new Image("fx-wisp"))],
            dspHighMarks = [.. Enumerable.Range(0, 15).Select(static _ => new Image("fx-wisp"))],
        };
        _ = new SceneObject("Moon")
        {
            Rect = UIRect.At(0, 70, 420, 420),
            Components = [emblem],
            Children =
            [
                new("Disc") { Rect = UIRect.Fill(-20), Components = [moon] },
                emblem.QuietNight,
                .. emblem.dspSkeletonSprites.Select(static (figure, i) => Shadow(figure, shadows[i].Place, shadows[i].Scale)),
                .. emblem.dspLowMarks.Select(static (lamp, i) => Lamp(lamp, 212 + 29 * i, 70)),
                .. emblem.dspHighMarks.Select(static (lamp, i) => Lamp(lamp, 164 - 10.6f * i, 34)),
            ],
        };
        return emblem;
    }

    /// <summary>
    /// Expects a level from 0, no watch at all, to LastWatch.
    /// </summary>
    public void SetDifficultyLevelMark(int level)
    {
        // Level 0 gives -1, which matches no figure. Levels 1 to 5 give figure 0, 6 to 10 figure
        // 1, and 11 to 15 figure 2. Level 16 would give 3, but the limit holds 16 to 19 at 2,
        // since the last figure is kept for level 20.
        var figure = level == 0 ? -1 : level == LastWatch ? dspSkeletonSprites.Length - 1 : Math.Min((level - 1) / WatchesPerFigure, dspSkeletonSprites.Length - 2);
        for (var i = 0; i < dspSkeletonSprites.Length; i++)
        {
            dspSkeletonSprites[i].Object.Active = i == figure;
            dspSkeletonSprites[i].Look = Look.Plain with { Flash = level == LastWatch ? redShadow : shadow };
        }
        QuietNight.Active = level == 0;
        dspLowBaseCircleImg.Color = level == LastWatch ? redMoon : Color.White;
        // Counts 1 to 5 anew for each figure: level 5 lights five, level 6 one, level 7 two. Above
        // 15 all five stay lit and the small lamps go on counting.
        var big = level > 15 ? dspLowMarks.Length : level == 0 ? 0 : (level - 1) % WatchesPerFigure + 1;
        // Level 16 lights 3, 17 lights 8, 18 lights 12 and 19 lights 15. Level 20 would be index
        // 4, so the limit keeps it at 15.
        var small = level > 15 ? smallLamps[Math.Min(level - 16, smallLamps.Length - 1)] : 0;
        // Unlit big lamps stay visible in a dull colour, while small lamps that are not needed
        // vanish.
        for (var i = 0; i < dspLowMarks.Length; i++) dspLowMarks[i].Color = i < big ? Color.White : unlit;
        for (var i = 0; i < dspHighMarks.Length; i++) dspHighMarks[i].Object.Active = i < small;

        // Quick steps can come while the last swing still runs. Its tweens are stopped first, or
        // they would pull against the new ones from the reset scale and rotation.
        Session.Current.Tweens.KillAllOf(Object);
        (Object.LocalScale, Object.LocalRotation) = (new(1.1f), -8);
        Object.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        Object.RotateTo(0, 0.3f).Ease(Ease.OutBack);
    }

    private static SceneObject Shadow(FigureSprite figure, Vector2 place, float scale) =>
        new(figure.Drawing) { Active = false, Rect = new() { AnchoredPosition = place }, LocalScale = new(scale), Components = [figure, new Animator()] };

    /// <summary>Hangs around the moon, upright.</summary>
    private static SceneObject Lamp(Image lamp, float angle, float size)
    {
        // The big lamps sit at 212, 241, 270, 299 and 328, the small ones from 164 down to 15.6,
        // so the two rows share the ring without meeting.
        var place = Ring * Angle.Direction(angle);
        return new("Lamp") { Rect = UIRect.At(place.X, place.Y, size, size), Components = [lamp] };
    }
}
