namespace Game;

/// <summary>
/// Shows what has become of the satchel: gained, sharpened, changed and removed wards, and relics. What is shown together stands side by side; the next
/// thing begins with an empty panel. Whoever opens the panel also hides it.
/// </summary>
public sealed class UIResultDeckListPanel : Component
{
    private const float StepTime = 0.3f, SlideTime = 0.4f, SlideWay = 150;

    private readonly ListUIFocusManager focus = new() { Enabled = false };
    private int running;

    public required SceneObject panelRoot { get; init; }

    /// <summary>Where the cards stand.</summary>
    public required ResultRow container { get; init; }
    public required Button leaveBtn { get; init; }

    /// <summary>Holds the button, which comes when there is nothing more to see.</summary>
    public required CanvasGroup resultCanvasGroup { get; init; }

    /// <summary>For whoever lets the player read on before the panel is hidden.</summary>
    public required PressAnywhere Press { get; init; }

    /// <summary>Wards gained, one after another.</summary>
    public void ShowInstant(List<DeckData> resultDecks, Action? onComplete) => Play(Gain(resultDecks, showsUpgrades: false), onComplete);

    /// <summary>What a relic has given and sharpened. The player ends the look.</summary>
    public void ShowSpecialSequence(List<DeckData> resultDecks, Action? onComplete) => Play(Gain(resultDecks, showsUpgrades: true), () => Start(LetLeave(onComplete)));

    /// <summary>Wards as they were, and then, one after another, as they are now.</summary>
    public void PlayUpgrade(List<DeckData> upgradedDecks, Action? onComplete) => Play(Upgrade(upgradedDecks), onComplete);

    /// <summary>The same, and the player ends the look.</summary>
    public void SetupForUpgradeResult(List<DeckData> resultDecks, Action? onConfirm) => Play(Upgrade(resultDecks), () => Start(LetLeave(onConfirm)));

    /// <summary>Any number of wards sharpened in one stroke.</summary>
    public void PlayUpgradeAll(List<DeckData> upgradedDecks, Action? onComplete) => Play(UpgradeAtOnce(upgradedDecks), onComplete);

    public void SetupForRemoveResult(DeckData removedDeck, Action? onConfirm) => Play(Burn([removedDeck], lookTime: 1, burnTime: 1), onConfirm);

    /// <summary>Wards removed one after another.</summary>
    public void PlayMultipleRemoveResult(List<DeckData> removedDecks, Action? onComplete) => Play(Burn(removedDecks, lookTime: 0.45f, burnTime: 0.45f), onComplete);

    /// <summary>A ward that has become another one.</summary>
    public void SetupForTransformResult(DeckData beforeDeck, DeckData afterDeck, Action? onComplete) => Play(Change(beforeDeck, afterDeck), onComplete);

    public void PlayRelicAcquisition(RelicSO relic, Action? onComplete) => Play(Gain(relic), onComplete);

    /// <summary>Also ends what has not been shown yet.</summary>
    public void Hide()
    {
        StopRoutines();
        running = 0;
        panelRoot.Active = false;
    }

    protected override void OnCreate() => panelRoot.Add(focus);

    private void Play(Steps steps, Action? onComplete)
    {
        if (running++ == 0) Clear();
        panelRoot.Active = focus.Enabled = true; // what lies below is covered
        Start(Run());

        Steps Run()
        {
            yield return Start(steps);
            if (--running == 0) focus.CloseListUI();
            onComplete?.Invoke();
        }
    }

    private void Clear()
    {
        container.Clear();
        (resultCanvasGroup.Alpha, resultCanvasGroup.IsInteractable) = (0, false);
    }

    private Steps Gain(List<DeckData> wards, bool showsUpgrades)
    {
        var cards = wards.ConvertAll(Add);
        foreach (var card in cards) card.Object.LocalScale = Vector2.Zero;
        for (var i = 0; i < wards.Count; i++)
        {
            yield return Wait.Seconds(StepTime);
            cards[i].AnimateIn(StepTime);
            if (showsUpgrades && wards[i].IsUpgraded) ShowUpgrade(cards[i], wards[i]);
        }
        yield return Wait.Seconds(StepTime);
    }

    private Steps Gain(RelicSO relic)
    {
        var card = container.Add(RelicCard.Shown(relic));
        card.LocalScale = Vector2.Zero;
        card.ScaleTo(1, StepTime).Ease(Ease.OutBack);
        AudioController.PlaySound(AudioController.Sounds.rewardItemOpen);
        yield return Wait.Seconds(1.2f);
    }

    private Steps Upgrade(List<DeckData> wards)
    {
        var cards = wards.ConvertAll(ward => Add(Before(ward)));
        foreach (var card in cards) card.Object.Parent!.Get<CanvasGroup>()!.Alpha = 0;
        foreach (var card in cards)
        {
            card.Object.Rect!.AnchoredPosition = new(0, -SlideWay);
            card.Object.Rect.MoveYTo(0, SlideTime).Ease(Ease.OutBack);
            card.Object.Parent!.Get<CanvasGroup>()!.FadeTo(1, SlideTime);
            yield return Wait.Seconds(SlideTime);
        }
        yield return Wait.Seconds(0.5f);
        for (var i = 0; i < wards.Count; i++)
        {
            yield return Wait.Seconds(StepTime);
            cards[i].AnimateIn(StepTime);
            ShowUpgrade(cards[i], wards[i]);
        }
        yield return Wait.Seconds(0.2f);
    }

    private Steps UpgradeAtOnce(List<DeckData> wards)
    {
        var cards = wards.ConvertAll(ward => Add(Before(ward)));
        yield return Wait.Seconds(0.7f);
        for (var i = 0; i < wards.Count; i++) ShowUpgrade(cards[i], wards[i]);
        yield return Wait.Seconds(0.5f);
    }

    private Steps Burn(List<DeckData> wards, float lookTime, float burnTime)
    {
        foreach (var ward in wards)
        {
            var slip = RemoveDeckSlotItem.Make(ward);
            container.Add(slip.Object);
            yield return Wait.Seconds(lookTime);
            slip.Burn(burnTime);
            yield return Wait.Seconds(burnTime);
            container.Remove(slip.Object);
        }
    }

    private Steps Change(DeckData before, DeckData after)
    {
        const float LookTime = 0.5f;
        var card = Add(before);
        yield return Wait.Seconds(LookTime);
        card.Setup(after, DeckListMode.ViewOnly);
        card.AnimateIn(StepTime);
        card.PlayChangeParticle();
        yield return Wait.Seconds(LookTime);
    }

    private UIDeckItemSlot Add(DeckData ward) => container.Add(WardCard.Shown(ward)).Get<UIDeckItemSlot>()!;

    /// <summary>The ward as it was a level earlier.</summary>
    private static DeckData Before(DeckData ward) => new(ward.SO, Math.Max(0, ward.UpgradeLevel - 1));

    private static void ShowUpgrade(UIDeckItemSlot card, DeckData ward)
    {
        card.Setup(ward, DeckListMode.Upgrade);
        card.ShowFinalUpgradeResultText();
        card.PlayUpgradeParticle();
    }

    /// <summary>What is shown together is left together.</summary>
    private Steps LetLeave(Action? onLeave)
    {
        yield return Wait.While(() => running > 0);
        var strip = Scenes.FindFirst<BIP_RightManager>();
        strip?.AllowsScreens = false;
        resultCanvasGroup.IsInteractable = true;
        resultCanvasGroup.FadeTo(1, SlideTime);
        leaveBtn.Clicked = Leave;
        focus.OpenListUI(eListUIType.Deck, leaveBtn);
        focus.Register(leaveBtn.Object.Get<IFocusable>()!);
        focus.SetDefaultFocus();

        void Leave()
        {
            resultCanvasGroup.IsInteractable = false;
            strip.Alive()?.AllowsScreens = true;
            focus.CloseListUI();
            onLeave?.Invoke();
        }
    }
}
