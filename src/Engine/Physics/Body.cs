using System.Numerics;

namespace Engine;

public enum BodyKind { Dynamic, Kinematic, Static }

/// <summary>Lets the physics move an object, with all colliders on it and below it.</summary>
public sealed class Body : Component
{
    public BodyKind Kind { get; set; }
    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second.</summary>
    public float AngularVelocity { get; set; }

    public float GravityScale { get; set; }
    public float LinearDamping { get; set; }
    public float AngularDamping { get; set; }
    public bool FreezeRotation { get; set; } = true;

    /// <summary>Share of the speed that is left after a solid contact: 1 for shots that code reflects, less for what shall come to rest.</summary>
    public float Bounciness { get; set; } = 1;
    public float Friction { get; set; }

    /// <summary>While false the body neither moves nor touches anything.</summary>
    public bool Simulated { get; set; } = true;

    /// <summary>Puts the body somewhere else in the next step, touching what lies there.</summary>
    public void MoveTo(Vector2 position) => throw new NotImplementedException();

    public void Push(Vector2 impulse) => throw new NotImplementedException();
}
