namespace Game;

/// <summary>Lets keys and pad ask for the tooltip beside it.</summary>
public sealed class FocusableDescription : FocusableBase
{
    public DescriptionHandler descHandler => Object.Get<DescriptionHandler>()!;

    /// <summary>False where the focus alone tells enough already, and the tooltip waits for a click.</summary>
    public bool opensWithFocus { get; init; } = true;

    /// <summary>Keys and pad find it among the things of the scene, for as long as it is there.</summary>
    public bool isInScene { get; init; }

    /// <summary>What wears the mark, where that is not the whole thing.</summary>
    public SceneObject? marked { get; init; }

    protected override DescriptionHandler? Tooltip => opensWithFocus ? descHandler : null;

    public override UIRect? GetRectTransform() => marked?.Rect ?? base.GetRectTransform();

    public override void OnClick()
    {
        if (descHandler.Object.ActiveInTree) descHandler.Open();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (isInScene) UIFocusManager.Instance?.Register(this);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (isInScene) UIFocusManager.Instance?.Unregister(this);
    }
}
