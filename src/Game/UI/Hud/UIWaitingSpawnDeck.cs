/*
 * Holds the pictures, the cooldown number and the tooltip of one waiting ward.
 */
namespace Game;

/// <summary>A ward that waits for its way back to the field.</summary>
public sealed class UIWaitingSpawnDeck : Component
{
    public required Image bgImg { get; init; }
    public required Image deckImg { get; init; }
    public required Image lineImg { get; init; }
    public required Label cooldownTxt { get; init; }
    public required SceneObject cooldownCorner { get; init; }
    public required DescriptionHandler descHandler { get; init; }

    /// <summary>
    /// Null on a new entry, and set only from inside this class, so readers must allow for null.
    /// </summary>
    public DeckData? DeckData { get; private set; }

    /// <summary>
    /// The ward itself is required, but its visual may be null.
    /// </summary>
    public void Setup(DeckData deckData, ScrollVisualSO? scrollVisual, int currentCooldown) => throw new NotImplementedException();
}
