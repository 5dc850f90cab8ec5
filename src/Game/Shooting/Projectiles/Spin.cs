/*
 * Keeps its own angle from the starting rotation and writes it every frame, so other changes of
 * rotation are lost.
 */
namespace Game;

/// <summary>Turns what is thrown, whatever carries it.</summary>
public sealed class Spin : Component
{
    private float angle;

    public float TurnsPerSecond { get; set; } = 1;

    protected override void OnStart() => angle = Object.Rotation;

    protected override void OnUpdate()
    {
        angle += TurnsPerSecond * 360 * Time.Delta;
        Object.Rotation = angle;
    }
}
