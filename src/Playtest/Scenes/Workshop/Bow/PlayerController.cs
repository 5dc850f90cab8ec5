namespace Playtest;

/// <summary>Lets the archer look after the pointer, and along the arrow while the bow is drawn.</summary>
internal sealed class PlayerController : Component
{
    private float angle;
    private bool wasDrawn;

    public required BowController bowController { get; init; }
    public required CharacterGraphics bowVisual { get; init; }
    public float rotationSpeed { get; init; } = 10;

    /// <summary>The share of the power from which the bow looks fully drawn.</summary>
    public float aimPowerThreshold { get; init; } = 0.3f;

    protected override void OnStart() => bowVisual.SetupAiming(aimPowerThreshold);

    protected override void OnUpdate()
    {
        var hand = bowController.shootPoint();
        var aim = (bowController.IsDrawn ? Eye.ToScreen(hand + bowController.shootDirection) : Screen.ToWorld(Input.Pointer)) - Eye.ToScreen(hand);
        angle += Angle.Between(angle, Angle.Of(aim)) * Math.Min(1, rotationSpeed * Time.Delta);

        if (bowController.IsDrawn) bowVisual.OnUpdateAiming(bowController.CurrentPowerRatio);
        else if (wasDrawn && bowController.isDragging) bowVisual.OnIdle();
        else if (wasDrawn) bowVisual.OnRelease();
        wasDrawn = bowController.IsDrawn;
        bowVisual.AimAt(angle);
    }
}
