/*
 * Checks the shrunken copies that SmallCopies writes behind the full picture in one array: for
 * both sizes two pixels, then one, whose 0x18283848 is the mean of the two, channel by channel.
 */
namespace Engine.Tests;

public class SmallCopiesTests
{
    [Theory]
    [InlineData(4, 2, 3, new uint[] { 0x10203040, 0x20304050, 0x18283848 })]
    [InlineData(5, 1, 3, new uint[] { 0x10203040, 0x20304050, 0x18283848 })]
    public void EachIsHalfAsLargeAndTheMiddleOfFour(int width, int height, int count, uint[] copies)
    {
        Assert.Equal(count, SmallCopies.Count(width, height));
        var pixels = new uint[SmallCopies.Room(width, height)];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++) pixels[y * width + x] = x < 2 ? 0x10203040u : 0x20304050u;
        SmallCopies.Make(pixels, width, height);
        Assert.Equal(copies, pixels[(width * height)..]);
    }
}
