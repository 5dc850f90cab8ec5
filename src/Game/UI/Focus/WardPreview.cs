namespace Game;

/// <summary>Shows the upgrade of the ward that has the focus, as long as a key is held.</summary>
public sealed class WardPreview
{
    private UIDeckItemSlot? card;

    public void Open(IFocusable? focus)
    {
        card = (focus as FocusableBase).Alive()?.Object.GetInChildren<UIDeckItemSlot>();
        card.Alive()?.PreviewChange();
    }

    public void Close()
    {
        card.Alive()?.ClosePreview();
        card = null;
    }
}
