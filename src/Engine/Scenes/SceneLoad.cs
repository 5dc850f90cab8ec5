namespace Engine;

/// <summary>A scene on its way in.</summary>
public sealed class SceneLoad
{
    internal SceneLoad(string name, bool additive) => (Name, IsAdditive) = (name, additive);

    public string Name { get; }
    public bool IsAdditive { get; }

    /// <summary>0 to 1; 0.9 means ready and waiting for <see cref="AllowActivation"/>.</summary>
    public float Progress { get; internal set; }

    /// <summary>Hold a load back by setting this to false before it is ready.</summary>
    public bool AllowActivation { get; set; } = true;

    /// <summary>True when the scene stands, and also when it could not be loaded.</summary>
    public bool IsDone { get; internal set; }

    public bool HasFailed { get; internal set; }
}
