using System.Numerics;

namespace Engine;

/// <summary>
/// Everything to be drawn in a frame, as batches that a window can hand to the graphics card without looking inside.
/// Before a <see cref="Renderer"/> draws, its place, colour and look have been set here: it only says which quads it consists of.
/// </summary>
public sealed class DrawList
{
    /// <summary>From the coordinates of the thing that is being drawn to pixels of the window, counted from the lower left corner.</summary>
    public Matrix3x2 Place { get; internal set; }

    /// <summary>The colour of the thing that is being drawn, faded by the groups above it. Every quad is multiplied by it.</summary>
    public Color Color { get; internal set; }

    /// <summary>The look of the thing that is being drawn.</summary>
    public Look Look { get; internal set; }

    /// <summary>A rectangle that shows part of a texture.</summary>
    /// <param name="area">Its corners in the coordinates of the thing.</param>
    /// <param name="cut">What of the texture lies at the lower left corner (Min) and at the upper right one (Max), from 0,0 to 1,1.</param>
    public void Quad(Texture texture, Bounds area, Bounds cut) => Quad(texture, area, cut, Color.White);

    /// <summary>The same in a colour of its own, multiplied by that of the thing.</summary>
    public void Quad(Texture texture, Bounds area, Bounds cut, Color tint) => throw new NotImplementedException();

    /// <summary>
    /// Shows part of a texture pixel for pixel, on whole pixels of the window: for letters that were drawn for exactly this size.
    /// <paramref name="corner"/> is the lower left one in the coordinates of the thing; turning and scaling are left out.
    /// </summary>
    public void SharpQuad(Texture texture, Vector2 corner, Bounds cut, Color tint) => throw new NotImplementedException();

    /// <summary>Any four corners, in turn: for lines, arcs and slices. Two equal ones make a triangle.</summary>
    public void Quad(Texture texture, in Corner a, in Corner b, in Corner c, in Corner d) => throw new NotImplementedException();

    /// <summary>A rectangle of one colour.</summary>
    public void Box(Bounds area, Color tint) => throw new NotImplementedException();
}

/// <summary>A corner of a quad: its place, what of the texture lies there, and its colour.</summary>
public readonly record struct Corner(Vector2 Place, Vector2 Cut, Color Tint);
