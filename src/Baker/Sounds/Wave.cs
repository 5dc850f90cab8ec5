using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Baker;

/// <summary>Recorded sound, a row of samples for each channel, with the tools of a mastering desk.</summary>
internal sealed class Wave(float[][] channels)
{
    public const int Rate = 44100;

    public double Seconds => (double)Length / Rate;

    private int Length => channels[0].Length;

    /// <summary>By what a wave is multiplied to become louder by some decibels.</summary>
    public static double Factor(double decibels) => Math.Pow(10, decibels / 20);

    public Wave Through(Filter filter) => new([.. channels.Select(filter.Apply)]);

    /// <summary>Brings the loudest stretch of a length to a loudness; without a length, the whole.</summary>
    public Wave Level(double loudness, double seconds = double.PositiveInfinity)
    {
        var factor = Factor(loudness - Loudness(seconds));
        return Change((sample, _) => sample * factor);
    }

    /// <summary>The loudness of the loudest stretch of a length, close to ITU-R BS.1770.</summary>
    public double Loudness(double seconds = double.PositiveInfinity)
    {
        float[][] heard = [.. channels.Select(Filter.HighPass(38).Apply).Select(Filter.Bell(4500, 0.3, 4).Apply)];
        var window = (int)Math.Min(Length, seconds * Rate);
        double energy = 0, loudest = 0;
        for (var i = 0; i < Length; i++)
        {
            foreach (var samples in heard) energy += samples[i] * samples[i] - (i < window ? 0 : samples[i - window] * samples[i - window]);
            loudest = Math.Max(loudest, energy);
        }
        return 10 * Math.Log10(loudest / window + 1e-12) - 0.7;
    }

    /// <summary>Keeps every peak under a ceiling: turns down a few milliseconds before it, and up again slowly.</summary>
    public Wave Limit(double ceiling)
    {
        var limit = Factor(ceiling);
        var gain = new double[Length];
        for (var i = 0; i < Length; i++) gain[i] = Math.Min(1, limit / channels.Max(samples => Math.Abs(samples[i])));
        for (var i = Length - 2; i >= 0; i--) gain[i] = Math.Min(gain[i], gain[i + 1] + 0.005);
        for (var i = 1; i < Length; i++) gain[i] = Math.Min(gain[i], gain[i - 1] + 0.0001);
        return Change((sample, i) => sample * gain[i]);
    }

    /// <summary>The middle of three rounds, cut a moment before its first beat, where nothing is struck.</summary>
    public Wave MiddleThird()
    {
        const int Moment = 2048;
        return new([.. channels.Select(samples => samples[(Length / 3 - Moment)..(Length / 3 * 2 - Moment)])]);
    }

    /// <summary>Drops the silence at the end and lets the last moment fade.</summary>
    public Wave Trim()
    {
        var end = channels.Max(samples => Array.FindLastIndex(samples, s => Math.Abs(s) > 0.001f)) + 1;
        return new Wave([.. channels.Select(samples => samples[..end])]).Change((sample, i) => sample * Math.Min(1, (end - i) / 900.0));
    }

    /// <summary>Writes an .ogg file through the program "oggenc".</summary>
    public void Save(string path, double quality)
    {
        string[] arguments = ["-Q", "-r", "-C", $"{channels.Length}", "-R", $"{Rate}", "-q", $"{quality}", "-o", path, "-"];
        using var encoder = Process.Start(new ProcessStartInfo("oggenc", arguments) { RedirectStandardInput = true })!;
        var interleaved = new short[Length * channels.Length];
        for (var i = 0; i < interleaved.Length; i++)
            interleaved[i] = (short)(Math.Clamp(channels[i % channels.Length][i / channels.Length], -1, 1) * short.MaxValue);
        encoder.StandardInput.BaseStream.Write(MemoryMarshal.AsBytes(interleaved.AsSpan()));
        encoder.StandardInput.Close();
        encoder.WaitForExit();
        if (encoder.ExitCode != 0) throw new IOException($"oggenc could not write {path}");
    }

    private Wave Change(Func<float, int, double> change) => new([.. channels.Select(samples => samples.Select((s, i) => (float)change(s, i)).ToArray())]);
}
