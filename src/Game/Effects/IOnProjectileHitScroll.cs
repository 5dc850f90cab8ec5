namespace Game;

/// <summary>An effect or status that acts when a projectile takes a ward from the field.</summary>
public interface IOnProjectileHitScroll
{
    void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot);
}
