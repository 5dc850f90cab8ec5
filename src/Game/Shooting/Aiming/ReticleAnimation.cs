namespace Game;

/// <summary>The look of the reticle: it grows, closes and brightens with the power, and shows a red mark where a release would cancel.</summary>
public sealed class ReticleAnimation : Component
{
    /// <summary>Below this power the mark fades in for whoever goes back, up to this strength.</summary>
    private const float Warning = 1 / 3f, WarningLight = 0.6f;

    private bool isPowerRising;
    private float lastPower;

    public required Reticle reticle { get; init; }
    public required Sprite head { get; init; }
    public required Sprite halfCircle { get; init; }
    public required Sprite cancel { get; init; }
    public Sprite[] spriteRenderers { get; init; } = [];

    protected override void OnCreate()
    {
        reticle.onStartedReticle += (_, _) => Begin();
        reticle.onSelectedReticle += Show;
        Begin();
    }

    private void Begin()
    {
        isPowerRising = true;
        lastPower = 0;
        cancel.Color = Color.Clear;
        Tint(0);
    }

    private void Show(float power)
    {
        if (power < lastPower) isPowerRising = false;
        if (power <= reticle.ShootThreshold)
        {
            if (isPowerRising) return;
            cancel.Color = new Color(1, 0, 0);
            Tint(0);
            return;
        }
        lastPower = power;
        if (!isPowerRising) cancel.Color = new Color(1, 0, 0, WarningLight * Math.Clamp((Warning - power) / (Warning - reticle.ShootThreshold), 0, 1));
        head.Object.LocalScale = new(0.5f + 0.5f * power);
        halfCircle.Object.LocalRotation = power * 180 + 180;
        Tint(0.4f + 0.6f * power);
    }

    private void Tint(float light)
    {
        head.Color = halfCircle.Color = new Color(light, light, light, light);
        foreach (var sprite in spriteRenderers) sprite.Color = head.Color;
    }
}
