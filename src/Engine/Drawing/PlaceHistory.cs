using System.Numerics;

namespace Engine;

/// <summary>Where a thing stood after the last two updates, to show it in between on displays that are faster than the game.</summary>
internal struct PlaceHistory
{
    /// <summary>Who moves further than this in a single update has jumped. In units of the world.</summary>
    private const float LongestStep = 1.5f;

    private Matrix3x2 before, now;
    private int seenIn;

    /// <param name="place">The place after the last update.</param>
    /// <param name="frame">The number of the last update.</param>
    /// <param name="share">How far the moment lies between the last two updates.</param>
    /// <param name="unit">The length of a unit of the world in the coordinates of the place.</param>
    public Matrix3x2 Between(in Matrix3x2 place, int frame, float share, float unit = 1)
    {
        if (share >= 1) return place;
        if (seenIn != frame)
        {
            before = seenIn == frame - 1 && IsStep(now, place, LongestStep * unit) ? now : place;
            now = place;
            seenIn = frame;
        }
        return Matrix3x2.Lerp(before, now, share);
    }

    /// <summary>A jump, a mirroring or a turn by more than a quarter has nothing in between.</summary>
    private static bool IsStep(in Matrix3x2 from, in Matrix3x2 to, float longest) =>
        Vector2.DistanceSquared(from.Translation, to.Translation) <= longest * longest
        && from.M11 * to.M11 + from.M12 * to.M12 >= 0
        && from.M21 * to.M21 + from.M22 * to.M22 >= 0;
}
