using System.Numerics;
using SkiaSharp;

namespace Baker;

/// <summary>A drawing as it came out of the press, in one or several pieces, ready to be laid on a page.</summary>
internal sealed record PrintedDrawing(Piece[] Pieces)
{
    public void Write(BinaryWriter to)
    {
        to.Write(Pieces.Length);
        foreach (var piece in Pieces)
        {
            to.Write(piece.Part);
            to.Write(piece.Area.Left);
            to.Write(piece.Area.Top);
            to.Write(piece.Area.Right);
            to.Write(piece.Area.Bottom);
            to.Write(piece.Outline.Length);
            foreach (var point in piece.Outline)
            {
                to.Write(point.X);
                to.Write(point.Y);
            }
            to.Write(piece.Bytes.Length);
            to.Write(piece.Bytes);
        }
    }

    public static PrintedDrawing Read(BinaryReader from)
    {
        var pieces = new Piece[from.ReadInt32()];
        for (var i = 0; i < pieces.Length; i++)
        {
            var part = from.ReadString();
            var area = new SKRectI(from.ReadInt32(), from.ReadInt32(), from.ReadInt32(), from.ReadInt32());
            var outline = new Vector2[from.ReadInt32()];
            for (var j = 0; j < outline.Length; j++) outline[j] = new Vector2(from.ReadSingle(), from.ReadSingle());
            pieces[i] = new Piece(part, area, outline, from.ReadBytes(from.ReadInt32()));
        }
        return new PrintedDrawing(pieces);
    }
}

/// <summary>The whole drawing (without a name) or one of its parts.</summary>
/// <param name="Area">In pixels from the upper left corner of the drawing.</param>
/// <param name="Outline">See <see cref="Print.Outline"/>.</param>
internal sealed record Piece(string Part, SKRectI Area, Vector2[] Outline, byte[] Bytes)
{
    public static Piece Of(Print print, string part = "") =>
        new(part, print.Area, print.Outline(), print.Compress());
}
