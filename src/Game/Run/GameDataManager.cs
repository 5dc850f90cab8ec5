namespace Game;

/// <summary>
/// What the game knows beyond a single scene: its content, the saves, the run being played. It boots the game and lives as long as the
/// program.
/// </summary>
public sealed partial class GameDataManager : SingletonPass<GameDataManager>
{
    public const string TitleScene = "00_Title";
    public const string MapScene = "01_Map";
    public const string TutorialScene = "09_Tutorial";

    /// <exception cref="ContentFaults">Without content there is nothing to know.</exception>
    public GameDataManager()
    {
        Catalogue = Catalogue.Read(Path.Combine(Assets.ContentFolder, "data"));
        Satchel = new(Catalogue, Saves);
        Purse = new(Saves, Satchel);
        Run = new(Catalogue, Saves, Satchel);
        Finds = new(Catalogue, Saves, Run);
        publicMapView = PublicMapView.Make(Catalogue.NodeBlueprints);
    }

    /// <summary>Content and saves have been read; the title is about to appear.</summary>
    public static event Action? OnCompletedInit
    {
        add => Session.Current.State<Listeners>().CompletedInit += value;
        remove => Session.Current.State<Listeners>().CompletedInit -= value;
    }

    /// <summary>The player controls the game in another way than before.</summary>
    public static event Action? OnChangedInputDevice
    {
        add => Session.Current.State<ControlScheme>().Changed += value;
        remove => Session.Current.State<ControlScheme>().Changed -= value;
    }

    /// <summary>The game begins here: what was saved is read, and the title appears.</summary>
    public bool LeadsToTitle { get; init; }

    /// <summary>Everything there is, whether this run can meet it or not.</summary>
    public Catalogue Catalogue { get; }

    public Saves Saves { get; } = new();
    public Satchel Satchel { get; }
    public Purse Purse { get; }
    public Run Run { get; }
    public Finds Finds { get; }
    public ControlScheme Controls => Session.Current.State<ControlScheme>();

    public AtlasLoader? atlasLoader { get; init; }
    public DescriptionManager DescManager { get; } = DescriptionManager.Make();
    public KeyManager KeyManager { get; } = new();
    public KeyboardManager KeyboardManager { get; } = new();

    /// <summary>The map, which can be laid over any scene.</summary>
    public PublicMapView publicMapView { get; }

    /// <summary>Which panel the title opens with.</summary>
    public eReturnTitleType returnTitleType { get; set; }

    public void OnOpenPublicMap(bool open) => publicMapView.Object.Active = open;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (instance != this) return;
        Object.Add(new PopupFocusInputHandler());
        Object.Add(FocusFrame.Make());
        Object.Add(DescManager.Object);
        Object.Add(publicMapView.Object);
        Object.Add(new SceneObject("Audio") { Components = [new AudioController(Catalogue.Audio)] });
    }

    protected override void OnStart()
    {
        Scenes.Loaded += SceneLoaded;
        if (LeadsToTitle) Start(Boot());
        Input.Cursor = CursorMode.Visible;
        Tremk_HapticFeedback.HapticsEnabled = true;
    }

    protected override void OnDestroy() => Scenes.Loaded -= SceneLoaded;

    protected override void OnQuit() => Saves.WriteMap();

    private Steps Boot()
    {
        yield return Wait.Frame;
        if (atlasLoader.Exists)
        {
            var loading = atlasLoader.StartLoadingProcess();
            yield return loading;
            if (loading.Exception is { } fault) Log.Error($"[GameDataManager] The pictures of the title cannot be read: {fault.InnerException}");
        }
        Log.Info($"부적 DB 구축 완료: 총 {Catalogue.LastingWards.Count}개 로드됨.");
        Log.Guard(Saves.LoadShared, this);
        Log.Guard(Saves.LoadSlots, this);
        yield return Wait.Frame;
        Session.Current.State<Listeners>().CompletedInit.TellAll();
        Controls.Restore();
        Log.Info("Enter Title Scene...");
        FadeSceneManager.Instance.LoadSceneWithFade(TitleScene, fadeOut: 0);
    }

    private void SceneLoaded(Scene scene)
    {
        OnOpenPublicMap(false);
        DescManager.SetHideDescription(false);
        DescManager.ClosePopup();
    }

    private sealed class Listeners
    {
        public Action? CompletedInit;
    }
}

public enum eReturnTitleType { Title, Slot, Character }

/// <summary>The scenes, for reports.</summary>
public enum eScene { Title, Map, Battle, RestSite, TreasureRoom, SchoolShop, UpgradeRoom, MysteryEvent, Tutorial }
