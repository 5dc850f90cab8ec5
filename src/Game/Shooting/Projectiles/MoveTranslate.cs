namespace Game;

/// <summary>Straight flight, mirrored by every wall.</summary>
public sealed class MoveTranslate : Component, IProjectileMovement
{
    public void Move(float speed) => throw new NotImplementedException();
    public void Reflect(Contact collision) => throw new NotImplementedException();
    public void Turn() => throw new NotImplementedException();
}
