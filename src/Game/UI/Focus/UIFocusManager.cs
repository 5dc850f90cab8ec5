namespace Game;

/// <summary>The focus of keys and pad on a scene's own screen. Its targets form three groups, and one of them is active.</summary>
public sealed class UIFocusManager : FocusManagerBase
{
    private readonly List<IFocusable> subRegistered = [], menuRegistered = [];

    /// <summary>The manager of the scene.</summary>
    public static UIFocusManager? Instance => Session.Current.State<Known>().Manager.Alive();

    public eSceneType SceneType { get; init; }

    /// <summary>The active group.</summary>
    public eUIFocusType CurrentFocusType { get; private set; } = eUIFocusType.Main;

    /// <summary>A list lies over the screen.</summary>
    public bool isOpenListUI => ListUIFocusManager.Instance.Exists;

    /// <summary>The player aims or watches a shot, and the keys of the screen do nothing.</summary>
    public bool IsBusy { get; set; }

    /// <summary>Keys and pad act on the scene's own screen now.</summary>
    public static bool IsHeard => FocusOrder.Current.Top is UIFocusManager { IsBusy: false };

    /// <summary>Besides, no group is shown: the key that goes back has nothing to close.</summary>
    public static bool IsFree => IsHeard && Instance!.CurrentFocusType == eUIFocusType.Null;

    public Button? DefaultCancelBtn { get; private set; }

    /// <summary>The keys aim as long as no group is shown.</summary>
    public bool IsForAiming { get; set; }

    /// <summary>Keys and pad lead to what can be read on the stage. In the first lesson that comes with the wards.</summary>
    public bool CanRead { get; set; } = true;

    /// <param name="keys">What the scene's own screen does with keys and pad.</param>
    public static SceneObject Make(eSceneType scene, params Component[] keys) =>
        new("Focus") { Components = [new UIFocusManager { SceneType = scene }, new ListUIFocusInputHandler(), .. keys] };

    public void SubRegister(IFocusable target) => Add(subRegistered, target);
    public void MenuRegister(IFocusable target) => Add(menuRegistered, target);

    /// <summary>When what had the focus goes, the keys are free to aim again.</summary>
    public override void Unregister(IFocusable target)
    {
        var hadFocus = target == CurrentFocus;
        base.Unregister(target);
        if (hadFocus && IsForAiming) HideRegister();
    }

    /// <summary>A target that has the focus already is told again.</summary>
    public override void RequestFocus(IFocusable? next)
    {
        if (next == CurrentFocus) Greet();
        else base.RequestFocus(next);
    }

    public override void ClearFocus()
    {
        base.ClearFocus();
        subRegistered.Clear();
        menuRegistered.Clear();
    }

    public void ClearFocus(eUIFocusType type)
    {
        if (type == CurrentFocusType) FocusOut();
        Group(type)?.Clear();
    }

    /// <summary>Gives the focus to the first choice of the active group, unless the player uses the mouse.</summary>
    public override void SetDefaultFocus()
    {
        if (!IsMouseInHand && Group(CurrentFocusType) is { } group && FocusSearch.Default(group) is { } first) RequestFocus(first);
        else FocusOut();
    }

    public void SetDefaultMainFocus()
    {
        CurrentFocusType = eUIFocusType.Main;
        SetDefaultFocus();
    }

    /// <summary>Something has come that the screen is for. Whoever reads the strip meanwhile is not taken away from it.</summary>
    public void OfferMainFocus()
    {
        if (CurrentFocusType == eUIFocusType.Main) SetDefaultFocus();
    }

    /// <summary>Leads the focus to the next target in a direction, in the active group.</summary>
    public void MoveFocus(Vector2 dir)
    {
        if (Group(CurrentFocusType) is not { Count: > 0 } group) return;
        var next = CurrentFocus.Alive()?.OnSelectableFind(dir) ?? FocusSearch.Next(group, CurrentFocus, dir, narrowness: 0.4f);
        if (next is not null) RequestFocus(next);
    }

    /// <summary>Between what the screen is for and what can be read on it, once that is there to be seen.</summary>
    public void ChangeRegisterList()
    {
        if (CurrentFocusType == eUIFocusType.Main && !subRegistered.Exists(static target => target is { Exists: true, HasAppeared: true })) return;
        CurrentFocusType = CurrentFocusType == eUIFocusType.Main ? eUIFocusType.Sub : eUIFocusType.Main;
        SetDefaultFocus();
    }

    /// <summary>Takes the focus away until a group is asked for.</summary>
    public void HideRegister()
    {
        CurrentFocusType = eUIFocusType.Null;
        FocusOut();
    }

    /// <summary>Shows the main group, or hides it when it is there already.</summary>
    public void ShowMainRegister()
    {
        if (CurrentFocusType == eUIFocusType.Main && CurrentFocus is not null) HideRegister();
        else SetDefaultMainFocus();
    }

    /// <summary>Hands these controls to keys and pad in place of what the screen was for before, the first choice first.</summary>
    public void LeadTo(params IEnumerable<Selectable> controls)
    {
        ClearFocus(eUIFocusType.Main);
        foreach (var control in controls) Register(control.Object.GetInChildren<FocusableBase>()!);
        SetDefaultMainFocus();
    }

    public void ShowSubRegister() => Toggle(eUIFocusType.Sub);
    public void ShowMenuRegister() => Toggle(eUIFocusType.Menu);

    public void SetDefaultCancel(Button button) => DefaultCancelBtn = button;

    protected override void OnCreate() => Session.Current.State<Known>().Manager = this;
    protected override void OnStart() => InputDeviceChanged();

    /// <summary>Keys and pad go on from each other's mark. Otherwise they begin with the first choice, or with none where the player aims first of all.</summary>
    protected override void InputDeviceChanged()
    {
        if (IsMouseInHand) FocusOut();
        else if (CurrentFocus.Exists) Greet();
        else if (IsForAiming) HideRegister();
        else SetDefaultMainFocus();
    }

    /// <summary>Shows a group. When it is there already, the focus goes back to where the scene wants it.</summary>
    private void Toggle(eUIFocusType type)
    {
        var isShown = CurrentFocusType == type && CurrentFocus is not null;
        if (isShown && IsForAiming)
        {
            HideRegister();
            return;
        }
        CurrentFocusType = isShown ? eUIFocusType.Main : type;
        SetDefaultFocus();
    }

    private List<IFocusable>? Group(eUIFocusType type) => type switch
    {
        eUIFocusType.Main => Registered,
        eUIFocusType.Sub => subRegistered,
        eUIFocusType.Menu => menuRegistered,
        _ => null,
    };

    private sealed class Known
    {
        public UIFocusManager? Manager;
    }
}

public enum eUIFocusType { Null, Main, Sub, Menu }

public enum eSceneType { Title, Map, Battle, RestSite, TreasureRoom, SchoolShop, UpgradeRoom, MysteryEvent, Tutorial }
