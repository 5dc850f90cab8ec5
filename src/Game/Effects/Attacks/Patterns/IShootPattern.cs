namespace Game;

/// <summary>How many projectiles one use of an attack sends, and how it waits for them.</summary>
public interface IShootPattern
{
    Steps Execute(Player owner, AttackEffect effect);
}
