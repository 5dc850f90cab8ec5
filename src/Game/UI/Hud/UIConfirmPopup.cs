/*
 * Takes a question and the action for a yes, which may be null.
 */
namespace Game;

/// <summary>Asks yes or no.</summary>
public sealed class UIConfirmPopup : Component
{
    public void Open(string message, Action? onConfirm) => throw new NotImplementedException();
    public void Close() => throw new NotImplementedException();
}
