namespace Game;

/// <summary>A projectile that answers to a second press while it flies.</summary>
public interface ITouchableProjectile
{
    bool CanTouch { get; }
    void OnTouchDown();
    void OnTouchUp();
}
