namespace Game;

/// <summary>Runs the scene of the map: opens the map of the act, or has a new one drawn, and lets the player walk on it.</summary>
public sealed class MapManager : Component
{
    private const float JourneyTime = 3, TitleFadeTime = 0.5f, TitleTime = 1.5f;

    /// <summary>Tells who is on the way.</summary>
    public required DescriptionObject charDescObj { get; init; }

    /// <summary>Says where an act begins.</summary>
    public required CanvasGroup mapTitlePanel { get; init; }
    public required Label mapTitleText { get; init; }

    /// <summary>What keys and pad can ask about, and what they can press, beside the places on the map.</summary>
    public required List<FocusableBase> focusableSubItems { get; init; }
    public required List<FocusableBase> focusableMenuItems { get; init; }

    private static GameDataManager Game => GameDataManager.instance;

    protected override void OnEnable()
    {
        Texts.LanguageChanged += Describe;
        Describe();
    }

    protected override void OnDisable() => Texts.LanguageChanged -= Describe;

    protected override void OnStart()
    {
        AudioController.ChangeMusic(eMusicType.Map);
        var map = Game.Saves.OpenMap() ?? GenerateNewMap();
        Game.OnOpenPublicMap(true);
        Game.publicMapView.MapBackBtn.Clicked = GoBack;
        RegisterFocusItems();
        if (map.path.Count == 0) ShowAct();
        else Game.publicMapView.View.DrawOnwards(map);
    }

    private void Describe()
    {
        var pupil = Game.Run.Pupil!.CodeName;
        charDescObj.Setup(new(Texts["CharacterSO/PlayerCharacter_Name_" + pupil], Texts["CharacterSO/PlayerCharacter_Desc_" + pupil]));
    }

    private static Map GenerateNewMap()
    {
        var map = MapGenerator.GetMap(Game.Catalogue.Maps[Game.Run.Stage!.Act], Game.Run.Watch.RestSiteChanceDown());
        Game.Run.TakeMap(map);
        return map;
    }

    /// <summary>Back to the slots of the title.</summary>
    private void GoBack()
    {
        Game.Saves.WriteMap();
        Game.returnTitleType = eReturnTitleType.Slot;
        Game.Saves.Map = null;
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.TitleScene);
    }

    private void RegisterFocusItems()
    {
        if (UIFocusManager.Instance is not { } focus) return;
        focus.ClearFocus(eUIFocusType.Main); // the relics of the strip have come by themselves
        foreach (var node in Game.publicMapView.View.OpenNodes) focus.Register(node);
        foreach (var item in focusableSubItems.Concat(Game.publicMapView.FirstFocusItems)) focus.SubRegister(item);
        foreach (var item in focusableMenuItems) focus.MenuRegister(item);
        focus.SetDefaultFocus();
    }

    /// <summary>The act says its name, and the map shows its whole way, from the lord to the pupil.</summary>
    private void ShowAct()
    {
        Game.publicMapView.ScrollNonUi.Travel(JourneyTime);
        mapTitleText.Term = "MapInfo/" + Game.Run.Stage!.StageName;
        mapTitlePanel.Object.Active = true;
        mapTitlePanel.Alpha = 0;
        new Sequence(this).AppendPause(TitleFadeTime).Append(mapTitlePanel.FadeTo(1, TitleFadeTime)).AppendPause(TitleTime).Append(mapTitlePanel.FadeTo(0, TitleFadeTime))
            .OnComplete(() => mapTitlePanel.Object.Active = false);
    }
}
