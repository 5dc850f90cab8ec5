namespace Game;

/// <summary>Closes the tooltip with the next press, wherever it is.</summary>
public sealed class DescriptionCloseButton : Component
{
    public required DescriptionManager descriptionManager { get; init; }

    protected override void OnUpdate()
    {
        if (Input.PointerDown) descriptionManager.ClosePopup();
    }
}
