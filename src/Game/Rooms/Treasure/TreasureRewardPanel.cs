/*
 * Presents one found relic and records what the player does with it. Offer builds the card, plays
 * the entrance and waits until Decide, which both buttons call, has set the decision. The caller
 * can then read IsKept and run Leave, which sends the card to its new home or lets it fall and
 * hides the panel again. Offer has to come before Leave, because it makes the card that Leave
 * moves. The panel itself neither gives nor takes back the relic.
 */
namespace Game;

/// <summary>Shows the relic that was found. The player keeps it or gives it back; the first word counts.</summary>
public sealed class TreasureRewardPanel : Component
{
    private const float StepTime = 0.3f, SlideTime = 0.5f, SlideWay = 500;

    /// <summary>
    /// Null until Offer has made it.
    /// </summary>
    private RewardCard card = null!;
    /// <summary>
    /// Null means that nothing has been decided. Nothing sets it back, so a panel serves a single
    /// offer: a second one would find the old answer and not wait.
    /// </summary>
    private bool? decision;

    /// <summary>Dims the room.</summary>
    public required Image Dark { get; init; }
    public required Image Glow { get; init; }
    public required Label Title { get; init; }
    public required CanvasGroup KeepGroup { get; init; }
    public required Button KeepBtn { get; init; }
    public required CanvasGroup GiveBackGroup { get; init; }
    public required Button GiveBackBtn { get; init; }

    /// <summary>
    /// Also false while the decision is open, so it tells something only after Offer has ended.
    /// </summary>
    public bool IsKept => decision == true;

    public static TreasureRewardPanel Make()
    {
        var (dark, glow) = (new Image { Color = TextStyles.Night }, new Image("fx-light") { Color = Color.Hex("#ffe9b0"), Glows = true });
        var title = new Label { Term = "CommonUI/Treasure_Result_Title", Style = TextStyles.Heading with { Color = TextStyles.BrightPaper }, Wraps = false };
        var keep = WordButton.Red("CommonUI/Btn_Keep", UIRect.Box(790, 914, 340, 108, Anchors.Bottom), letters: 36);
        var giveBack = WordButton.Edge("CommonUI/Btn_GiveBack", 770, width: 285);
        foreach (var button in new[] { keep, giveBack }) button.Object.Add(new FocusableButton());
        keep.Object.Add(new UIButtonAnimation { focusScale = 1.1f, duration = 0.3f });
        keep.Object.Add(ShortcutIcon.Make(eControllerKey.WestButton, eKeyboardKey.Space, new(0, 72)));
        giveBack.Object.Add(ShortcutIcon.Make(eControllerKey.NorthButton, eKeyboardKey.Backspace, new(142, 50)));
        var panel = new TreasureRewardPanel { Dark = dark, Glow = glow, Title = title, KeepBtn = keep, KeepGroup = keep.Object.Add(new CanvasGroup()), GiveBackBtn = giveBack, GiveBackGroup = giveBack.Object.Add(new CanvasGroup()) };
        _ = new SceneObject("Reward")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [panel],
            Children =
            [
                new("Ground") { Rect = UIRect.Fill(0, InfoStrip.Height, 0, 0), Components = [new Catcher()] },
                new("Glow") { Rect = UIRect.At(0, -18, 1300, 1300), Components = [glow] },
                new("Title") { Rect = UIRect.Box(210, 116, 1500, 98), Components = [title] },
                keep.Object, giveBack.Object,
            ],
        };
        InfoStrip.Behind(dark);
        return panel;
    }

    /// <summary>Ends when the player has decided.</summary>
    public Steps Offer(RelicSO relic)
    {
        // Dark is not among the panel's children, so it has to be switched on and off along with
        // the panel.
        Object.Active = Dark.Object.Active = true;
        card = RewardCard.Make(RelicCard.Make());
        card.Slot.Object.Get<UIRelicItemSlot>()!.Setup(relic);
        card.Slot.Toggle.IsInteractable = false;
        // The same centre as the glow, which lies behind it.
        card.Object.Rect!.AnchoredPosition = new(0, -18);
        card.Object.LocalScale = Vector2.Zero;
        card.Box.Alpha = 1;
        Object.Add(card.Object);
        foreach (var hidden in new Renderer[] { Dark, Glow, Title }) hidden.Color = hidden.Color.WithAlpha(0);
        KeepGroup.Alpha = 0;
        var tag = GiveBackBtn.Object.Rect!;
        // Must be read before the tag is pushed out to the left, as the entrance brings it back to
        // exactly this place.
        var place = tag.AnchoredPosition.X;
        tag.AnchoredPosition -= new Vector2(SlideWay, 0);
        AudioController.PlayUISound(AudioController.Sounds.rewardOpen);

        // The card, the dark and the glow take the first 0.3 seconds, the title follows until 0.6
        // and the keep button until 0.9. The other button is inserted at 0.3 and slides in beside
        // them until 0.8. Both groups hold the whole sequence as their entrance, not just their
        // own part, and Decide relies on that.
        GiveBackGroup.Entrance = KeepGroup.Entrance = new Sequence(this).Append(card.Object.ScaleTo(1.3f, StepTime).Ease(Ease.OutBack)).Join(card.Flash.FadeTo(0, StepTime))
            .Join(Dark.FadeTo(0.5f, StepTime)).Join(Glow.FadeTo(0.4f, StepTime))
            .Append(Title.FadeTo(1, StepTime)).Append(KeepGroup.FadeTo(1, StepTime)).Insert(StepTime, tag.MoveXTo(place, SlideTime).Ease(Ease.OutBack));
        UIFocusManager.Instance?.LeadTo(KeepBtn, GiveBackBtn);
        yield return Wait.Until(() => decision is not null);
        UIFocusManager.Instance!.ClearFocus(eUIFocusType.Main);
        GameDataManager.instance.DescManager.ClosePopup();
    }

    /// <param name="home">Where a relic that is kept will live. One that is given back falls.</param>
    public Steps Leave(Vector2? home)
    {
        foreach (var left in new Renderer[] { Dark, Glow, Title }) left.FadeTo(0, StepTime);
        KeepGroup.FadeTo(0, StepTime);
        var tag = GiveBackBtn.Object.Rect!;
        tag.MoveXTo(tag.AnchoredPosition.X - SlideWay, StepTime).Ease(Ease.InQuad);
        if (home is { } place)
        {
            AudioController.PlayUISound(AudioController.Sounds.rewardGet);
            // Waited for, since the panel is switched off below and the card is its child.
            yield return Start(card.FlyTo(place));
        }
        else
        {
            card.Fall();
            // Fall is not waited for itself, so this sets how long the falling card is seen. It
            // also covers the fades above, which take as long.
            yield return Wait.Seconds(StepTime);
        }
        Object.Active = Dark.Object.Active = false;
    }

    protected override void OnCreate()
    {
        KeepBtn.Clicked = () => Decide(true);
        GiveBackBtn.Clicked = () => Decide(false);
    }

    /// <summary>Nobody decides about what they have not seen yet.</summary>
    private void Decide(bool isKept)
    {
        // A press during the entrance is dropped, not kept for later. After it, only the first
        // press fills the empty decision: keep followed by give back stays keep.
        if (KeepGroup.Entrance is not { IsActive: true }) decision ??= isKept;
    }
}
