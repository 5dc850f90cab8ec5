/*
 * Turns each step of the text into a sequence of booleans, one per frame, and strings these
 * together into one enumerator. Each Advance pulls one element, which runs the step's code up to
 * its next yield, so the caller has to make one frame after each call that returns true. Input is
 * only set here; the game sees it in the frame that follows.
 */
using System.Globalization;

namespace Playtest;

/// <summary>
/// What a player does, as a line of text: <c>"wait 2; drag 0,-1 -2,-3; wait 1; shot hit.png; key Space"</c>. Places are those of the world.
/// The same script plays a game without a window and one that is watched.
/// </summary>
public sealed class InputScript
{
    public const string Help = "wait SECONDS; move X,Y; click X,Y; drag X,Y X,Y [SECONDS]; press X,Y; release; key NAME [SECONDS]; pad NAME [SECONDS]; stick X,Y [SECONDS]; lean X,Y; shot FILE";

    private readonly IEnumerator<bool> frames;
    private readonly ScriptedInput input;
    private readonly Action<string> savePicture;

    /// <param name="savePicture">Writes what is to be seen into a file.</param>
    public InputScript(string text, ScriptedInput input, Action<string> savePicture)
    {
        (this.input, this.savePicture) = (input, savePicture);
        // SelectMany is lazy: a line is read only when the steps before it are over, so an unknown
        // step throws out of Advance and not here. Empty entries are dropped, so Play finds at
        // least one word.
        frames = text.Split([';', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).SelectMany(Play).GetEnumerator();
    }

    /// <summary>Does what belongs to the next frame; false when the script is over.</summary>
    public bool Advance() => frames.MoveNext();

    private IEnumerable<bool> Play(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return words[0] switch
        {
            "wait" => Hold(Seconds(1)),
            "move" => Do(() => Point(Place(words[1]))),
            "press" => Do(() => Point(Place(words[1])), () => input.Press()),
            "release" => Do(() => input.Release()),
            "click" => Do(() => Point(Place(words[1])), () => input.Press(), () => input.Release()),
            "drag" => Drag(Place(words[1]), Place(words[2]), Seconds(3, 0.3f)),
            "key" => Tap(() => input.Press(Names.Find<Key>(words[1])), () => input.Release(Names.Find<Key>(words[1])), Seconds(2, 0)),
            "pad" => Tap(() => input.Press(Names.Find<PadButton>(words[1])), () => input.Release(Names.Find<PadButton>(words[1])), Seconds(2, 0)),
            "stick" => Tap(() => input.Lean(Place(words[1])), () => input.Lean(Vector2.Zero), Seconds(2, 0)),
            "lean" => Do(() => input.Lean(Place(words[1]))),
            "shot" => Do(() => savePicture(words[1])),
            _ => throw new FormatException($"\"{line}\" is no step of a script. Known are: {Help}"),
        };

        // Counts words from the step's name at 0: in "drag 0,0 1,1 0.5" word 3 is 0.5, and without
        // it 0.3 holds.
        float Seconds(int word, float otherwise = 1) => words.Length > word ? float.Parse(words[word], CultureInfo.InvariantCulture) : otherwise;
    }

    /// <summary>
    /// Zero seconds give no frame at all, so "key Space" is pressed in one frame and released in
    /// the next.
    /// </summary>
    private static IEnumerable<bool> Hold(float seconds) => Enumerable.Repeat(true, (int)MathF.Round(seconds / GameTime.FrameLength));

    /// <summary>
    /// Spends a frame after each action, so that a click's move, press and release are seen apart.
    /// </summary>
    private static IEnumerable<bool> Do(params Action[] actions)
    {
        foreach (var action in actions)
        {
            action();
            yield return true;
        }
    }

    private static IEnumerable<bool> Tap(Action press, Action release, float seconds) => Do(press).Concat(Hold(seconds)).Concat(Do(release));

    private IEnumerable<bool> Drag(Vector2 from, Vector2 to, float seconds)
    {
        Point(from);
        yield return true;
        input.Press();
        yield return true;
        var count = Math.Max(1, (int)(seconds / GameTime.FrameLength));
        // Starts at 1 because the pointer is already at the start. With a count of 4 it stands at
        // 0.25, 0.5, 0.75 and 1 of the way, so it has arrived a frame before the release.
        for (var i = 1; i <= count; i++)
        {
            Point(Vector2.Lerp(from, to, (float)i / count));
            yield return true;
        }
        input.Release();
        yield return true;
    }

    private void Point(Vector2 world) => input.MovePointer(Session.Current.Screen.ToPixels(world));

    private static Vector2 Place(string text)
    {
        var parts = text.Split(',');
        return new Vector2(float.Parse(parts[0], CultureInfo.InvariantCulture), float.Parse(parts[1], CultureInfo.InvariantCulture));
    }
}
