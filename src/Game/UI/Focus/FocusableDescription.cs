namespace Game;

/// <summary>Something with a tooltip, for keys and pad.</summary>
public sealed class FocusableDescription : FocusableBase
{
    public required DescriptionHandler descHandler { get; init; }

    /// <summary>False where the focus alone tells enough already, and the tooltip waits for a click.</summary>
    public bool opensWithFocus { get; init; } = true;

    protected override DescriptionHandler? Tooltip => opensWithFocus ? descHandler : null;

    public override void OnClick()
    {
        if (descHandler.Object.ActiveInTree) descHandler.Open();
    }
}
