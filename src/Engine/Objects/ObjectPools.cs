using System.Numerics;

namespace Engine;

/// <summary>Makes a fresh tree of objects.</summary>
public delegate SceneObject Template();

/// <summary>Keeps objects that come and go often. Taking one activates it; returning it deactivates it.</summary>
public sealed class ObjectPools
{
    internal ObjectPools(Session session) { }

    public SceneObject Take(Template template, SceneObject parent) => throw new NotImplementedException();
    public SceneObject Take(Template template, Vector2 position) => throw new NotImplementedException();

    /// <summary>Gives an object back, now or after some seconds of game time. A delayed return belongs to this take only.</summary>
    public void Return(SceneObject taken, float after = 0) => throw new NotImplementedException();
}
