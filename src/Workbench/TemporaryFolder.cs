namespace Workbench;

/// <summary>An empty folder for the saves of one look, gone with it.</summary>
internal sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("paper-ward-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
