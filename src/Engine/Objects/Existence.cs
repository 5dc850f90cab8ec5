using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Whether a thing is still there. Objects of ended scenes stay reachable through fields and events; never test them with
/// <c>is null</c>, always with <c>thing.Exists</c> or <c>thing.Alive()?.Act()</c>.
/// </summary>
public static class Existence
{
    extension<T>([NotNullWhen(true)] T? thing) where T : class
    {
        /// <summary>False for none, and for objects and components that have been destroyed.</summary>
        public bool Exists => thing switch
        {
            null => false,
            Component component => !component.IsDestroyed,
            SceneObject sceneObject => !sceneObject.IsDestroyed,
            _ => true,
        };
    }

    /// <summary>The thing itself, or null when it has gone.</summary>
    public static T? Alive<T>(this T? thing) where T : class => thing.Exists ? thing : null;
}
