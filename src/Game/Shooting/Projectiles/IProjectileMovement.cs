namespace Game;

/// <summary>A way to fly.</summary>
public interface IProjectileMovement
{
    void Move(float speed);

    /// <summary>A wall has been touched.</summary>
    void Reflect(Contact collision);

    /// <summary>The object looks in another direction now.</summary>
    void Turn();
}
