using System.Diagnostics;

namespace Engine;

public enum LogLevel { Info, Warning, Error, Exception }

/// <summary>What the game has to say to those who look after it.</summary>
public sealed class LogBook
{
    private readonly List<(LogLevel Level, string Text)> lines = [];

    /// <summary>Every line as it is written, errors with the way that led to them: to the console, a file.</summary>
    public event Action<LogLevel, string>? Written;

    /// <summary>The last lines, for tests and for those who look at a running game.</summary>
    public IReadOnlyList<(LogLevel Level, string Text)> Lines => lines;

    public void Info(string text) => Write(LogLevel.Info, text);
    public void Warning(string text) => Write(LogLevel.Warning, text);
    public void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>A fault that ended one hook, routine or handler of <paramref name="owner"/>, and nothing else.</summary>
    public void Exception(Exception fault, object? owner) => Write(LogLevel.Exception, $"{owner}: {fault}");

    /// <summary>Runs foreign code; its fault is logged and goes no further.</summary>
    public void Guard(Action action, object? owner = null)
    {
        try
        {
            action();
        }
        catch (Exception fault)
        {
            Exception(fault, owner ?? action.Target);
        }
    }

    private void Write(LogLevel level, string text)
    {
        const int Kept = 2000;
        if (lines.Count >= Kept) lines.RemoveRange(0, Kept / 2);
        lines.Add((level, text));
        Written?.Invoke(level, level == LogLevel.Error ? $"{text}\n{new StackTrace(skipFrames: 2, fNeedFileInfo: true)}" : text);
    }
}
