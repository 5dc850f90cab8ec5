namespace Game;

/// <summary>The physics layers and who touches whom.</summary>
public static class Layers
{
    /// <summary>Hit boxes of enemies, the water band, mats, range circles.</summary>
    public const int Neutral = 0;
    public const int Explosion = 1;
    public const int Spawnable = 2;
    public const int Character = 3;
    public const int Block = 4;
    public const int Reflective = 5;
    public const int ReflectiveFog = 6;
    public const int ReflectiveWall = 7;

    /// <summary>The vines of tied wards. What is on no line flies through them.</summary>
    public const int Vine = 8;
    public const int Projectile = 9;

    /// <summary>The bits of several layers, for ray casts and overlap tests.</summary>
    public static int Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0;
        foreach (var layer in layers) mask |= 1 << layer;
        return mask;
    }

    internal static void SetUp()
    {
        Physics.LetMeet(Projectile, Reflective, ReflectiveFog, ReflectiveWall, Vine, Block, Character, Spawnable, Neutral);
        Physics.LetMeet(Explosion, Spawnable, Neutral);
        Physics.LetMeet(Spawnable, Neutral);
    }
}
