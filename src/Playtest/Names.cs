namespace Playtest;

/// <summary>Finds what somebody names, in a script or on a command line. Whoever errs is told which names there are.</summary>
public static class Names
{
    public static T Find<T>(string name, IReadOnlyList<T> all) where T : Definition =>
        all.FirstOrDefault(entry => entry.CodeName == name) ?? throw new UnknownNameException(name, all.Select(static entry => entry.CodeName));

    public static T Find<T>(string name) where T : struct, Enum =>
        Enum.TryParse<T>(name, out var found) ? found : throw new UnknownNameException(name, Enum.GetNames<T>());
}

/// <summary>Nothing has that name.</summary>
public sealed class UnknownNameException(string name, IEnumerable<string> known)
    : Exception($"Nothing here is named \"{name}\". Known are: {string.Join(" ", known.Distinct().Order())}");
