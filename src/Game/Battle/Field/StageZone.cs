namespace Game;

/// <summary>The part of the world that must be in view.</summary>
public sealed class StageZone : Component
{
    public Vector2 Size { get; init; } = new(19.2f, 10.8f);

    /// <summary>The zone fills the height of the view. In a narrow window the camera keeps the width by itself.</summary>
    public void ControlCameraToStageZone()
    {
        if (Screen.Camera is { } camera) camera.Size = Size.Y / 2;
    }
}
