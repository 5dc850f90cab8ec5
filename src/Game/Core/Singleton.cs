namespace Game;

/// <summary>A component of which a scene has one. The next scene brings its own, unless this one is told to stay.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    /// <summary>Keeps the instance, and its object, when scenes are replaced.</summary>
    public bool isDonDestroy { get; init; }

    /// <summary>The active instance of the loaded scenes; one is made where there is none.</summary>
    public static T instance
    {
        get
        {
            var known = Session.Current.State<Known>();
            if (known.Instance.Exists) return known.Instance;
            return known.Instance = Scenes.FindFirst<T>()
                ?? Scenes.Add(new SceneObject(typeof(T).Name) { Components = [new T()] }).Get<T>()!;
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
        if (isDonDestroy) Object.SurviveSceneLoads();
    }

    private sealed class Known
    {
        public T? Instance;
    }
}
