namespace Game;

/// <summary>The buttons for relics, satchel, map, settings and codex, and what the right end of the strip says about itself.</summary>
public sealed class BIP_RightManager : Component
{
    private UICodexPanel? codex;

    public required UIShowOnlyDeck Satchel { get; init; }
    public required RelicCount Relics { get; init; }
    public required Button bip_MapBtn { get; init; }
    public required Button bip_SettingBtn { get; init; }
    public required Button bip_CollectionBtn { get; init; }

    public required DescriptionObject deckDescObj { get; init; }
    public required DescriptionObject relicDescObj { get; init; }
    public required DescriptionObject collectionDescObj { get; init; }
    public required DescriptionObject mapDescObj { get; init; }
    public required DescriptionObject settingDescObj { get; init; }
    public DescriptionObject? speedDescObj { get; init; }

    /// <summary>False while the player has something to decide first: no other screen shall lie over that, and take its keys away. Settings are always open.</summary>
    public bool AllowsScreens
    {
        set
        {
            if (Satchel.deckBtn.IsInteractable == value) return;
            Satchel.deckBtn.IsInteractable = Relics.relicBtn.IsInteractable = bip_MapBtn.IsInteractable = bip_CollectionBtn.IsInteractable = value;
            if (!value) ListUIFocusManager.CloseLists();
        }
    }

    /// <summary>Closes every list for the one that a button of the strip shows, and also that one when it is open.</summary>
    /// <returns>Whether it shall open.</returns>
    public static bool MakeRoomFor(CardListPanel? list)
    {
        var wasOpen = list is { Exists: true, IsOpen: true };
        ListUIFocusManager.CloseLists();
        return !wasOpen;
    }

    protected override void OnEnable() => Texts.LanguageChanged += Describe;
    protected override void OnDisable() => Texts.LanguageChanged -= Describe;

    protected override void OnStart()
    {
        Describe();
        bip_MapBtn.Clicked += OnClickMapButton;
        bip_SettingBtn.Clicked += GameSettingManager.instance.OpenSettingMenu;
        bip_CollectionBtn.Clicked += OnClickCodexButton;
    }

    private static void OnClickMapButton()
    {
        AudioController.PlayUISound(AudioController.Sounds.uiLever);
        var map = GameDataManager.instance.publicMapView;
        var wasOpen = map.IsOverlay;
        ListUIFocusManager.CloseLists();
        if (!wasOpen) map.Press();
    }

    private void OnClickCodexButton()
    {
        if (!MakeRoomFor(codex)) return;
        codex = codex.Alive() ?? CardListPanel.Lay(UICodexPanel.Make());
        codex.OpenPanel();
    }

    private void Describe()
    {
        Explain(deckDescObj, "Scroll");
        Explain(relicDescObj, "Relic");
        Explain(collectionDescObj, "Collection");
        Explain(mapDescObj, "Map");
        Explain(settingDescObj, "Setting");
        Explain(speedDescObj, "Speed");
    }

    private static void Explain(DescriptionObject? thing, string term) => thing?.Setup(new(Texts["InfoDesc/Title_" + term], Texts["InfoDesc/Desc_" + term]));
}
