namespace Game;

/// <summary>Where records are kept. Each operation answers exactly once; how soon is the storage's affair.</summary>
public interface ISaveStorage
{
    /// <summary>True for the answer when every one of the records has been kept. A key without a record is deleted.</summary>
    Steps Save(IReadOnlyList<(string Key, object? Data)> records, Action<bool>? done);

    Steps Load<T>(string key, Action<bool, T?> done) where T : class;

    Steps Delete(string key, Action<bool>? done) => Save([(key, null)], done);

    bool IsReady();
}
