namespace Game;

/// <summary>Closes the tooltip with the next press, wherever it is, when a list may scroll away below it, and when its owner has gone.</summary>
public sealed class DescriptionCloseButton : Component
{
    public required DescriptionManager descriptionManager { get; init; }

    protected override void OnUpdate()
    {
        if (Input.PointerDown || Input.Wheel != 0 || descriptionManager.IsOwnerGone) descriptionManager.ClosePopup();
    }
}
