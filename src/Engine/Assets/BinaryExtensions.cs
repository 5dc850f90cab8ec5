/*
 * Turns vectors, bounds and counted arrays into bare binary values with nothing to mark them, so
 * reading must follow the order of writing.
 */
using System.Numerics;

namespace Engine;

/// <summary>Values that the files of the build consist of.</summary>
internal static class BinaryExtensions
{
    public static void Write(this BinaryWriter to, Vector2 vector)
    {
        to.Write(vector.X);
        to.Write(vector.Y);
    }

    public static void Write(this BinaryWriter to, Bounds bounds)
    {
        to.Write(bounds.Min);
        to.Write(bounds.Max);
    }

    /// <summary>
    /// Arguments are evaluated from left to right, so X is read first, as it was written.
    /// </summary>
    public static Vector2 ReadVector(this BinaryReader from) => new(from.ReadSingle(), from.ReadSingle());

    public static Bounds ReadBounds(this BinaryReader from) => new(from.ReadVector(), from.ReadVector());

    public static T[] ReadAll<T>(this BinaryReader from, Func<BinaryReader, T> read)
    {
        // An Int32 count must stand before the items; zero gives an empty array.
        var all = new T[from.ReadInt32()];
        for (var i = 0; i < all.Length; i++) all[i] = read(from);
        return all;
    }
}
