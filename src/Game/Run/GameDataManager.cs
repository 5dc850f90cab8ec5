namespace Game;

/// <summary>
/// What the game knows beyond a single scene: its content, the three slots, the run being played. It boots the game and lives
/// as long as the program. This file: the boot, and the parts that others share.
/// </summary>
public sealed partial class GameDataManager : SingletonPass<GameDataManager>
{
    public const string TitleScene = "00_Title";

    /// <summary>Content and saves have been read; the title is about to appear.</summary>
    public static event Action? OnCompletedInit
    {
        add => Session.Current.State<Listeners>().CompletedInit += value;
        remove => Session.Current.State<Listeners>().CompletedInit -= value;
    }

    /// <summary>The player controls the game in another way than before.</summary>
    public static event Action? OnChangedInputDevice
    {
        add => Session.Current.State<Listeners>().ChangedInputDevice += value;
        remove => Session.Current.State<Listeners>().ChangedInputDevice -= value;
    }

    /// <summary>The game begins here: what was saved is read, and the title appears.</summary>
    public bool LeadsToTitle { get; init; }

    public AtlasLoader? atlasLoader { get; init; }
    public DescriptionManager DescManager { get; } = DescriptionManager.Make();
    public KeyManager KeyManager { get; } = new();
    public KeyboardManager KeyboardManager { get; } = new();
    public PopupFocusManager PopupFocusManager { get; } = new();

    /// <summary>The map that can be laid over any scene.</summary>
    public PublicMapView? publicMapView { get; init; }

    /// <summary>Which panel the title opens with.</summary>
    public eReturnTitleType returnTitleType { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (instance != this) return;
        Object.Add(PopupFocusManager);
        Object.Add(new PopupFocusInputHandler());
        Object.Add(FocusFrame.Make());
        Object.Add(DescManager.Object);
        Catalogue = Catalogue.Read(Path.Combine(Assets.ContentFolder, "data"));
        BuildScrollDatabase();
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

    protected override void OnQuit() => SaveMap();

    private Steps Boot()
    {
        yield return Wait.Frame;
        if (atlasLoader is not null)
        {
            var loading = atlasLoader.StartLoadingProcess();
            yield return loading;
            if (loading.Exception is { } fault) Log.Error($"[GameDataManager] The pictures of the title cannot be read: {fault.InnerException}");
        }
        Log.Guard(LoadPublicSaveData, this);
        Log.Guard(LoadSlotData, this);
        yield return Wait.Frame;
        Tell(Session.Current.State<Listeners>().CompletedInit);
        RestoreScheme();
        Log.Info("Enter Title Scene...");
        FadeSceneManager.Instance.LoadSceneWithFade(TitleScene, fadeOut: 0);
    }

    private void SceneLoaded(Scene scene)
    {
        OnOpenPublicMap(false);
        DescManager.SetHideDescription(false);
        DescManager.ClosePopup();
    }

    /// <summary>Calls everybody; whoever fails does not keep the others from hearing it.</summary>
    private void Tell(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) Log.Guard(listener, this);
    }

    private sealed class Listeners
    {
        public Action? CompletedInit;
        public Action? ChangedInputDevice;
    }
}

public enum eReturnTitleType { Title, Slot, Character }

/// <summary>The scenes, for reports.</summary>
public enum eScene { Title, Map, Battle, RestSite, TreasureRoom, SchoolShop, UpgradeRoom, MysteryEvent, Tutorial }
