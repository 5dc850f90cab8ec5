using System.Numerics;

namespace Engine;

/// <summary>What the player sees of the world: the part around the camera's object.</summary>
public sealed class Camera : Component
{
    private PlaceHistory history;

    /// <summary>
    /// Half the height of the view in units, in a window of 16:9 or wider. A narrower one shows as much width, and more above and below
    /// (<see cref="View.Visible"/>), so that nothing is ever cut off at the sides.
    /// </summary>
    public float Size { get; set; } = 5.4f;

    public Color Background { get; set; } = Color.Black;

    /// <summary>From a square of two units around 0,0 to the part of the world that is always in view.</summary>
    internal Matrix3x2 Frame => Matrix3x2.CreateScale(Size) with { Translation = Object.Position };

    internal Matrix3x2 FrameAt(int frame, float share) => history.Between(Frame, frame, share);

    protected override void OnEnable() => Running.Screen.Cameras.Add(this);
    protected override void OnDisable() => Running.Screen.Cameras.Remove(this);
}
