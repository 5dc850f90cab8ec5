namespace Game;

/// <summary>The fall of something heavy that may tumble.</summary>
public sealed class MoveRigidbodyFall : Component, IProjectileMovement
{
    public float gravityScale { get; init; } = 3;
    public float downwardSpeed { get; init; } = 0.5f;
    public float angularDamping { get; init; } = 2;

    /// <summary>Falls with this speed to the side.</summary>
    public void Move(float speed)
    {
        if (Object.Get<Body>() is not { } rb) return;
        rb.FreezeRotation = false;
        rb.GravityScale = gravityScale;
        rb.LinearDamping = 0;
        rb.AngularDamping = angularDamping;
        rb.Bounciness = 0.3f;
        rb.Friction = 0.4f;
        rb.Velocity = new(speed, -downwardSpeed);
    }

    public void Reflect(Contact collision) { }
    public void Turn() { }
}
