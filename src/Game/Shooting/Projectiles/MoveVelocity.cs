namespace Game;

/// <summary>The arc of a weak shot.</summary>
public sealed class MoveVelocity : Component, IProjectileMovement
{
    public void Move(float speed) => throw new NotImplementedException();
    public void Reflect(Contact collision) { }
    public void Turn() { }
}
