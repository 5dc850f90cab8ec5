namespace Game;

/// <summary>Saves, loads and deletes records. Each answer has come when the call returns.</summary>
public static class SaveService
{
    public static void Save(string key, object data, Action<bool>? done = null) => throw new NotImplementedException();
    public static void Load<T>(string key, Action<bool, T?> done) where T : class => throw new NotImplementedException();
    public static void Delete(string key, Action<bool>? done = null) => throw new NotImplementedException();
}
