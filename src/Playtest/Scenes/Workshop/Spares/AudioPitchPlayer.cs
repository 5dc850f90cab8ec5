namespace Playtest;

/// <summary>Plays a scale on the digit keys, for those who tune the game's sounds.</summary>
public sealed class AudioPitchPlayer : Component
{
    private static readonly int[] MajorScale = [0, 2, 4, 5, 7, 9, 11, 12];

    public required AudioClip Clip { get; init; }

    protected override void OnUpdate()
    {
        if (!Session.Current.Platform.IsDevelopment) return;
        for (var i = 0; i < MajorScale.Length; i++)
        {
            if (!Input.IsDown(Key.Digit1 + i)) continue;
            var source = Audio.Take();
            (source.Clip, source.Loop, source.Volume, source.Pitch) = (Clip, false, 1, MathF.Pow(2, MajorScale[i] / 12f));
            source.Play();
        }
    }
}
