namespace Baker;

/// <summary>Writing that leaves either the old file or the new one, and touches nothing that stays as it is.</summary>
internal static class Files
{
    public static void Replace(string file, Action<Stream> write)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var fresh = $"{file}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
        using (var stream = File.Create(fresh)) write(stream);
        File.Move(fresh, file, overwrite: true);
    }

    public static void ReplaceIfChanged(string file, Action<Stream> write)
    {
        var fresh = new MemoryStream();
        write(fresh);
        var content = fresh.ToArray();
        if (File.Exists(file) && new FileInfo(file).Length == content.Length && File.ReadAllBytes(file).AsSpan().SequenceEqual(content)) return;
        Replace(file, stream => stream.Write(content));
    }
}
