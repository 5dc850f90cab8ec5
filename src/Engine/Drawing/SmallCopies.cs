namespace Engine;

/// <summary>
/// Copies of a picture for when it is drawn much smaller, each half as large as the one before. They lie behind the pixels of the picture
/// in the same array, down to a single one.
/// </summary>
public static class SmallCopies
{
    /// <summary>How many pictures there are, with the one they were made of.</summary>
    public static int Count(int width, int height) => 1 + (int)Math.Log2(Math.Max(width, height));

    /// <summary>How many pixels a picture and its copies have.</summary>
    public static int Room(int width, int height)
    {
        var length = width * height;
        while (width > 1 || height > 1)
        {
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            length += width * height;
        }
        return length;
    }

    /// <summary>Makes the copies when the picture stands.</summary>
    public static void Make(uint[] pixels, int width, int height)
    {
        for (var (from, to) = (0, width * height); width > 1 || height > 1; from = to - width * height)
        {
            var (right, down) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
            var (halfWidth, halfHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            for (var y = 0; y < halfHeight; y++)
            {
                var corner = from + y * 2 * width;
                for (var x = 0; x < halfWidth; x++, corner += 2)
                    pixels[to++] = Mix(pixels[corner], pixels[corner + right], pixels[corner + down], pixels[corner + right + down]);
            }
            (width, height) = (halfWidth, halfHeight);
        }
    }

    /// <summary>The middle of four colours, two parts of them at a time.</summary>
    private static uint Mix(uint a, uint b, uint c, uint d)
    {
        const uint Two = 0xff00ff, Half = 0x020002;
        var low = (a & Two) + (b & Two) + (c & Two) + (d & Two) + Half;
        var high = (a >> 8 & Two) + (b >> 8 & Two) + (c >> 8 & Two) + (d >> 8 & Two) + Half;
        return low >> 2 & Two | (high >> 2 & Two) << 8;
    }
}
