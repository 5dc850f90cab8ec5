using System.Numerics;

namespace Engine;

/// <summary>A shape that touches others. A trigger only reports; a solid one also stops and throws back.</summary>
public abstract class Collider : Component
{
    /// <summary>Reports what comes in and lets it pass. May change while things touch.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>One bit for each layer that this collider ignores, beside what the layer table says. May change in flight.</summary>
    public int ExcludedLayers { get; set; }

    /// <summary>A number that stays the collider's own, in the order of creation.</summary>
    public int Id { get; internal set; }

    /// <summary>The moving body that carries this collider, or none for a thing that stands.</summary>
    public Body? Body { get; internal set; }

    /// <summary>The upright box around the shape in the world.</summary>
    public Bounds Bounds => throw new NotImplementedException();

    /// <summary>The point of the shape that is nearest to a place; the place itself when inside.</summary>
    public Vector2 ClosestPoint(Vector2 place) => throw new NotImplementedException();

    internal void LayerChanged() { }
}
