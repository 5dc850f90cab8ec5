using MeltySynth;

namespace Baker;

/// <summary>Renders the game's music and effects from scores/*.txt and effects/*.txt beside the .ogg files. docs/sound.md explains both forms.</summary>
internal static class SoundBake
{
    /// <summary>Where Debian's package "fluid-soundfont-gm" puts the instruments.</summary>
    private const string Instruments = "/usr/share/sounds/sf2/FluidR3_GM.sf2";

    /// <param name="folder">The folder with the sounds of the game.</param>
    /// <param name="names">The text files to render, without their endings; all when there are none.</param>
    public static void Run(string folder, string[] names)
    {
        var scores = Sources("scores");
        if (scores.Length > 0)
        {
            var font = new SoundFont(Instruments);
            Parallel.ForEach(scores, path => Save(Path.GetFileNameWithoutExtension(path), Render(new Score(path), font), quality: 2));
        }
        var effects = Sources("effects").SelectMany(Effect.ReadAll).SelectMany(e => e.Clips());
        Parallel.ForEach(effects, clip => Save(clip.Name, clip.Wave, quality: 3));

        string[] Sources(string kind) =>
            [.. Directory.GetFiles(Path.Combine(folder, kind), "*.txt").Where(p => names is [] || names.Contains(Path.GetFileNameWithoutExtension(p)))];

        void Save(string name, Wave wave, double quality)
        {
            wave.Save(Path.Combine(folder, name + ".ogg"), quality);
            Console.WriteLine($"{name,-20} {wave.Seconds,6:0.00} s {wave.Loudness(),6:0.0} LUFS");
        }
    }

    /// <summary>Plays a score and gives it the loudness of all music, with room for the effects.</summary>
    private static Wave Render(Score score, SoundFont font) =>
        new Performance(score, font).Play()
            .Through(Filter.HighPass(55))
            .Through(Filter.HighPass(55))
            .Through(Filter.Bell(2200, 0.6, -score.Options.Number("room", 2)))
            .Level(-21)
            .Limit(-8)
            .MiddleThird();
}
