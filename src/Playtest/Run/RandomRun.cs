namespace Playtest;

/// <summary>A whole run that chance plays, from the title to its end. The same seed gives the same run; the pupils take turns.</summary>
/// <param name="Result">Null for a run that did not end.</param>
/// <param name="Act">The act in which it ended, from 0.</param>
/// <param name="Faults">Everything that went wrong.</param>
public sealed record RandomRun(string Pupil, InputDevice Device, eResultState Result, int Watch, int Act, float Seconds, List<string> Faults)
{
    /// <param name="isStrong">Foes fall quickly, so that the run is likely to be won.</param>
    /// <param name="device">The only one that is touched.</param>
    /// <param name="relics">So many random relics are there from the start.</param>
    public static RandomRun Play(int seed, bool isStrong = false, InputDevice device = InputDevice.Mouse, int relics = 0)
    {
        using var player = new RunPlayer(RandomBattle.Pupils[seed % RandomBattle.Pupils.Length], seed, isStrong, device) { Relics = relics };
        return player.Play();
    }
}
