using System.Buffers.Binary;

namespace Engine;

/// <summary>Reads from an Ogg Vorbis file how long it sounds.</summary>
internal static class OggFile
{
    private const int LongestPage = 65307;

    /// <summary>The first page names the samples in a second, the last one the samples in the file.</summary>
    public static float SecondsOf(string path)
    {
        using var file = File.OpenRead(path);
        var first = new byte[44];
        file.ReadExactly(first);
        var last = new byte[Math.Min(file.Length, LongestPage)];
        file.Seek(-last.Length, SeekOrigin.End);
        file.ReadExactly(last);
        var samples = BinaryPrimitives.ReadInt64LittleEndian(last.AsSpan(last.AsSpan().LastIndexOf("OggS"u8) + 6));
        return (float)samples / BinaryPrimitives.ReadInt32LittleEndian(first.AsSpan(40));
    }
}
