namespace Engine.Tests;

/// <summary>Empty folders for tests; all of them go when the tests have run.</summary>
internal static class TestFolder
{
    private static readonly string all = Directory.CreateTempSubdirectory("paper-ward-tests-").FullName;

    static TestFolder() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(all, recursive: true);

    /// <summary>A folder that does not exist yet.</summary>
    public static string New() => Path.Combine(all, Guid.NewGuid().ToString("N"));
}
