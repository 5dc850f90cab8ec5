/*
 * Checks that a log book is kept in a file, with the previous session's file beside it, and that a
 * failure to write does not reach the game.
 */
namespace Engine.Tests;

public class LogFileTests
{
    [Fact]
    public void TheLogsOfTwoSessionsAreKept()
    {
        var folder = Directory.CreateDirectory(TestFolder.New()).FullName;
        foreach (var session in new[] { "first", "second", "third" })
        {
            var log = new LogBook();
            log.Info(session + " begins");
            // Lines written before this call must reach the file too.
            LogFile.Keep(log, folder);
            log.Warning(session + " goes on");
        }
        Assert.Matches("^..:..:.. Info: third begins\\n..:..:.. Warning: third goes on\\n$", File.ReadAllText(Path.Combine(folder, "log.txt")));
        // The third session pushes the first one out.
        Assert.Contains("second goes on", File.ReadAllText(Path.Combine(folder, "log-before.txt")));
        Assert.Equal(2, Directory.GetFiles(folder).Length);
    }

    [Fact]
    public void NobodyIsStoppedByALogThatCannotBeWritten()
    {
        var log = new LogBook();
        // The folder "nowhere" is never made, so writing there fails.
        LogFile.Keep(log, Path.Combine(TestFolder.New(), "nowhere"));
        log.Info("all is well");
        Assert.Single(log.Lines);
    }
}
