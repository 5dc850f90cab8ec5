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
internal struct DrawState()
{
    public DrawStage Stage;

    /// <summary>Fades everything below; multiply it.</summary>
    public float Alpha = 1;

    internal int Clip;
    internal bool IsOne;
    internal int Layer, Order;
    internal DrawList List = null!;

    /// <summary>Cuts off what lies outside a box in the object's own coordinates, and outside the masks above.</summary>
    public void ClipTo(SceneObject owner, Bounds box) => throw new NotImplementedException();

    /// <summary>Draws everything below together, in the place of a single thing with this layer and order.</summary>
    public void DrawAsOne(int sortingLayer, int order) => (IsOne, Layer, Order) = (true, sortingLayer, order);
}
