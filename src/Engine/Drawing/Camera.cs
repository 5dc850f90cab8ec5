using System.Numerics;

namespace Engine;

/// <summary>What the player sees of the world.</summary>
public sealed class Camera : Component
{
    /// <summary>Half the height of the view in units.</summary>
    public float Size { get; set; } = 5.4f;

    public Color Background { get; set; } = Color.Black;
}
