using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop.Tests;

/// <summary>A sound device for machines without one: it takes the sound as fast as a real one would, and keeps what it heard.</summary>
internal sealed unsafe partial class PacedSpeaker : IDisposable
{
    public const int Rate = 48000;

    private const int BytesPerFrame = 8;

    private static readonly List<float> heard = [];

    private readonly string folder = Directory.CreateTempSubdirectory("paper-ward-").FullName;

    /// <summary>Has to come before the game opens its device.</summary>
    public PacedSpeaker()
    {
        var (pipe, settings) = (Path.Combine(folder, "sound"), Path.Combine(folder, "settings"));
        File.WriteAllText(settings, $$"""
            pcm.nowhere { type null }
            pcm.!default { type file file "{{pipe}}" format "raw" slave.pcm "nowhere" }
            """);
        _ = SetVariable("ALSA_CONFIG_PATH", settings, 1);
        _ = SetVariable("PULSE_SERVER", folder, 1); // nobody answers there
        _ = MakePipe(pipe, Convert.ToUInt32("600", 8));
        new Thread(() => TakeInTime(pipe)) { IsBackground = true }.Start();
    }

    /// <summary>The left channel since <see cref="Listen"/>.</summary>
    public float[] Heard
    {
        get
        {
            lock (heard) return [.. heard];
        }
    }

    public void Listen() => Raylib.AttachAudioMixedProcessor(&Hear);

    /// <summary>Waits until so much more has been heard, however long a busy machine takes for it.</summary>
    public void WaitFor(float seconds)
    {
        var enough = Heard.Length + seconds * Rate;
        Assert.True(SpinWait.SpinUntil(() => Heard.Length >= enough, TimeSpan.FromSeconds(30)));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private static void TakeInTime(string pipe)
    {
        using var sound = new FileStream(pipe, FileMode.Open, FileAccess.Read, FileShare.ReadWrite, bufferSize: 0);
        var watch = Stopwatch.StartNew();
        var piece = new byte[Rate / 100 * BytesPerFrame];
        for (long taken = 0; sound.Read(piece) is var length and > 0;)
        {
            taken += length;
            while (taken > watch.Elapsed.TotalSeconds * Rate * BytesPerFrame) Thread.Sleep(1);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(void* frames, uint count)
    {
        lock (heard)
            for (var i = 0; i < count; i++) heard.Add(((float*)frames)[2 * i]);
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrite);

    [LibraryImport("libc", EntryPoint = "mkfifo", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int MakePipe(string path, uint mode);
}
