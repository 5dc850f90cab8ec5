namespace Playtest;

/// <summary>Minds being hit by an arrow.</summary>
public interface IDamageable
{
    void TakeDamage(float damage);
}
