namespace Game;

/// <summary>The part of the world that must be in view.</summary>
public sealed class StageZone : Component
{
    public Vector2 Size { get; init; } = new(19.2f, 10.8f);

    /// <summary>The middle of the view, when that is as high as the zone.</summary>
    public required Vector2 Middle { get; init; }

    /// <summary>
    /// The zone fills the height of the view. In a narrow window the camera keeps the width by itself; what is seen more then lies rather above
    /// the zone than below, so that the ground keeps its share of the picture.
    /// </summary>
    public void ControlCameraToStageZone()
    {
        if (Screen.Camera is not { } camera) return;
        camera.Size = Size.Y / 2;
        var more = Math.Max(0, Screen.Visible.Size.Y / Size.Y - 1);
        camera.Object.LocalPosition = Middle + new Vector2(0, more * (Middle.Y - Stage.Ground));
    }
}
