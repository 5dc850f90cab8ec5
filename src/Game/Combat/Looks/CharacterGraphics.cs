namespace Game;

/// <summary>The player's figure and its poses.</summary>
public sealed class CharacterGraphics : Component
{
    private const string bowStateParam = "BowState", counterAttackTrigger = "CounterAttack", blockTrigger = "Block", deadTrigger = "Dead";
    private const string successTrigger = "Success";

    private const float ReleaseTime = 0.5f;

    /// <summary>Who has fallen casts no shadow after this.</summary>
    private const float ShadowTime = 2.5f;

    /// <summary>Whoever aims straight up keeps looking where it looked.</summary>
    private const float Upright = 0.07f;

    private FigureSprite figure = null!;
    private float powerThreshold;

    public required Animator Animator { get; init; }
    public required Sprite shadow { get; init; }

    /// <summary>How far before the launch point the weapon's launch effect appears.</summary>
    public float LaunchFxOffsetX { get; init; } = 1;

    public void OnIdle() => Pose(BowState.Idle);

    /// <param name="powerThreshold">The power from which the bow is fully drawn.</param>
    public void SetupAiming(float powerThreshold) => this.powerThreshold = powerThreshold;

    public void OnStartAiming() => Pose(BowState.Drawing);
    public void OnUpdateAiming(float power) => Pose(power >= powerThreshold ? BowState.Full : BowState.Drawing);

    /// <summary>Points the weapon in this direction. Whoever aims backwards turns around.</summary>
    public void AimAt(float degrees)
    {
        figure.AimAngle = degrees;
        var aside = Angle.Direction(degrees).X;
        if (MathF.Abs(aside) > Upright) figure.FlipX = aside < 0;
    }

    /// <summary>Gives what the pupil holds another colour.</summary>
    public void Tint(string part, Color color) => figure.Tints[part] = color;

    public void OnRelease()
    {
        Pose(BowState.Released);
        After(ReleaseTime, OnIdle);
    }

    public void OnCounterAttack() => Animator.SetTrigger(counterAttackTrigger);
    public void OnBlock() => Animator.SetTrigger(blockTrigger);

    public void OnDeath()
    {
        Animator.SetTrigger(deadTrigger);
        shadow.FadeTo(0, ShadowTime).Ease(Ease.InQuad);
    }

    public void OnSuccess() => Animator.SetTrigger(successTrigger);

    public void ShowGraphics(bool on, float fadeTime)
    {
        var alpha = on ? 1 : 0;
        foreach (var part in new Renderer[] { figure, shadow })
        {
            part.Color = part.Color.WithAlpha(fadeTime > 0 ? 1 - alpha : alpha);
            if (fadeTime > 0) part.FadeTo(alpha, fadeTime);
        }
    }

    /// <summary>The figure in one of its poses, for a picture of its own: <c>Clear</c> or <c>Die</c>.</summary>
    public FigureSprite GetSprite(string label) => new(figure.Drawing) { Clip = label };

    public void SetSprite(string label) => figure.Clip = label;

    protected override void OnCreate() => figure = Animator.Object.Get<FigureSprite>()!;

    private void Pose(BowState state)
    {
        if (state == BowState.Idle) figure.FlipX = false;
        Animator.SetInt(bowStateParam, (int)state);
    }

    private enum BowState { Idle, Drawing, Full, Released }
}
