namespace Game;

/// <summary>
/// A component of which the whole program has one. Whoever asks for it first finds it by its class name or makes it; it
/// survives scene loads, and a second one removes itself.
/// </summary>
public abstract class SingletonPass<T> : Component where T : SingletonPass<T>, new()
{
    /// <summary>The one instance. None only where an object bears its name without carrying it.</summary>
    public static T instance
    {
        get
        {
            var known = Session.Current.State<Known>();
            if (known.Instance.Exists) return known.Instance;
            if (Scenes.Find(typeof(T).Name) is { } namesake) known.Instance = namesake.Get<T>();
            else known.Instance = Scenes.Survivors.Add(new SceneObject(typeof(T).Name) { Components = [new T()] }).Get<T>();
            return known.Instance!;
        }
    }

    protected override void OnCreate()
    {
        var known = Session.Current.State<Known>();
        if (known.Instance.Exists && known.Instance != this)
        {
            Object.Destroy();
            return;
        }
        known.Instance = (T)this;
        Object.SurviveSceneLoads();
    }

    private sealed class Known
    {
        public T? Instance;
    }
}
