using System.Numerics;

namespace Engine;

/// <summary>A picture: its measures in pixels at 1080 lines, its place on a page in the page's own, and its bytes in the atlas file.</summary>
internal sealed record PictureEntry(string Name, Vector2 Size, Vector2 Pivot, Bounds Area)
{
    public int Atlas { get; init; }
    public int Page { get; init; }
    public int X { get; init; }
    public int Y { get; init; }
    public int Width { get; init; }
    public int Height { get; init; }
    public long Offset { get; init; }
    public int Length { get; init; }

    /// <summary>The ends that stay as they are when the picture covers a larger area: left and lower (Min), right and upper (Max).</summary>
    public Bounds Ends { get; init; }

    public bool RepeatsX { get; init; }
    public bool RepeatsY { get; init; }

    /// <summary>Where another picture is laid on this one: the middle, measured from the pivot, and the width.</summary>
    public Vector3 Spot { get; init; }

    /// <summary>Known once the pixels have been read, see <see cref="PaintedCells"/>.</summary>
    public Bounds[] Cells { get; set; } = [];

    public void Write(BinaryWriter to)
    {
        to.Write(Name);
        to.Write(Size);
        to.Write(Pivot);
        to.Write(Area);
        to.Write(Atlas);
        to.Write(Page);
        to.Write(X);
        to.Write(Y);
        to.Write(Width);
        to.Write(Height);
        to.Write(Offset);
        to.Write(Length);
        to.Write(Ends);
        to.Write(RepeatsX);
        to.Write(RepeatsY);
        to.Write(Spot.X);
        to.Write(Spot.Y);
        to.Write(Spot.Z);
    }

    public static PictureEntry Read(BinaryReader from) => new(from.ReadString(), from.ReadVector(), from.ReadVector(), from.ReadBounds())
    {
        Atlas = from.ReadInt32(),
        Page = from.ReadInt32(),
        X = from.ReadInt32(),
        Y = from.ReadInt32(),
        Width = from.ReadInt32(),
        Height = from.ReadInt32(),
        Offset = from.ReadInt64(),
        Length = from.ReadInt32(),
        Ends = from.ReadBounds(),
        RepeatsX = from.ReadBoolean(),
        RepeatsY = from.ReadBoolean(),
        Spot = new Vector3(from.ReadVector(), from.ReadSingle()),
    };
}
