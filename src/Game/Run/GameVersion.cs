namespace Game;

/// <summary>The version that players see and that saves are checked against: three numbers.</summary>
public static class GameVersion
{
    public static string Text { get; } = typeof(GameVersion).Assembly.GetName().Version!.ToString(3);
}
