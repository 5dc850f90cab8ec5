namespace Playtest;

/// <summary>Chooses from a list of wards.</summary>
public static class ListHands
{
    /// <summary>Ticks as many cards as the list asks for, and confirms that.</summary>
    /// <param name="wanted">The best first. Left out, the first ones will do.</param>
    public static void Choose(this UIDeckListPanel list, IEnumerable<UIDeckItemSlot>? wanted = null)
    {
        foreach (var card in wanted ?? list.Object.GetAllInChildren<UIDeckItemSlot>())
            if (!list.selectedBtn.IsInteractable) card.Toggle.IsOn = true;
        list.selectedBtn.Click();
        list.confirmPopup.confirmBtn.Click();
    }
}
