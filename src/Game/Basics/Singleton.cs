namespace Game;

/// <summary>A component of which a scene has one. The next scene brings its own, unless this one is told to stay.</summary>
public abstract class Singleton<T> : SingletonBase<T> where T : Singleton<T>, new()
{
    /// <summary>Keeps the instance, and its object, when scenes are replaced.</summary>
    public bool isDonDestroy { get; init; }

    protected sealed override bool Stays => isDonDestroy;

    /// <summary>The active instance of the loaded scenes; one is made where there is none.</summary>
    public static T instance => Known.Alive()
        ?? (Known = Scenes.FindFirst<T>() ?? Scenes.Add(new SceneObject(typeof(T).Name) { Components = [new T()] }).Get<T>()!);
}
