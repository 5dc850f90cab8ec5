/*
 * Splits the command line once, in the constructor, into a scene and a table of named texts. The
 * other methods look names up there, and numbers are parsed only when asked for, in the invariant
 * culture.
 */
using System.Globalization;

namespace Workbench;

/// <summary>What the command line asks for: a scene, and <c>--name value</c> pairs.</summary>
internal sealed class Options
{
    private readonly Dictionary<string, string> named = [];

    public Options(string[] arguments)
    {
        for (var i = 0; i < arguments.Length; i++)
        {
            // The word after a name is its value whatever it looks like: "--tools --shot" stores
            // "--shot" under "tools".
            if (!arguments[i].StartsWith("--")) Scene = arguments[i];
            else if (i + 1 < arguments.Length) named[arguments[i][2..]] = arguments[++i];
            else throw new ArgumentException($"{arguments[i]} needs a value.");
        }
    }

    public string Scene { get; } = "";

    public string? Find(string name) => named.GetValueOrDefault(name);
    public string Text(string name, string otherwise = "") => named.GetValueOrDefault(name, otherwise);
    public int? Whole(string name) => Find(name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : null;
    public float Number(string name, float otherwise) => Find(name) is { } text ? float.Parse(text, CultureInfo.InvariantCulture) : otherwise;
}
