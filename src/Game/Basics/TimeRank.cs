namespace Game;

/// <summary>Who decides how fast game time runs: the first of these that has a claim.</summary>
public static class TimeRank
{
    public const int Settings = 0;
    public const int Painting = 1;
    public const int BulletTime = 2;
    public const int GameSpeed = 3;
}
