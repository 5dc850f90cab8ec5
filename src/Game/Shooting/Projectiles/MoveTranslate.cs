namespace Game;

/// <summary>Straight flight, thrown back by every wall at its full speed.</summary>
public sealed class MoveTranslate : Component, IProjectileMovement
{
    private float speed;

    public void Move(float speed)
    {
        this.speed = speed;
        Turn();
    }

    public void Reflect(Contact collision)
    {
        if (Object.Get<Body>() is { } rb) Object.Rotation = Angle.Of(rb.Velocity);
    }

    public void Turn() => Object.Get<Body>()?.Velocity = Object.Right * speed;
}
