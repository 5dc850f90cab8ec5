namespace Engine;

/// <summary>Keeps the log of a session in a file, and that of the session before, for those who look for a fault after it happened.</summary>
public static class LogFile
{
    /// <summary>A fault that comes back in every frame shall not fill the disk.</summary>
    private const int Limit = 5_000_000;

    public static void Keep(LogBook log, string folder)
    {
        var path = Path.Combine(folder, "log.txt");
        var room = Limit;
        Try(() => File.Move(path, Path.Combine(folder, "log-before.txt"), overwrite: true));
        foreach (var (level, text) in log.Lines) Write(level, text);
        log.Written += Write;

        void Write(LogLevel level, string text)
        {
            var line = $"{DateTime.Now:HH:mm:ss} {level}: {text}\n";
            if ((room -= line.Length) >= 0) Try(() => File.AppendAllText(path, line));
        }
    }

    /// <summary>Without a log the game goes on all the same.</summary>
    private static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException)
        {
        }
    }
}
