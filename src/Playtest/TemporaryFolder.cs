namespace Playtest;

/// <summary>An empty folder that goes when its user does.</summary>
public class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("paper-ward-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
