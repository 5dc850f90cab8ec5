namespace Engine;

/// <summary>
/// A figure that moves in parts, and is one sprite to everybody else: one colour, look, order and box. Alone it stands still;
/// an <see cref="Animator"/> on the same object moves it.
/// </summary>
public sealed class FigureSprite : Renderer
{
    public FigureSprite() { }
    public FigureSprite(string drawing) => Drawing = drawing;

    /// <summary>The name of the drawing: <c>enemy-fox</c>.</summary>
    public string Drawing { get; set; } = "";

    /// <summary>What the figure does of itself, by the name of one of its clips. Entries of sprite lists and motion labels are such names.</summary>
    public string Clip { get; set; } = "idle";

    public bool HasClip(string clip) => throw new NotImplementedException();

    /// <summary>Where a figure with a weapon aims while it draws, in degrees, counter-clockwise from the right.</summary>
    public float AimAngle { get; set; }

    /// <summary>Looks the other way.</summary>
    public bool FlipX { get; set; }

    public override Bounds Bounds => throw new NotImplementedException();
    internal override void Draw(DrawList list) => throw new NotImplementedException();
}
