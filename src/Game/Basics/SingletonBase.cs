namespace Game;

/// <summary>A component of which there is one: a second one removes itself.</summary>
public abstract class SingletonBase<T> : Component where T : SingletonBase<T>
{
    protected static T? Known
    {
        get => Session.Current.State<Holder>().Instance;
        set => Session.Current.State<Holder>().Instance = value;
    }

    /// <summary>Whether the instance, and its object, stay when scenes are replaced.</summary>
    protected abstract bool Stays { get; }

    protected override void OnCreate()
    {
        if (Known.Exists && Known != this)
        {
            Object.Destroy();
            return;
        }
        Known = (T)this;
        if (Stays) Object.SurviveSceneLoads();
    }

    private sealed class Holder
    {
        public T? Instance;
    }
}
