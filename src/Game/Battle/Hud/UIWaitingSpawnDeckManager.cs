namespace Game;

/// <summary>The list of the wards that are not on the field, and the button that opens it.</summary>
public sealed class UIWaitingSpawnDeckManager : Component
{
    private const float OpenTime = 0.2f;

    private readonly List<UIWaitingSpawnDeck> iconPool = [];
    private readonly ListUIFocusManager focus = new();
    private UIWaitingSpawnDeck? currentHoverTarget;

    public required ScrollSpawner scrollSpawner { get; init; }
    public required Button BSDPBtn { get; init; }

    /// <summary>Says what the button leads to. The open list says it itself.</summary>
    public required DescriptionHandler Tooltip { get; init; }
    public required Label waitingSpawnDeckCount_Txt { get; init; }

    public required SceneObject deckPanel { get; init; }

    /// <summary>Lies over the battle while the list is open.</summary>
    public required Image Shade { get; init; }

    /// <summary>Keeps everything else from the pointer; a click on it closes the list.</summary>
    public required Button bgButton { get; init; }
    public required ScrollView list { get; init; }

    /// <summary>Says what the ward under the pointer does.</summary>
    public required SceneObject hoverPanel { get; init; }
    public required Label hoverNameText { get; init; }
    public required Label hoverDescText { get; init; }

    public void ToggleDeckPanel()
    {
        var opens = !deckPanel.Active;
        deckPanel.Active = bgButton.Object.Active = opens;
        Shade.FadeTo(opens ? 0.45f : 0, OpenTime).OnRealTime();
        HideHover();
        if (!opens)
        {
            Explain();
            return;
        }
        Tooltip.ClearAction();
        focus.OpenListUI(eListUIType.WaitingDeck, BSDPBtn, list.Content);
        deckPanel.LocalScale = Vector2.Zero;
        deckPanel.ScaleTo(1, OpenTime).OnRealTime().OnComplete(focus.BeginFocus);
        list.JumpToTop();
        HandleDeckUpdated();
        AudioController.PlaySound(AudioController.Sounds.deckBag);
    }

    public void ShowHover(UIWaitingSpawnDeck source)
    {
        currentHoverTarget = source;
        var ward = source.DeckData;
        hoverNameText.Text = ward.SO.NameAt(ward.UpgradeLevel);
        hoverDescText.Text = ward.SO.GetDynamicEffectDesc(ward);
        hoverPanel.Active = true;
    }

    public void HideHoverIfHoveringOn(UIWaitingSpawnDeck target)
    {
        if (target == currentHoverTarget) HideHover();
    }

    protected override void OnCreate()
    {
        waitingSpawnDeckCount_Txt.Text = GameDataManager.instance.Satchel.Wards.DeckList.Count.ToString();
        deckPanel.Add(focus);
        Explain();
        BSDPBtn.Clicked += ToggleDeckPanel;
        bgButton.Clicked += ToggleDeckPanel;
    }

    protected override void OnEnable() => scrollSpawner.OnDeckStateChangedHandler += HandleDeckUpdated;

    protected override void OnDisable() => scrollSpawner.OnDeckStateChangedHandler -= HandleDeckUpdated;

    /// <summary>The wheel can mean nothing else, unless the menu lies over the list.</summary>
    protected override void OnUpdate() => list.HearsWheelEverywhere = focus.IsInFront;

    /// <summary>The ward may be gliding.</summary>
    protected override void OnLateUpdate()
    {
        if (currentHoverTarget.Exists) hoverPanel.Position = hoverPanel.Position with { Y = currentHoverTarget.Object.Position.Y };
    }

    private void Explain() => Tooltip.Explain("InfoDesc/WaitingSpawnDeck_Title", "InfoDesc/WaitingSpawnDeck_Desc");

    private void HandleDeckUpdated()
    {
        waitingSpawnDeckCount_Txt.Text = scrollSpawner.WaitingSpawnList.Count.ToString();
        if (deckPanel.Active) UpdateDeckUI();
    }

    private void UpdateDeckUI()
    {
        var (cards, hadFocus) = (scrollSpawner.WaitingSpawnList, focus.CurrentFocus.Exists);
        while (iconPool.Count < cards.Count) iconPool.Add(list.Content.Object.Add(WaitingWards.Entry()).Get<UIWaitingSpawnDeck>()!);
        Lead(BSDPBtn, cards.Count == 0); // there is nothing else to be marked then
        for (var i = 0; i < iconPool.Count; i++)
        {
            var entry = iconPool[i];
            entry.Object.Active = i < cards.Count;
            if (entry.Object.Active) entry.Setup(cards[i].deckData, cards[i].CurrentCooldown);
            Lead(entry, entry.Object.Active);
        }
        if (hadFocus && !focus.CurrentFocus.Exists) focus.SetDefaultFocus(); // its ward hangs in the fog now
        if (currentHoverTarget is { Exists: true, Object.Active: true }) ShowHover(currentHoverTarget);
        else HideHover();
    }

    /// <summary>Lets keys and pad reach an entry, or no longer.</summary>
    private void Lead(Component entry, bool isThere)
    {
        var target = entry.Object.Get<IFocusable>()!;
        if (isThere) focus.Register(target);
        else focus.Unregister(target);
    }

    private void HideHover()
    {
        currentHoverTarget = null;
        hoverPanel.Active = false;
    }
}
