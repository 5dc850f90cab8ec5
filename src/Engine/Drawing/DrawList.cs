using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Everything to be drawn in a frame, as batches that a window can hand to the graphics card without looking inside.
/// Before a <see cref="Renderer"/> draws, its place, colour and look have been set here: it only says which quads it consists of.
/// </summary>
public sealed class DrawList
{
    /// <summary>How far an outline or a blur reaches beyond the picture, in pixels at 1080 lines.</summary>
    private const float Reach = 8;

    /// <summary>What lies less than this beside the edge of the window reaches it, in pixels.</summary>
    private const float Tolerance = 0.01f;

    private readonly List<Batch> batches = [];
    private readonly List<LookRow> looks = [];
    private Vertex[] vertices = new Vertex[4096];
    private int count;
    private Batch open;
    private int firstOfWhole, firstBatchOfWhole;
    private float wholeCover;
    private Look wholeLook;
    private uint packedColor;
    private bool isPlain = true;

    /// <summary>From the coordinates of the thing that is being drawn to pixels of the window, counted from the lower left corner.</summary>
    public Matrix3x2 Place { get; internal set; }

    /// <summary>The colour of the thing that is being drawn, faded by the groups above it. Every quad is multiplied by it.</summary>
    public Color Color
    {
        get;
        internal set
        {
            field = value;
            packedColor = Pack(value);
        }
    }

    /// <summary>The look of the thing that is being drawn.</summary>
    public Look Look
    {
        get;
        internal set
        {
            field = value;
            isPlain = value.IsPlain;
        }
    }

    /// <summary>The thing that is being drawn adds its light to what lies behind, instead of covering it.</summary>
    public bool Glows { get; internal set; }

    /// <summary>How many pixels of the window a unit of the thing's height has.</summary>
    public float Scale => new Vector2(Place.M21, Place.M22).Length();

    /// <summary>What nothing covers.</summary>
    public Color Background { get; private set; }

    /// <summary>The size of the window in pixels.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Stands for what has just been drawn aside, see <see cref="Batch.IsAside"/>.</summary>
    public Texture Aside { get; } = new(1, 1);

    /// <summary>Four corners for every quad, in turn.</summary>
    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, count);

    public ReadOnlySpan<Batch> Batches => CollectionsMarshal.AsSpan(batches);

    /// <summary>What the vertices with a look point to, from 1.</summary>
    public ReadOnlySpan<LookRow> Looks => CollectionsMarshal.AsSpan(looks);

    /// <summary>A rectangle that shows part of a texture.</summary>
    /// <param name="area">Its corners in the coordinates of the thing.</param>
    /// <param name="cut">What of the texture lies at the lower left corner (Min) and at the upper right one (Max), from 0,0 to 1,1.</param>
    public void Quad(Texture texture, Bounds area, Bounds cut) => Quad(texture, area, cut, packedColor);

    /// <summary>The same in a colour of its own, multiplied by that of the thing.</summary>
    public void Quad(Texture texture, Bounds area, Bounds cut, Color tint) => Quad(texture, area, cut, Pack(Color * tint));

    /// <summary>A rectangle of one colour. Over the whole window it is no rectangle, but colours all that lies below, which costs nothing.</summary>
    public void Box(Bounds area, Color tint)
    {
        if (CoversAll(area)) Shade(Color * tint);
        else Quad(White, area, default, Pack(Color * tint));
    }

    /// <summary>Any four corners, in turn: for lines, arcs and slices. Two equal ones make a triangle.</summary>
    public void Quad(Texture texture, in Corner a, in Corner b, in Corner c, in Corner d)
    {
        var look = LookOf(new Bounds(Vector2.Min(Vector2.Min(a.Cut, b.Cut), Vector2.Min(c.Cut, d.Cut)), Vector2.Max(Vector2.Max(a.Cut, b.Cut), Vector2.Max(c.Cut, d.Cut))));
        var quad = Add(texture, look != 0);
        quad[0].Set(Vector2.Transform(a.Place, Place), a.Cut, look, Pack(Color * a.Tint));
        quad[1].Set(Vector2.Transform(b.Place, Place), b.Cut, look, Pack(Color * b.Tint));
        quad[2].Set(Vector2.Transform(c.Place, Place), c.Cut, look, Pack(Color * c.Tint));
        quad[3].Set(Vector2.Transform(d.Place, Place), d.Cut, look, Pack(Color * d.Tint));
    }

    /// <summary>For what has only a colour.</summary>
    internal Texture White { get; } = new(1, 1) { Pixels = [uint.MaxValue], IsFixed = true };

    /// <summary>What is drawn from here to <see cref="EndWhole"/> fades and has its look as one thing, however many pictures it consists of.</summary>
    internal void BeginWhole()
    {
        (wholeCover, wholeLook) = (Color.A, Look);
        if (IsWholeSimple) return;
        Turn(open with { IsAside = true });
        (firstOfWhole, firstBatchOfWhole) = (count, batches.Count);
        (Color, Look) = (Color.WithAlpha(1), Look.Plain);
    }

    internal void EndWhole()
    {
        if (IsWholeSimple) return;
        var (min, max, clip) = (new Vector2(float.MaxValue), new Vector2(float.MinValue), open.Clip);
        foreach (var corner in vertices.AsSpan(firstOfWhole, count - firstOfWhole))
            (min, max) = (Vector2.Min(min, corner.Place), Vector2.Max(max, corner.Place));
        Turn(open with { IsAside = false });
        if (min.X >= max.X) return;

        // Only the part of the sheet that is needed has to be wiped.
        var part = new PixelBox((int)MathF.Floor(min.X), (int)MathF.Floor(min.Y), (int)MathF.Ceiling(max.X), (int)MathF.Ceiling(max.Y)).Within(clip);
        foreach (ref var batch in CollectionsMarshal.AsSpan(batches)[firstBatchOfWhole..]) batch = batch with { Clip = part };
        (Place, Look) = (Matrix3x2.Identity, wholeLook);
        Quad(Aside, new Bounds(min, max), new Bounds(min / Size, max / Size), Pack(Color.White.WithAlpha(wholeCover)));
    }

    private bool IsWholeSimple => wholeCover >= 1 && wholeLook.IsPlain;

    internal void Begin(Vector2 size, Color background)
    {
        (Size, Background) = (size, background);
        count = 0;
        open = default;
        batches.Clear();
        looks.Clear();
    }

    /// <summary>Only pixels inside this box are drawn from here on.</summary>
    internal void SetClip(PixelBox clip)
    {
        if (clip != open.Clip) Turn(open with { Clip = clip });
    }

    internal void End() => Turn(default);

    private void Quad(Texture texture, Bounds area, Bounds cut, uint color)
    {
        var look = LookOf(cut);
        if (look != 0 && Look.ReachesOut) Widen(ref area, ref cut);
        var place = Place;
        var corner = Vector2.Transform(area.Min, place);
        var size = area.Max - area.Min;
        var right = new Vector2(place.M11, place.M12) * size.X;
        var up = new Vector2(place.M21, place.M22) * size.Y;
        var quad = Add(texture, look != 0);
        quad[0].Set(corner, cut.Min, look, color);
        quad[1].Set(corner + right, new Vector2(cut.Max.X, cut.Min.Y), look, color);
        quad[2].Set(corner + right + up, cut.Max, look, color);
        quad[3].Set(corner + up, new Vector2(cut.Min.X, cut.Max.Y), look, color);
    }

    private Span<Vertex> Add(Texture texture, bool hasLook)
    {
        if (!ReferenceEquals(texture, open.Texture) || hasLook != open.HasLooks) Turn(open with { Texture = texture, HasLooks = hasLook });
        if (count + 4 > vertices.Length) Array.Resize(ref vertices, vertices.Length * 2);
        count += 4;
        return vertices.AsSpan(count - 4, 4);
    }

    private bool CoversAll(Bounds area)
    {
        if (!isPlain || Glows || open.IsAside || open.Clip != new PixelBox(0, 0, (int)Size.X, (int)Size.Y) || Place.M12 != 0 || Place.M21 != 0) return false;
        var (a, b) = (Vector2.Transform(area.Min, Place), Vector2.Transform(area.Max, Place));
        var (min, max) = (Vector2.Min(a, b) - new Vector2(Tolerance), Vector2.Max(a, b) + new Vector2(Tolerance));
        return min.X <= 0 && min.Y <= 0 && max.X >= Size.X && max.Y >= Size.Y;
    }

    private void Shade(Color color)
    {
        Turn(open);
        foreach (ref var batch in CollectionsMarshal.AsSpan(batches))
            if (!batch.IsAside) batch = batch with { Shade = Vector4.Lerp(batch.Shade, color.AsVector with { W = 1 }, color.A) };
        Background = Color.Between(Background, color with { A = 1 }, color.A);
    }

    /// <summary>Ends the batch, and begins one that differs from it.</summary>
    private void Turn(in Batch next)
    {
        var quads = count / 4 - open.FirstQuad;
        if (quads > 0) batches.Add(open with { Quads = quads });
        open = next with { FirstQuad = count / 4 };
    }

    private float LookOf(Bounds cut)
    {
        if (isPlain) return 0;
        looks.Add(new LookRow(Look, cut));
        return looks.Count;
    }

    /// <summary>Makes room around a picture for what its look adds outside.</summary>
    private void Widen(ref Bounds area, ref Bounds cut)
    {
        var margin = new Vector2(Reach * Size.Y / 1080) / new Vector2(new Vector2(Place.M11, Place.M12).Length(), new Vector2(Place.M21, Place.M22).Length());
        var share = margin / area.Size * cut.Size;
        area = new Bounds(area.Min - margin, area.Max + margin);
        cut = new Bounds(cut.Min - share, cut.Max + share);
    }

    /// <summary>With the colour multiplied by the cover, light that is added is simply light without cover.</summary>
    private uint Pack(Color color) => Color.Pack(color.AsVector * new Vector4(color.A, color.A, color.A, Glows ? 0 : 1));
}

/// <summary>A corner of a quad as a renderer says it: its place, what of the texture lies there, and its colour.</summary>
public readonly record struct Corner(Vector2 Place, Vector2 Cut, Color Tint);

/// <summary>A corner of a quad as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    /// <summary>In pixels of the window.</summary>
    public Vector2 Place;

    /// <summary>What of the texture lies there.</summary>
    public Vector2 Cut;

    /// <summary>The number of a row in the list's looks, from 1; 0 for none.</summary>
    public float Look;

    /// <summary>Multiplied by its cover.</summary>
    public uint Color;

    internal void Set(Vector2 place, Vector2 cut, float look, uint color)
    {
        Place = place;
        Cut = cut;
        Look = look;
        Color = color;
    }
}

/// <summary>A look as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct LookRow(Color Flash, Color Outline, float Dissolve, float Fog, float Blur, float Print, Vector2 CutFrom, Vector2 CutTo)
{
    /// <param name="cut">Beyond it lie other pictures, which an outline or a blur must not see.</param>
    public LookRow(in Look look, Bounds cut)
        : this(look.Flash, look.Outline, look.Dissolve, look.Fog, look.Blur, look.IsPrint ? 1 : 0, Vector2.Min(cut.Min, cut.Max), Vector2.Max(cut.Min, cut.Max)) { }
}

/// <summary>Quads in a row that the graphics card draws in one go.</summary>
/// <param name="HasLooks">The others are drawn by a shader that knows no looks, which is far quicker where the processor does the work.</param>
/// <param name="IsAside">Drawn on a clear sheet as large as the window, from which <see cref="DrawList.Aside"/> is taken afterwards.</param>
/// <param name="Shade">Lies over the whole window, and so over these quads: a colour, multiplied by its cover.</param>
public readonly record struct Batch(Texture Texture, PixelBox Clip, int FirstQuad, int Quads, bool HasLooks, bool IsAside, Vector4 Shade);

/// <summary>The pixels of the window that a mask leaves open, from the lower left corner up to, but without, the upper right one.</summary>
public readonly record struct PixelBox(int Left, int Bottom, int Right, int Top)
{
    public PixelBox Within(PixelBox other) =>
        new(Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom), Math.Min(Right, other.Right), Math.Min(Top, other.Top));

    public bool IsEmpty => Right <= Left || Top <= Bottom;
}
