namespace Game;

/// <summary>A component of which a scene has one. The next scene brings its own.</summary>
public abstract class Singleton<T> : SingletonBase<T> where T : Singleton<T>, new()
{
    protected sealed override bool Stays => false;

    /// <summary>The active instance of the loaded scenes; one is made where there is none.</summary>
    public static T instance => Known.Alive()
        ?? (Known = Scenes.FindFirst<T>() ?? Scenes.Add(new SceneObject(typeof(T).Name) { Components = [new T()] }).Get<T>()!);
}
