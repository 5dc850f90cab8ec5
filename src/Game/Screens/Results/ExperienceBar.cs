/*
 * Draws a pupil's progress within one level as a bar with a star at its tip, and plays the gain of
 * a run on it. Setup shows a state at once; Gain is a coroutine that calls Setup at the start of
 * each level, lets a tween drive Fill, and calls Open when the level is reached. Fill is the one
 * place that writes the bar, the star and the figures, and it divides by the needed value that
 * Setup has stored before.
 */
using System.Globalization;

namespace Game;

/// <summary>A pupil's experience on the way to the next level. A level that is reached opens its lock.</summary>
public sealed class ExperienceBar : Component
{
    /// <summary>
    /// FullTime is for a stretch that reaches the level, RestTime for the last one that stops short
    /// of it. Length must equal the width of the groove, since the star's place is computed from
    /// it.
    /// </summary>
    private const float FullTime = 0.5f, RestTime = 1, OpenTime = 0.5f, Length = 408;

    /// <summary>
    /// What the bar shows now, counted from the start of the level. The tween in Gain reads it as
    /// its starting value.
    /// </summary>
    private float shown;
    /// <summary>
    /// The size of the current level's step, not the total experience up to it.
    /// </summary>
    private int needed;

    public required Image brpResultUnlockFillImg { get; init; }
    public required Label brpResultUnlockExpTxt { get; init; }

    /// <summary>At the end of the filled part.</summary>
    public required UIRect Star { get; init; }
    public required CanvasGroup brpResultLockIconObj { get; init; }
    public required CanvasGroup brpResultUnlockIconObj { get; init; }

    /// <summary>The level to which the lock belongs.</summary>
    public required Label LevelTxt { get; init; }
    public required Particles Stars { get; init; }

    private static Experience Levels => GameDataManager.instance.Catalogue.Experience;

    public static ExperienceBar Make()
    {
        Vector2 page = new(560, 140);
        var fill = new Image("hud-slider-fill");
        var exp = new Label { Style = TextStyles.Figure with { Size = 28 }, Align = TextAlign.Right, Wraps = false };
        var level = new Label { Style = TextStyles.Badge with { Size = 26 }, Wraps = false };
        var shut = new CanvasGroup();
        var open = new CanvasGroup();
        var star = new SceneObject("Star") { Rect = new() { Anchor = Anchors.Left, SizeBeyondAnchors = new(44) }, Components = [new Image("hud-star")] };
        var stars = new Particles
        {
            Pictures = [Assets.Picture("hud-star")], PlaysAtOnce = false, Duration = 0.3f, Burst = 8, Rate = 30,
            Area = new(520, 60), Direction = (60, 120), Speed = (160, 420), Pull = new(0, -260),
            Spin = (-120, 120), Life = (0.8f, 1.5f), Size = (20, 46), Growth = 0.5f,
        };
        var bar = new ExperienceBar
        {
            brpResultUnlockFillImg = fill, brpResultUnlockExpTxt = exp, Star = star.Rect!, brpResultLockIconObj = shut,
            brpResultUnlockIconObj = open, LevelTxt = level, Stars = stars,
        };
        // Nobody keeps this object here: the screen reaches it through the Object of the returned
        // bar.
        _ = new SceneObject("Experience")
        {
            Rect = UIRect.Box(100, 760, page.X, page.Y),
            Components = [new Image("hud-panel-lacquer"), bar],
            Children =
            [
                new("Word")
                {
                    Rect = UIRect.Box(page, 118, 26, 230, 40),
                    Components =
                    [
                        new Label { Term = "Battle/Result_Experience", Style = TextStyles.Figure with { Size = 28, Color = TextStyles.PaleGold }, Align = TextAlign.Left },
                    ],
                },
                new("Figures") { Rect = UIRect.Box(page, 300, 26, 220, 40), Components = [exp] },
                new("Groove")
                {
                    Rect = UIRect.Box(page, 114, 68, Length, 56),
                    Components = [new Image("hud-slider")],
                    Children = [new("Fill") { Rect = UIRect.Fill(), Components = [fill] }, star],
                },
                new("Lock")
                {
                    Rect = UIRect.Box(page, 66, 68, 0, 0),
                    Children =
                    [
                        new("Shut") { Rect = new() { SizeBeyondAnchors = new(70) }, Components = [shut, new Image("hud-lock")] },
                        new("Open") { Rect = new() { SizeBeyondAnchors = new(80) }, Components = [open, new Image("hud-unlock")] },
                        new("Level") { Rect = UIRect.At(0, -12, 0, 0), Components = [level] },
                    ],
                },
                new("Stars") { Rect = UIRect.Fill(), Components = [stars] },
            ],
        };
        return bar;
    }

    /// <summary>Shows what the pupil has.</summary>
    public void Setup(int experience)
    {
        var (level, rest) = Levels.At(experience);
        var isFull = level == Levels.LevelNeedExp.Count;
        // At the highest level there is no next step, and the index would lie past the end. The
        // last step is taken instead and shown as filled.
        needed = Levels.LevelNeedExp[isFull ? ^1 : level];
        // The lock bears the level being worked for: at level 3 it says 4, but with 10 levels in
        // all, level 10 still says 10.
        LevelTxt.Text = (isFull ? level : level + 1).ToString();
        ShowLock(isOpen: isFull);
        Fill(isFull ? needed : rest);
    }

    /// <summary>Fills up, level by level.</summary>
    public Steps Gain(int before, int after)
    {
        // Each round plays one level at most. The round asks for the level after the current one,
        // so the gain must not pass the total of the last level; RunResult caps After there.
        while (before < after)
        {
            Setup(before);
            var (level, rest) = Levels.At(before);
            var top = Levels.NeededFor(level + 1);
            var next = Math.Min(after, top);
            var time = next == top ? FullTime : RestTime;
            // The target is counted within the level, like shown. With steps of 100 and 200, a
            // gain from 60 to 150 first runs from 60 to 60 + 100 - 60 = 100, and in the next round
            // from 0 to 50.
            TweenKinds.Number(this, time, () => shown, Fill, rest + next - before);
            yield return Wait.Seconds(time);
            before = next;
            // The gain ended inside the level, so the bar already stands where it should and the
            // lock stays shut.
            if (next < top) yield break;
            Open();
            // Lets the tweens of Open, the longest of which takes OpenTime, run out before the
            // next Setup puts the locks back to their resting size and alpha.
            yield return Wait.Seconds(OpenTime + 0.4f);
        }
        // Reached when the gain ends exactly on a level, or when there was none. The bar then
        // turns to the next level, or stays full with an open lock after the last.
        Setup(after);
    }

    private void Fill(float experience)
    {
        shown = experience;
        var share = experience / needed;
        brpResultUnlockFillImg.Fill = share;
        // The star hangs on the left edge of the groove: 150 of 200 puts it at 0.75 * 408 = 306.
        Star.AnchoredPosition = new(share * Length, 0);
        // The cast drops the fractions that the tween passes through, so a number appears only
        // once it is fully reached.
        brpResultUnlockExpTxt.Text = string.Create(CultureInfo.InvariantCulture, $"{(int)experience:N0} / {needed:N0}");
    }

    private void Open()
    {
        brpResultLockIconObj.Object.ScaleTo(1.5f, 0.3f);
        brpResultLockIconObj.FadeTo(0, 0.3f);
        brpResultUnlockIconObj.Object.ScaleTo(1.3f, OpenTime).Ease(Ease.OutBack);
        brpResultUnlockIconObj.FadeTo(1, OpenTime);
        Object.PunchScale(new(0.06f), 0.4f, vibrato: 3);
        Stars.Restart();
        AudioController.PlaySound(AudioController.Sounds.deckUpgrade);
    }

    /// <summary>
    /// Undoes what Open has animated. The open lock shrinks to nothing while shut, so that Open can
    /// let it grow from zero.
    /// </summary>
    private void ShowLock(bool isOpen)
    {
        (brpResultLockIconObj.Alpha, brpResultUnlockIconObj.Alpha) = isOpen ? (0, 1) : (1, 0);
        (brpResultLockIconObj.Object.LocalScale, brpResultUnlockIconObj.Object.LocalScale) = (Vector2.One, isOpen ? Vector2.One : Vector2.Zero);
    }
}
