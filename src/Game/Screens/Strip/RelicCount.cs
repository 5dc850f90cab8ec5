namespace Game;

/// <summary>The number of the player's relics. A click lists them, with what they do.</summary>
public sealed class RelicCount : Component
{
    private UIRelicListPanel? list;

    public required RelicManager relicManager { get; init; }
    public required Button relicBtn { get; init; }
    public required Label relicCountTxt { get; init; }

    protected override void OnCreate() => relicBtn.Clicked += Toggle;
    protected override void OnEnable() => InfoUIEventDispatcher.OnRelicsChanged += Count;
    protected override void OnDisable() => InfoUIEventDispatcher.OnRelicsChanged -= Count;

    /// <summary>Keys and pad also find it beside the relics.</summary>
    protected override void OnStart()
    {
        Count();
        UIFocusManager.Instance?.SubRegister(Object.Get<FocusableButton>()!);
    }

    private void Toggle()
    {
        if (!BIP_RightManager.MakeRoomFor(list)) return;
        list = list.Alive() ?? CardListPanel.Lay(UIRelicListPanel.Make(relicManager));
        list.OpenPanel();
    }

    private void Count() => relicCountTxt.Text = relicManager.relics.Count.ToString();
}
