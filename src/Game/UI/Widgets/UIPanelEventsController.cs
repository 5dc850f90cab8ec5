/*
 * Relays two notifications through static events whose handlers are kept in the current session's
 * state, not in static fields. Subscribing, unsubscribing and raising therefore meet only under
 * the same session. Raising with no handler does nothing.
 */
namespace Game;

/// <summary>Says when a panel opens or closes that keeps the map from scrolling.</summary>
public static class UIPanelEventsController
{
    public static event Action? OnBlockingPanelOpened
    {
        add => Session.Current.State<Listeners>().Opened += value;
        remove => Session.Current.State<Listeners>().Opened -= value;
    }

    public static event Action? OnBlockingPanelClosed
    {
        add => Session.Current.State<Listeners>().Closed += value;
        remove => Session.Current.State<Listeners>().Closed -= value;
    }

    public static void RaisePanelOpened() => Session.Current.State<Listeners>().Opened?.Invoke();
    public static void RaisePanelClosed() => Session.Current.State<Listeners>().Closed?.Invoke();

    private sealed class Listeners
    {
        public Action? Opened, Closed;
    }
}
