namespace Game;

/// <summary>Lets a button of which a click means something else tell its name when the pointer rests on it.</summary>
public sealed class HoverTooltip : Component
{
    private const float RestTime = 0.5f;

    private Routine? resting;

    private DescriptionHandler Tooltip => Object.Get<DescriptionHandler>()!;

    /// <summary>Keys and pad, whose focus looks the same, have asked already.</summary>
    protected override void OnPointerEnter(PointerEvent e)
    {
        resting?.Stop();
        if (Pointer.Hovered.Exists) resting = Start(Rest());
    }

    protected override void OnPointerExit(PointerEvent e) => Leave();
    protected override void OnPointerDown(PointerEvent e) => Leave();
    protected override void OnDisable() => Leave();

    private Steps Rest()
    {
        yield return Wait.RealSeconds(RestTime);
        Tooltip.Open();
    }

    private void Leave()
    {
        resting?.Stop();
        GameDataManager.instance.DescManager.DestroyCheck(Tooltip);
    }
}
