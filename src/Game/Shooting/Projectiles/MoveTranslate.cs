namespace Game;

/// <summary>Straight flight, mirrored by every wall.</summary>
public sealed class MoveTranslate : Component, IProjectileMovement
{
    private Body? rb;
    private Vector2 moveDirection;
    private float speed;

    public void Move(float speed)
    {
        this.speed = speed;
        rb = Object.Get<Body>();
        rb?.FreezeRotation = true;
        Turn();
    }

    public void Reflect(Contact collision)
    {
        if (Vector2.Dot(moveDirection, collision.Normal) >= 0) return;
        moveDirection = Vector2.Reflect(moveDirection, collision.Normal);
        Object.Rotation = Angle.Of(moveDirection);
        rb?.Velocity = moveDirection * speed;
    }

    public void Turn()
    {
        moveDirection = Object.Right;
        rb?.Velocity = moveDirection * speed;
    }

    protected override void OnPhysicsStep() => rb?.Velocity = moveDirection * speed;
}
