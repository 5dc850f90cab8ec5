namespace Game;

/// <summary>The fall of something heavy that may tumble.</summary>
public sealed class MoveRigidbodyFall : Component, IProjectileMovement
{
    public void Configure(float gravityScale, float downwardSpeed, float angularDamping) => throw new NotImplementedException();
    public void Move(float speed) => throw new NotImplementedException();
    public void Reflect(Contact collision) { }
    public void Turn() { }
}
