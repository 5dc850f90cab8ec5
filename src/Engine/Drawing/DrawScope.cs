using System.Numerics;

namespace Engine;

/// <summary>Changes how everything on its object and below it is drawn: a canvas, a fading group, a mask.</summary>
public abstract class DrawScope : Component
{
    /// <summary>Writes down what is different from here on. Runs whenever a picture is put together, and must not allocate.</summary>
    internal abstract void Enter(ref DrawState state);
}

/// <summary>Where something is drawn, back to front.</summary>
internal enum DrawStage : byte
{
    /// <summary>In the world, seen by the camera.</summary>
    World,

    /// <summary>Before the world, but placed in its coordinates.</summary>
    CameraCanvas,

    /// <summary>Above everything, placed in pixels of the window.</summary>
    OverlayCanvas,
}

/// <summary>What an object hands down to all that is drawn below it.</summary>
internal struct DrawState(Matrix3x2 worldToPixels, PixelBox window)
{
    public DrawStage Stage;

    /// <summary>Fades everything below; multiply it.</summary>
    public float Alpha = 1;

    /// <summary>What the masks leave open.</summary>
    public PixelBox Clip = window;

    /// <summary>From the coordinates of the stage to pixels of the window.</summary>
    public readonly Matrix3x2 ToPixels => Stage == DrawStage.OverlayCanvas ? Matrix3x2.Identity : worldToPixels;

    internal (int Layer, int Order)? Group;

    /// <summary>Draws everything from here on together, in the place of a single thing with this layer and order.</summary>
    public void DrawAsOne(int sortingLayer, int order) => Group = (sortingLayer, order);

    /// <summary>Cuts off what lies outside a box in the object's own coordinates.</summary>
    public void ClipTo(SceneObject owner, Bounds box)
    {
        var pixels = box.Through(owner.World * ToPixels);
        Clip = Clip.Within(new PixelBox(Round(pixels.Min.X), Round(pixels.Min.Y), Round(pixels.Max.X), Round(pixels.Max.Y)));

        static int Round(float pixel) => (int)MathF.Round(Math.Clamp(pixel, -1e6f, 1e6f));
    }
}
