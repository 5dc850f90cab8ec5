/*
 * Lets the player choose a watch from 0 up to one beyond the highest the selected slot records for
 * the pupil. Arrows and keys both end in Step, which moves currentDepth round in a ring and
 * redraws the heading, the rules and the emblem. Pupil must be set before the player steps or
 * starts, as both read it without a check. Starting hands pupil and watch to TitleManager.
 */
namespace Game;

/// <summary>Which watch of the night? Up to the one after the latest that the pupil has come through, and round again.</summary>
public sealed class DifficultyPanelManager : TitlePanel
{
    public const int LastWatch = 20;

    /// <summary>
    /// Runs from 0 to Highest; at 0 none of the rules is in force.
    /// </summary>
    public int currentDepth { get; private set; }

    public required Label depthText { get; init; }
    public required DifficultyLevelPanelManager difficultyLevelPanelManager { get; init; }
    public required Button prevArrowBtn { get; init; }
    public required Button nextArrowBtn { get; init; }
    public required FocusableButton startBtn { get; init; }

    /// <summary>One for each watch from the first on.</summary>
    public required DifficultyListItem[] difficultyItems { get; init; }

    /// <summary>Who sets out.</summary>
    public PlayerCharacterSO? Pupil { get; set; }

    public override float Shade => 0.62f;
    public override bool HasMoon => false;

    /// <summary>
    /// With 3 recorded the result is 4; with 20 recorded the sum is 21 and the limit brings it back
    /// to 20. Depends on the selected slot as well as on Pupil, and is read afresh at each step.
    /// </summary>
    private int Highest => Math.Min(GameDataManager.instance.Saves.Slot.HighestWatch(Pupil!.ID) + 1, LastWatch);

    public static DifficultyPanelManager Make()
    {
        var title = new Label { Style = TextStyles.Heading with { Size = 72 }, Wraps = false };
        var start = SetOutButton.Make(UIRect.Box(740, 880, 440, 124, Anchors.Bottom));
        var (previous, next) = (Arrow(-270, isMirrored: true), Arrow(270, isMirrored: false));
        // The items are made for watches 1 to LastWatch in order, so index i holds watch i + 1.
        // UpdateDifficultyUI relies on that.
        var panel = new DifficultyPanelManager
        {
            depthText = title, difficultyLevelPanelManager = DifficultyLevelPanelManager.Make(), prevArrowBtn = previous, nextArrowBtn = next, startBtn = start,
            difficultyItems = [.. Enumerable.Range(1, LastWatch).Select(DifficultyListItem.Make)],
        };
        previous.Clicked = panel.TriggerPrevDepth;
        next.Clicked = panel.TriggerNextDepth;
        start.targetButton.Clicked = panel.OnClickStart;
        _ = new SceneObject("Watches")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [panel],
            Children =
            [
                new("Watch") { Rect = UIRect.Box(460, 50, 1000, 110, Anchors.Top), Components = [title] },
                panel.difficultyLevelPanelManager.Object,
                previous.Object, next.Object,
                .. panel.difficultyItems.Select(static item => item.Object),
                start.Object,
            ],
        };
        return panel;
    }

    public override void RefreshFocus()
    {
        // Going back to 0 keeps a watch chosen for one pupil from staying when another, with a
        // lower limit, comes to this panel.
        currentDepth = 0;
        UpdateDifficultyUI();
        base.RefreshFocus();
    }

    public void TriggerPrevDepth() => Step(-1, prevArrowBtn);
    public void TriggerNextDepth() => Step(1, nextArrowBtn);

    private void Step(int by, Button arrow)
    {
        var count = Highest + 1;
        // Adding count keeps the remainder from going negative. If Highest is 4, count is 5: from
        // 0 a step back gives (0 - 1 + 5) % 5 = 4, and from 4 a step on gives 10 % 5 = 0.
        currentDepth = (currentDepth + by + count) % count;
        AudioController.PlayUISound(AudioController.Sounds.uiLever);
        Nudge(arrow, by);
        UpdateDifficultyUI();
    }

    private void UpdateDifficultyUI()
    {
        depthText.Text = Texts.Format("CommonUI/Abyss_Level", currentDepth);
        // Stops the growth begun by an earlier step before the heading is made small again.
        Session.Current.Tweens.KillAllOf(depthText.Object);
        depthText.Object.LocalScale = new(0.8f);
        depthText.Object.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        // Rules add up: at watch 3 the items 0, 1 and 2 are lit, which are watches 1 to 3.
        for (var i = 0; i < difficultyItems.Length; i++) difficultyItems[i].SetInForce(i < currentDepth);
        difficultyLevelPanelManager.SetDifficultyLevelMark(currentDepth);
    }

    private void OnClickStart()
    {
        Log.Info($"출정! 선택된 난이도: {currentDepth}단계");
        // This panel is still on top when TitleManager picks the scene, so the run goes to the map
        // without the lesson, even at watch 0. No star is passed, so all sliding parts of the
        // panel leave.
        Title.SetOut(Pupil!, currentDepth);
    }

    private static Button Arrow(float x, bool isMirrored)
    {
        var arrow = new Button();
        _ = new SceneObject(isMirrored ? "Previous" : "Next")
        {
            Rect = UIRect.At(x, 70, 104, 104),
            Components = [arrow, new UIButtonAnimation()],
            Children = [new("Picture") { Rect = UIRect.Fill(), Components = [new Image("hud-arrow") { FlipX = isMirrored }] }],
        };
        return arrow;
    }

    private static void Nudge(Button arrow, int direction)
    {
        // Moves the picture and not the button, so the area to press stays where it is. The
        // picture has to remain the first child.
        var picture = arrow.Object.Children[0].Rect!;
        Session.Current.Tweens.KillAllOf(picture.Object);
        // A nudge cut short would leave the picture off its place, and the next one would start
        // from there.
        picture.AnchoredPosition = Vector2.Zero;
        picture.MoveXTo(12 * direction, 0.1f).Loop(2, backAndForth: true);
    }
}
