/*
 * Presents newly opened cards on a page that is used again for each group. Make builds it
 * inactive; Show clears the last cards, sets up the new ones, waits for the confirm button, fades
 * out and deactivates the page. UIBattleResultPanel waits for each Show before it starts the next,
 * which matters because all of them share the same cards object, group and button.
 */
namespace Game;

/// <summary>Shows what a run has opened, until the player has seen it.</summary>
public sealed class UnlockPage : Component
{
    private const float MoveTime = 0.5f, LeaveTime = 0.2f, Pitch = 450, CardScale = 1.08f;

    private readonly CanvasGroup group = new();
    private readonly PopupFocusManager keys = new();

    public required Label Heading { get; init; }
    public required SceneObject Cards { get; init; }
    public required Button ConfirmBtn { get; init; }

    public static UnlockPage Make()
    {
        var heading = new Label { Style = TextStyles.Heading with { Size = 72, Color = TextStyles.BrightPaper } };
        var cards = new SceneObject("Cards") { Rect = UIRect.At(0, -68, 0, 0) };
        var confirm = WordButton.Red("CommonUI/Btn_Confirm", UIRect.Box(800, 930, 320, 104, Anchors.Bottom), letters: 36);
        confirm.Object.Add(new FocusableButton());
        // The delay equals MoveTime, so the button comes in about when Show gives it the keys.
        confirm.Object.Add(new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f, delay = 0.5f });
        var page = new UnlockPage { Heading = heading, Cards = cards, ConfirmBtn = confirm };
        _ = new SceneObject("New things")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [page, page.group, page.keys],
            Children =
            [
                new("Heading") { Rect = UIRect.Box(260, 94, 1400, 100), Components = [heading] },
                new("Lock") { Rect = UIRect.Box(920, 222, 80, 80), Components = [new Image("hud-unlock"), new Stamp()] },
                cards, confirm.Object,
            ],
        };
        return page;
    }

    /// <summary>Three cards at most.</summary>
    public Steps Show(string heading, SceneObject[] cards)
    {
        foreach (var old in Cards.Children) old.Destroy();
        Heading.Term = heading;
        // The last showing left the group faded out.
        group.Alpha = 1;
        Object.Active = true;
        Heading.Object.LocalScale = Vector2.Zero;
        Heading.Object.ScaleTo(1, MoveTime).Ease(Ease.OutBack);
        AudioController.PlaySound(AudioController.Sounds.rewardOpen);
        for (var i = 0; i < cards.Length; i++)
        {
            // Centres the row: three cards stand at -450, 0 and 450, two at -225 and 225, one at
            // 0. Place carries the position and CardScale, because UnlockedCard overwrites the
            // scale of the card itself.
            var place = new SceneObject("Place") { Rect = UIRect.At(Pitch * (i - (cards.Length - 1) / 2f), 0, 0, 0), LocalScale = new(CardScale), Children = [cards[i]] };
            cards[i].Add(new UnlockedCard { delayTime = 0.15f * i });
            Cards.Add(place);
        }

        var isSeen = false;
        // Replaces the handler of the showing before, so a click counts for this one only.
        ConfirmBtn.Clicked = () => isSeen = true;
        yield return Wait.Seconds(MoveTime); // the press that led here may have been one of two
        keys.SetPopupFocus(ConfirmBtn.Object.Get<FocusableButton>()!, left: null, right: null);
        yield return Wait.Until(() => isSeen);
        // The keys are let go before the fade, so that they do not stay on a button that is
        // leaving.
        keys.ClearFocus();
        group.FadeTo(0, LeaveTime);
        yield return Wait.Seconds(LeaveTime);
        Object.Active = false;
    }
}
