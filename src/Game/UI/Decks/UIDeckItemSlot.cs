/*
 * Adds an explanation and a preview flag to the parts of a card, and leaves it to the toggle to
 * know whether the card can be chosen.
 */
namespace Game;

/// <summary>The card of a ward; it can show what an upgrade would make of it.</summary>
public sealed class UIDeckItemSlot : UIBaseItemSlot
{
    public required DescriptionHandler descHandler { get; init; }
    /// <summary>
    /// Starts as false; others can read it, but only this class can set it.
    /// </summary>
    public bool IsPreviewingUpgrade { get; private set; }

    public void Setup(DeckData deckData, ScrollVisualSO? visualData, DeckListMode mode) => throw new NotImplementedException();
    public DeckData GetDeckData() => throw new NotImplementedException();
    public void SetUpgradePreviewAllowed(bool isAllowed) => throw new NotImplementedException();
    /// <summary>
    /// Passed straight to the toggle with no copy kept here, so setting Toggle.IsInteractable
    /// directly has the same effect.
    /// </summary>
    public void SetInteractable(bool isInteractable) => Toggle.IsInteractable = isInteractable;
    public void ShowFinalUpgradeResultText() => throw new NotImplementedException();
    public void AnimateIn(float duration) => throw new NotImplementedException();
    public void PlayUpgradeParticle() => throw new NotImplementedException();
    public void DeactiveGlowParticle() => throw new NotImplementedException();
    public void ActiveOutline() => throw new NotImplementedException();

    /// <summary>Shows the next level, or ends that.</summary>
    public void PreviewChange() => throw new NotImplementedException();
    public void ClosePreview() => throw new NotImplementedException();
}
