/*
 * Starts the built PaperWard program on a real X screen and follows it from outside through two
 * channels: its error output, which tells when the title scene is entered, and its window, which
 * XWindow finds, looks at and asks to close. Each stage goes through WaitFor before the next
 * begins. The exit code and the log file, written below a temporary data folder, decide at the
 * end.
 */
using System.Diagnostics;

namespace Desktop.Tests;

/// <summary>The program itself, as a player starts it for the first time.</summary>
public sealed class ProgramTests : IDisposable
{
    /// <summary>However busy the machine is.</summary>
    private static readonly TimeSpan limit = TimeSpan.FromMinutes(5);

    private readonly string folder = Directory.CreateTempSubdirectory("paper-ward-program").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void ItOpensShowsTheTitleAndClosesWithoutAFault()
    {
        if (!OperatingSystem.IsLinux()) return;
        using var program = new Process
        {
            StartInfo = new(Path.Combine(AppContext.BaseDirectory, "PaperWard"), "--log")
            {
                RedirectStandardError = true,
                Environment = { ["XDG_DATA_HOME"] = folder, ["SDL_VIDEO_DRIVER"] = "x11" },
            },
        };
        // The lines arrive on other threads than the test's, hence the lock around the list and
        // the volatile read of the flag.
        var (isAtTitle, told) = (false, new List<string?>());
        program.ErrorDataReceived += (_, line) =>
        {
            lock (told) told.Add(line.Data);
            if (line.Data?.Contains("Enter Title Scene") == true) isAtTitle = true;
        };
        program.Start();
        try
        {
            program.BeginErrorReadLine();
            WaitFor(() => Volatile.Read(ref isAtTitle));
            XWindow? window = null;
            WaitFor(() => (window = XWindow.Find("Paper Ward")) is not null);
            WaitFor(() => window!.CountColours() > 1);
            window!.AskToClose();
            WaitFor(() => program.HasExited);
            window.Dispose();
            Assert.Equal(0, program.ExitCode);
            Assert.DoesNotContain(" Error: ", File.ReadAllText(Path.Combine(folder, "PaperWard", "log.txt")));
        }
        finally
        {
            if (!program.HasExited) program.Kill();
            program.WaitForExit();
        }

        void WaitFor(Func<bool> condition)
        {
            // A program that ends early cuts the wait short. The condition is then asked once
            // more, because the exit may be just what was waited for.
            if (SpinWait.SpinUntil(() => condition() || program.HasExited, limit) && condition()) return;
            lock (told) Assert.Fail($"Nothing came of it. The program told:\n{string.Join('\n', told)}");
        }
    }
}
