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

    public AtlasLoader? atlasLoader { get; init; }
    public DescriptionManager DescManager { get; } = new();
    public KeyManager KeyManager { get; } = new();
    public KeyboardManager KeyboardManager { get; } = new();
    public PopupFocusManager PopupFocusManager { get; } = new();

    /// <summary>The map that can be laid over any scene.</summary>
    public PublicMapView? publicMapView { get; init; }

    /// <summary>The speed that the game returns to after a pause.</summary>
    public float CurrentTimeScale { get; set; } = 1;

    /// <summary>Which panel the title opens with.</summary>
    public eReturnTitleType returnTitleType { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.Add(PopupFocusManager);
        Object.Add(new SceneObject("Tooltip") { Active = false, Components = [DescManager] });
    }

    protected override void OnStart()
    {
        Scenes.Loaded += SceneLoaded;
        Start(Boot());
        Input.Cursor = CursorMode.Visible;
        Tremk_HapticFeedback.HapticsEnabled = true;
    }

    protected override void OnDestroy() => Scenes.Loaded -= SceneLoaded;

    protected override void OnQuit() => SaveMap();

    private Steps Boot()
    {
        yield return Wait.Frame;
        ReadContent();
        if (atlasLoader is not null) yield return atlasLoader.StartLoadingProcess();
        BuildScrollDatabase();
        Log.Guard(LoadPublicSaveData, this);
        Log.Guard(LoadSlotData, this);
        yield return Wait.Frame;
        Raise(Session.Current.State<Listeners>().CompletedInit);
        Log.Info("Enter Title Scene...");
        FadeSceneManager.Instance.LoadSceneWithFade(TitleScene);
    }

    /// <summary>Tells everybody; whoever fails does not keep the others from hearing it.</summary>
    private void Raise(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) Log.Guard(listener, this);
    }

    private void SceneLoaded(Scene scene)
    {
        if (publicMapView.Exists && publicMapView.Object.Active) OnOpenPublicMap(false);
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
