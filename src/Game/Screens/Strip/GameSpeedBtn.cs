/*
 * Builds the speed button of the strip and turns a click into a faster or slower battle. The
 * chosen index lives in the save slot, not in the component, so Chosen and the label read the same
 * value. Enabling claims the time scale and draws the button without movement; a click stores the
 * next index, changes the scale of that same claim, and then plays the animations.
 */
namespace Game;

/// <summary>Lets the battle run faster. The choice is kept in the slot.</summary>
public sealed class GameSpeedBtn : Component
{
    private static readonly float[] speedValues = [1, 2, 3];

    private const float HoverTime = 0.3f, LineTime = 0.3f, LineWay = 30, LeaveTime = 0.2f, ArrowTime = 0.5f;

    private Vector2[] lineInitPos = [];
    private TimeClaim? speed;

    /// <summary>The speed that the player wants battles to have.</summary>
    public static float Chosen => speedValues[currentSpeedIndex];

    public required Button gameSpeedBtn { get; init; }
    public required CanvasGroup gameSpeedCG { get; init; }
    public required Label gameSpeedTxt { get; init; }

    /// <summary>Flies up when the speed changes.</summary>
    public required Image gameSpeedArrow { get; init; }

    /// <summary>There when the game runs faster than usual.</summary>
    public Image[] gameSpeedLines { get; init; } = [];

    private static int currentSpeedIndex
    {
        // A saved index outside the table counts as 0: a stored 3 gives speed 1 and does not reach
        // past the end of speedValues.
        get => GameDataManager.instance.Saves.Slot.speedIndex is var saved && saved >= 0 && saved < speedValues.Length ? saved : 0;
        set => GameDataManager.instance.Saves.WriteSpeed(value);
    }

    public static GameSpeedBtn Make()
    {
        var (button, group) = (new Button(), new CanvasGroup());
        var text = new Label { Style = TextStyles.Figure, Align = TextAlign.Left, Wraps = false };
        var (arrow, near, far, farthest) = (new Image("hud-speed"), new Image("hud-speed"), new Image("hud-speed"), new Image("hud-speed"));
        // The lines are handed over from the icon outwards, so index 0 is the one nearest to it.
        // UpdateUI relies on this order when it lights them.
        var speed = new GameSpeedBtn { gameSpeedBtn = button, gameSpeedCG = group, gameSpeedTxt = text, gameSpeedArrow = arrow, gameSpeedLines = [near, far, farthest] };
        _ = new SceneObject("Speed")
        {
            Rect = UIRect.Box(new(1920, 80), 1446, 0, 92, 48, Anchors.TopRight),
            Components = [speed, button, group, new DescriptionHandler { IsOnlyForKeys = true }, new HoverTooltip(), new DescriptionObject(), new FocusableButton()],
            Children =
            [
                Arrow("Third line", 9, farthest), Arrow("Second line", 16, far), Arrow("First line", 23, near), Arrow("Icon", 30, new("hud-speed")), Arrow("Arrow", 30, arrow),
                new("Speed") { Rect = UIRect.Fill(50, 0, 0, 0), Components = [text] },
            ],
        };
        return speed;

        static SceneObject Arrow(string name, float x, Image image) => new(name)
        {
            Rect = new() { Anchor = Anchors.Left, AnchoredPosition = new(x, 0), SizeBeyondAnchors = new(38) },
            Components = [image],
        };
    }

    protected override void OnCreate()
    {
        // The places of rest are noted once, before UpdateUI or a tween touches the lines.
        // UpdateUI indexes this array, so it must be filled before the first OnEnable.
        lineInitPos = [.. gameSpeedLines.Select(static line => line.Object.Rect!.AnchoredPosition)];
        gameSpeedBtn.Clicked += ClickEvent;
    }

    protected override void OnEnable()
    {
        speed = Time.Claim(TimeRank.GameSpeed, Chosen, this);
        Object.LocalScale = Vector2.One;
        gameSpeedArrow.Color = gameSpeedArrow.Color.WithAlpha(0);
        UpdateUI(instant: true);
    }

    protected override void OnPointerEnter(PointerEvent e) => Grow(1.1f);
    protected override void OnPointerExit(PointerEvent e) => Grow(1);

    private void ClickEvent()
    {
        AudioController.PlayUISound(AudioController.Sounds.uiMetalTap);
        // Goes round: 0, 1, 2, and then 0 again. The setter writes to the slot first, because
        // Chosen and UpdateUI read the index back from there.
        currentSpeedIndex = (currentSpeedIndex + 1) % speedValues.Length;
        speed?.Scale = Chosen;
        UpdateUI(instant: false);
        AnimateArrow();
    }

    private void UpdateUI(bool instant)
    {
        // Index plus one equals the speed only while speedValues runs 1, 2, 3. Other speeds need
        // another text here.
        gameSpeedTxt.Text = "×" + (currentSpeedIndex + 1);
        for (var i = 0; i < gameSpeedLines.Length; i++)
        {
            var (line, rect) = (gameSpeedLines[i], gameSpeedLines[i].Object.Rect!);
            // At ×1 no line is lit, at ×2 those with index 0 and 1, at ×3 all three.
            var alpha = currentSpeedIndex > 0 && i <= currentSpeedIndex ? 1 : 0;
            // A quick second click would otherwise leave the old slide and fade running against
            // the new ones.
            Session.Current.Tweens.KillAllIn(line.Object);
            if (instant)
            {
                rect.AnchoredPosition = lineInitPos[i];
                line.Color = line.Color.WithAlpha(alpha);
                continue;
            }
            // At a raised speed the lines start 30 to the left, unseen, and slide home. Back at ×1
            // they only fade, from wherever they are.
            if (currentSpeedIndex > 0)
            {
                rect.AnchoredPosition = lineInitPos[i] - new Vector2(LineWay, 0);
                line.Color = line.Color.WithAlpha(0);
                rect.MoveTo(lineInitPos[i], LineTime).Ease(Ease.OutBack);
            }
            line.FadeTo(alpha, currentSpeedIndex > 0 ? LineTime : LeaveTime);
        }
    }

    private void AnimateArrow()
    {
        // Size and opacity start afresh, so that clicks in quick succession each show the whole
        // flight.
        Session.Current.Tweens.KillAllIn(gameSpeedArrow.Object);
        gameSpeedArrow.Object.LocalScale = Vector2.One;
        gameSpeedArrow.Color = gameSpeedArrow.Color.WithAlpha(1);
        gameSpeedArrow.Object.ScaleTo(3, ArrowTime).Ease(Ease.OutBack);
        gameSpeedArrow.FadeTo(0, ArrowTime);
    }

    private void Grow(float scale)
    {
        Object.ScaleTo(scale, HoverTime).Ease(Ease.OutBack);
        gameSpeedCG.FadeTo(1, HoverTime);
    }
}
