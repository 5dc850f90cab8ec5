namespace Game;

/// <summary>
/// A component of which the whole program has one. Whoever asks for it first finds it by its class name or makes it; it
/// survives scene loads, and a second one removes itself.
/// </summary>
public abstract class SingletonPass<T> : SingletonBase<T> where T : SingletonPass<T>, new()
{
    protected sealed override bool Stays => true;

    /// <summary>The one instance. None only where an object bears its name without carrying it.</summary>
    public static T instance
    {
        get
        {
            if (Known.Alive() is { } known) return known;
            var namesake = Scenes.Find(typeof(T).Name) ?? Scenes.Survivors.Add(new SceneObject(typeof(T).Name) { Components = [new T()] });
            return (Known = namesake.Get<T>())!;
        }
    }
}
