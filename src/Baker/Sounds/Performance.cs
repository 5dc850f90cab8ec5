using MeltySynth;

namespace Baker;

/// <summary>Plays a score on a sound font: gives each note its moment, strength and breath.</summary>
internal sealed class Performance(Score score, SoundFont font)
{
    private const int NoteOff = 0x80, NoteOn = 0x90, Control = 0xB0, Program = 0xC0, Bend = 0xE0;
    private const int Vibrato = 1, Volume = 7, Pan = 10, Expression = 11, Reverb = 91;

    private readonly List<Message> messages = [];
    private readonly Random hand = new((int)score.Options.Number("seed", 1));

    /// <summary>
    /// Plays three rounds. The middle one begins with the tails of the first and ends with the early notes of the last, so it
    /// loops without a seam.
    /// </summary>
    public Wave Play()
    {
        foreach (var instrument in score.Instruments.Values) SetUp(instrument);
        var seconds = PlaceNotes();
        var synthesizer = new Synthesizer(font, Wave.Rate);
        var round = (int)(seconds * Wave.Rate / synthesizer.BlockSize) * synthesizer.BlockSize; // whole blocks: all rounds are the same
        var (left, right) = (new float[3 * round], new float[3 * round]);
        var done = 0;
        var rounds = Enumerable.Range(0, 3).SelectMany(turn => messages.Select(m => m with { Time = m.Time + turn * round }));
        foreach (var message in rounds.OrderBy(static m => m.Time))
        {
            var next = Math.Clamp(message.Time, done, 3 * round);
            synthesizer.Render(left.AsSpan(done..next), right.AsSpan(done..next));
            synthesizer.ProcessMidiMessage(message.Channel, message.Command, message.First, message.Second);
            done = next;
        }
        synthesizer.Render(left.AsSpan(done), right.AsSpan(done));
        return new Wave([left, right]);
    }

    private void Send(double seconds, Instrument instrument, int command, int first, double second) =>
        messages.Add(new Message((int)Math.Floor(seconds * Wave.Rate), instrument.Channel, command, first, (int)second));

    private void SetUp(Instrument instrument)
    {
        if (!instrument.IsDrum) Send(0, instrument, Program, instrument.Program, 0);
        Send(0, instrument, Control, Volume, instrument.IsDrum ? 120 : VolumeOf(instrument)); // drums share a channel: their volume is in the strokes
        Send(0, instrument, Control, Pan, 64 + instrument.Options.Number("pan", 0));
        Send(0, instrument, Control, Reverb, instrument.Options.Number("reverb", 50));
    }

    private static double VolumeOf(Instrument instrument) => instrument.Options.Number("volume", 90);

    /// <summary>Turns every section into timed messages and returns the length of the piece in seconds.</summary>
    private double PlaceNotes()
    {
        List<PlayedNote> played = [];
        double length = 0;
        foreach (var section in score.Form) length = Play(section, length, played);
        foreach (var (note, start, end) in played) // a string that is plucked again stops ringing first
        {
            var next = played.Where(p => p.Note.Key == note.Key && p.Note.Instrument == note.Instrument)
                .Min(p => p.Start > start ? p.Start : p.Start + length);
            AddNote(note, start, Math.Min(end, next - 0.002));
        }
        return length;
    }

    /// <summary>Gives the notes of a section their moments, as a hand would, and returns when the section ends.</summary>
    private double Play(Section section, double sectionStart, List<PlayedNote> played)
    {
        var swing = 2 * score.Options.Number("swing", 0.5) - 1;
        var looseness = score.Options.Number("loose", 7) / 1000;
        var change = (section.EndTempo - section.Tempo) / section.Beats;
        foreach (var together in section.Notes().GroupBy(static n => (n.Instrument, n.Start)))
        {
            var options = together.Key.Instrument.Options;
            var late = looseness * (hand.NextDouble() + hand.NextDouble() - 1) - options.Number("early", 0) / 1000;
            foreach (var note in together.OrderBy(static n => n.Key))
            {
                var end = Seconds(note.Start + note.Length * options.Number("length", 0.95)) + options.Number("ring", 0);
                played.Add(new PlayedNote(note, sectionStart + Seconds(note.Start) + late, sectionStart + end));
                late += options.Number("strum", 0) / 1000;
            }
        }
        return sectionStart + Seconds(section.Beats);

        // When a beat sounds: off-beats swing, and the tempo may change evenly over the section.
        double Seconds(double beat)
        {
            beat += swing * Math.Min(beat % 1, 1 - beat % 1);
            return 60 * (change == 0 ? beat / section.Tempo : Math.Log(1 + change * beat / section.Tempo) / change);
        }
    }

    private void AddNote(Note note, double start, double end)
    {
        var instrument = note.Instrument;
        var volume = instrument.IsDrum ? VolumeOf(instrument) / 90 : 1;
        var accent = note.Start % score.BeatsPerBar == 0 ? 5 : note.Start % 1 == 0 ? 0 : -4;
        Send(start, instrument, NoteOn, note.Key, Math.Clamp((note.Strength + accent + hand.Next(-5, 6)) * volume, 1, 127));
        Send(end, instrument, NoteOff, note.Key, 0);
        if (note.Slides)
            for (var part = 0; part <= 8; part++) Send(start - 0.001 + part * 0.015, instrument, Bend, 0, 32 + 4 * part); // 64 is the note itself
        Breathe(instrument, start, end - start);
    }

    /// <summary>A long note swells and falls, and its vibrato comes late, as a player's would.</summary>
    private void Breathe(Instrument instrument, double start, double length)
    {
        var breath = instrument.Options.Number("breath", 0);
        if (breath <= 0) return;
        for (double time = 0; time < length; time += 0.03)
        {
            var swell = length < 0.5 ? 1 : Math.Sin(Math.PI * Math.Pow(time / length, 0.7));
            Send(start - 0.001 + time, instrument, Control, Expression, 120 * (1 - breath + breath * swell));
            Send(start - 0.001 + time, instrument, Control, Vibrato, 150 * breath * Math.Clamp((time - 0.35) / 0.6, 0, 1));
        }
    }

    /// <summary>A note with the seconds at which it begins and stops.</summary>
    private readonly record struct PlayedNote(Note Note, double Start, double End);

    /// <summary>A message to the synthesizer, at a sample of the round.</summary>
    private readonly record struct Message(int Time, int Channel, int Command, int First, int Second);
}
