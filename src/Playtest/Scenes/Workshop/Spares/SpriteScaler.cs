namespace Playtest;

/// <summary>Lets a picture keep its share of the view, however much of the world the camera shows.</summary>
public sealed class SpriteScaler : Component
{
    private Vector2 baseScale;
    private float fittedTo;

    /// <summary>The height of the view, in units, at which the object has its own size.</summary>
    public float referenceWorldHeight { get; init; } = 10;

    protected override void OnStart()
    {
        baseScale = Object.LocalScale;
        ScaleToCameraSize();
    }

    protected override void OnLateUpdate()
    {
        if (Screen.Camera is { } camera && camera.Size != fittedTo) ScaleToCameraSize();
    }

    private void ScaleToCameraSize()
    {
        if (Screen.Camera is not { } camera) return;
        fittedTo = camera.Size;
        Object.LocalScale = baseScale * (2 * fittedTo / referenceWorldHeight);
    }
}
