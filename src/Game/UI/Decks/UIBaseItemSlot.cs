/*
 * Holds the images, labels and toggle of a card; all but the outline and the fade time must be
 * given at creation, and none can be replaced later.
 */
namespace Game;

/// <summary>A card that can be chosen.</summary>
public abstract class UIBaseItemSlot : Component
{
    public required Image bgImg { get; init; }
    public required Image iconImge { get; init; }
    public required Image lineImg { get; init; }
    public required Label nameText { get; init; }
    public required Label descText { get; init; }
    public required Toggle Toggle { get; init; }
    public Image? selectedOutlineImage { get; init; }
    public float tweenDuration { get; init; } = 0.2f;

    public void SetSelected(bool isSelected) => throw new NotImplementedException();
}
