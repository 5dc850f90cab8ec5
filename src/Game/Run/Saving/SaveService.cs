namespace Game;

/// <summary>Saves, loads and deletes records. With the game's own store every answer has come when the call returns.</summary>
public static class SaveService
{
    public static ISaveStorage? Storage => Kept.Storage;
    public static bool IsReady => Kept.Storage?.IsReady() == true;

    private static Shared Kept => Session.Current.State<Shared>();

    public static void Save(string key, object data, Action<bool>? done = null) => Kept.Run(storage => storage.Save([(key, data)], done));

    /// <summary>Saves several records in one stroke, so that they never tell of different moments. A key without a record is deleted.</summary>
    public static void Save((string Key, object? Data)[] records, Action<bool>? done = null) => Kept.Run(storage => storage.Save(records, done));

    public static void Load<T>(string key, Action<bool, T?> done) where T : class => Kept.Run(storage => storage.Load(key, done));

    public static void Delete(string key, Action<bool>? done = null) => Kept.Run(storage => storage.Delete(key, done));

    /// <summary>Makes the service ready, before the first scene.</summary>
    internal static void Bootstrap()
    {
        var runner = new CoroutineRunner();
        Scenes.Survivors.Add(new SceneObject("[Save Coroutine Runner]") { Components = [runner] });
        (Kept.Runner, Kept.Storage) = (runner, new KeystashStorage());
        Log.Info($"SaveService :: Use {Kept.Storage.GetType().Name}");
    }

    private sealed class Shared
    {
        public ISaveStorage? Storage;
        public CoroutineRunner? Runner;

        public void Run(Func<ISaveStorage, Steps> operation) => Runner!.Start(operation(Storage!));
    }
}

/// <summary>Carries on what a slow storage has begun, whatever scene comes and goes.</summary>
public sealed class CoroutineRunner : Component;
