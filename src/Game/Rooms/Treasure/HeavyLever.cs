namespace Game;

/// <summary>A lever that resists the hand: it follows ever more slowly, springs back when it is let go, and gives way when somebody really means it.</summary>
public sealed class HeavyLever : Component
{
    /// <summary>Degrees: how far the lever yields, and how far the hand must go for it to give way.</summary>
    private const float Yielding = 38, Limit = 75;

    private float grip, pulled;

    public required Button Button { get; init; }

    protected override void OnPointerDown(PointerEvent e)
    {
        if (!Button.CanInteract) return;
        AudioController.PlayUISound(AudioController.Sounds.uiLever, pitch: 0.75f);
        (grip, pulled) = (AngleOf(e), 0);
        Pull(8);
    }

    protected override void OnPointerDrag(PointerEvent e)
    {
        if (!Button.CanInteract) return;
        Pull(8 + Angle.Between(AngleOf(e), grip));
        if (pulled > Limit) Button.Click();
    }

    protected override void OnPointerUp(PointerEvent e)
    {
        if (Button.CanInteract) Object.RotateTo(0, 0.25f).Ease(Ease.OutBack);
    }

    /// <param name="degrees">Clockwise; the other way it hardly moves at all.</param>
    private void Pull(float degrees)
    {
        pulled = degrees;
        Object.LocalRotation = -Yielding * (degrees > 0 ? 1 - MathF.Exp(-degrees / Yielding) : Math.Max(-0.1f, degrees / Limit));
    }

    private float AngleOf(PointerEvent e) => Angle.Of(e.World - Object.Position);
}
