namespace Game;

/// <summary>Offers cards, one after another, of which the player takes one or none.</summary>
public sealed class RewardChoice : Component
{
    private const float MoveTime = 0.5f, LeaveTime = 0.25f, SkipWay = 440;

    private readonly List<RewardCard> cards = [];
    private float skipPlace;

    /// <summary>The place of the card that the player takes, -1 for none. Null as long as nothing is decided.</summary>
    private int? decision;

    public required Label Heading { get; init; }

    /// <summary>Where the cards stand. One of them is chosen at most.</summary>
    public required ToggleGroup Row { get; init; }
    public required Button SkipBtn { get; init; }
    public required Button GetBtn { get; init; }
    public required CanvasGroup GetGroup { get; init; }

    /// <summary>Lies below the wards: beside a card it would hide the next one.</summary>
    public required SceneObject UpgradeHint { get; init; }

    /// <summary>Which card the player has taken from the last offer; -1 for none.</summary>
    public int Taken => decision ?? -1;

    /// <summary>A card is chosen, and another one could be.</summary>
    public bool CanChooseAnew => decision is null && Row.Chosen is { IsInteractable: true };

    /// <param name="isGiven">There is one card, which the player takes or leaves.</param>
    /// <param name="home">Where a taken card will live.</param>
    public Steps Offer(string heading, List<SceneObject> offers, bool isGiven, Func<Vector2> home)
    {
        Open(heading);
        yield return Wait.Seconds(MoveTime);

        var skip = SkipBtn.Object.Rect!;
        Tween? arrival = null;
        GetGroup.FadeTo(1, MoveTime);
        Lay(offers);
        cards[0].Slot.Toggle.IsInteractable = !isGiven;
        yield return Wait.Until(() => decision is not null || !cards[^1].Box.Entrance!.IsActive);
        if (decision is null)
        {
            UpgradeHint.Active = cards.Exists(static card => card.Slot is UIDeckItemSlot { CanPreview: true });
            if (isGiven) cards[0].Slot.Toggle.IsOn = true;
            SkipBtn.IsInteractable = true; // nobody leaves behind what they have not seen
            arrival = skip.MoveXTo(skipPlace, MoveTime).Ease(Ease.OutBack);
            TakeFocus(isGiven);
            yield return Wait.Until(() => decision is not null);
        }

        UIFocusManager.Instance?.ClearFocus(eUIFocusType.Main);
        GameDataManager.instance.DescManager.ClosePopup();
        Heading.Object.ScaleTo(0, LeaveTime).Ease(Ease.InQuad);
        arrival?.Kill();
        skip.MoveXTo(skipPlace - SkipWay, LeaveTime).Ease(Ease.InQuad);
        GetGroup.FadeTo(0, LeaveTime);
        UpgradeHint.Active = false;
        for (var i = 0; i < cards.Count; i++)
            if (i != Taken) cards[i].Fall();
        if (Taken >= 0) yield return Start(cards[Taken].FlyTo(home()));
        else yield return Wait.Seconds(LeaveTime);
        Object.Active = false;
    }

    /// <summary>Leads keys and pad back to the card that they have chosen, which is not chosen any more.</summary>
    public bool ChooseAnew()
    {
        if (!CanChooseAnew) return false;
        UIFocusManager.Instance!.RequestFocus(Row.Chosen!.Object.Get<IFocusable>());
        Row.SwitchAllOff();
        return true;
    }

    protected override void OnCreate()
    {
        skipPlace = SkipBtn.Object.Rect!.AnchoredPosition.X;
        SkipBtn.Clicked = () => Decide(-1);
        GetBtn.Clicked = () => Decide(cards.FindIndex(static card => card.Slot.Toggle.IsOn));
    }

    private void Decide(int place)
    {
        if (decision is not null) return;
        decision = place;
        SkipBtn.IsInteractable = false;
        AudioController.PlayUISound(place >= 0 ? AudioController.Sounds.rewardGet : AudioController.Sounds.uiDoubleTap);
    }

    private void Open(string heading)
    {
        Object.Active = true;
        decision = null;
        SkipBtn.IsInteractable = false;
        foreach (var card in cards) card.Object.Destroy();
        cards.Clear();
        Heading.Term = heading;
        Heading.Object.LocalScale = Vector2.Zero;
        Heading.Object.ScaleTo(1, MoveTime).Ease(Ease.OutBack);
        SkipBtn.Object.Rect!.AnchoredPosition = SkipBtn.Object.Rect.AnchoredPosition with { X = skipPlace - SkipWay };
        GetGroup.Alpha = 0;
        UpgradeHint.Active = false;
        AllowTaking(false);
    }

    /// <summary>Whoever has chosen with the mouse, or reads the strip meanwhile, finds the keys where the choice is taken.</summary>
    private void AllowTaking(bool isChosen)
    {
        GetBtn.IsInteractable = isChosen;
        GetBtn.Object.Get<FocusableButton>()!.SetDefaultFocus(isChosen);
    }

    private void Lay(List<SceneObject> offers)
    {
        var (scale, pitch) = offers.Count switch { 1 => (1.25f, 0), <= 3 => (1.06f, 460), _ => (0.98f, 400) };
        foreach (var offer in offers)
        {
            var card = RewardCard.Make(offer);
            card.Slot.Toggle.Group = Row;
            (card.Slot.Toggle.Navigation, card.Slot.Toggle.Down) = (Navigation.Explicit, GetBtn); // the way out may be nearer
            card.Slot.Toggle.Changed += isOn =>
            {
                AllowTaking(Row.Chosen.Exists);
                if (isOn) LeadOn(card.Slot.Toggle);
            };
            card.Slot.Object.Get<FocusableToggle>()!.ClickedAgain = () => LeadOn(card.Slot.Toggle);
            Row.Object.Add(card.Object);
            card.Rise(pitch * (cards.Count - (offers.Count - 1) / 2f), scale, cards.Count);
            cards.Add(card);
        }
    }

    /// <summary>The next press of keys and pad takes what they have chosen. On the golden frame of the card nobody would see the mark.</summary>
    private void LeadOn(Toggle chosen)
    {
        (GetBtn.Navigation, GetBtn.Up) = (Navigation.Explicit, chosen);
        if (UIFocusManager.Instance is { CurrentFocus: not null } focus) focus.RequestFocus(GetBtn.Object.Get<FocusableButton>());
    }

    /// <summary>Hands the offer to keys and pad. They begin with what is given, or with the choice.</summary>
    private void TakeFocus(bool isGiven)
    {
        IEnumerable<Selectable> toggles = cards.Select(static card => card.Slot.Toggle);
        UIFocusManager.Instance?.LeadTo(isGiven ? [GetBtn, .. toggles, SkipBtn] : [.. toggles, GetBtn, SkipBtn]);
    }
}
