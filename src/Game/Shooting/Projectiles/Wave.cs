namespace Game;

/// <summary>Lets what is seen of a shot rise and sink on its way, while the shot itself flies straight.</summary>
/// <param name="length">How far it flies from one crest to the next.</param>
/// <param name="start">Where on the wave it begins, as a share of that.</param>
public sealed class Wave(float height, float length, float start) : Component
{
    private float from;

    protected override void OnStart() => from = Object.Position.X;

    protected override void OnUpdate() =>
        Object.LocalPosition = new(0, height * MathF.Sin(MathF.Tau * (start + (Object.Position.X - from) / length)));
}
