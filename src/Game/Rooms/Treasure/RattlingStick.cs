namespace Game;

/// <summary>A stick that stands loosely in a cylinder: it jumps when the cylinder is jolted, and falls back.</summary>
public sealed class RattlingStick : Component
{
    /// <summary>In canvas units, for a second.</summary>
    private const float Gravity = 5000;

    private float speed, height;

    /// <summary>Its middle, at rest.</summary>
    public required Vector2 Home { get; init; }

    /// <summary>What is in the air already is not hit again.</summary>
    public void Jolt(float strength)
    {
        if (height == 0) speed = strength * Rng.Looks.Range(300f, 900f);
    }

    protected override void OnUpdate()
    {
        if (speed == 0 && height == 0) return;
        speed -= Gravity * Time.Delta;
        height += speed * Time.Delta;
        if (height <= 0) (speed, height) = (0, 0);
        Object.Rect!.AnchoredPosition = Home + Angle.Direction(Object.LocalRotation + 90) * height;
    }
}
