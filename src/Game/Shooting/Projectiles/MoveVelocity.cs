namespace Game;

/// <summary>The arc of a weak shot; walls throw it back as they throw any thing.</summary>
public sealed class MoveVelocity : Component, IProjectileMovement
{
    private Body? rb;

    public void Move(float speed)
    {
        rb = Object.Get<Body>();
        if (!rb.Exists) return;
        rb.GravityScale = 1;
        rb.LinearDamping = 0;
        rb.Bounciness = 0.3f;
        rb.Friction = 0.4f;
        rb.Velocity = Object.Right * speed * 0.5f;
    }

    public void Reflect(Contact collision) { }
    public void Turn() { }

    protected override void OnPhysicsStep()
    {
        if (rb.Exists && rb.Velocity.LengthSquared() > 0.01f) Object.Rotation = Angle.Of(rb.Velocity);
    }
}
