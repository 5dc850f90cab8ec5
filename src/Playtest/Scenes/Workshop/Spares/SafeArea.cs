namespace Playtest;

/// <summary>Keeps a panel within the part of the screen that nothing covers.</summary>
public sealed class SafeArea : Component
{
    private Vector2 fittedTo;

    protected override void OnCreate() => Fit();

    protected override void OnUpdate()
    {
        if (Screen.Size != fittedTo) Fit();
    }

    private void Fit()
    {
        fittedTo = Screen.Size;
        if (Object.Rect is not { } rect) return;
        rect.AnchorMin = Screen.SafeArea.Min / fittedTo;
        rect.AnchorMax = Screen.SafeArea.Max / fittedTo;
    }
}
